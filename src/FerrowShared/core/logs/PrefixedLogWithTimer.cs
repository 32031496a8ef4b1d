namespace Corvane.FerrowShared;

/// <summary>A <see cref="PrefixedLog"/> for the time of a "using" scope, measured like a <see cref="DisposableTimer"/>.</summary>
public sealed class PrefixedLogWithTimer : IDisposable
{
    private readonly PrefixedLog log;
    private DisposableTimer timer;

    /// <inheritdoc cref="PrefixedLog(string, bool)"/>
    public PrefixedLogWithTimer(
        string prefix, bool doInitialLog = false, int limitForError = -1, int limitForWarning = -1,
        bool logTimeTakenAlways = true, bool logTimeTakenAsInfo = false)
    {
        log = new PrefixedLog(prefix, doInitialLog);
        timer = new DisposableTimer(prefix, limitForError, limitForWarning, logTimeTakenAlways, logTimeTakenAsInfo);
    }

    /// <inheritdoc cref="PrefixedLog(string, bool)"/>
    public PrefixedLogWithTimer(
        string prefix, string initialLog, int limitForError = -1, int limitForWarning = -1,
        bool logTimeTakenAlways = true, bool logTimeTakenAsInfo = false)
        : this(prefix, doInitialLog: true, limitForError, limitForWarning, logTimeTakenAlways, logTimeTakenAsInfo)
    {
    }

    /// <inheritdoc cref="PrefixedLog(string, bool)"/>
    public PrefixedLogWithTimer(
        string prefix, Func<string> getInitialLog, int limitForError = -1, int limitForWarning = -1,
        bool logTimeTakenAlways = true, bool logTimeTakenAsInfo = false)
        : this(prefix, doInitialLog: true, limitForError, limitForWarning, logTimeTakenAlways, logTimeTakenAsInfo)
    {
    }

    ~PrefixedLogWithTimer() =>
        Warning("~PrefixedLogWithTimer() - Time taken was never checked - use 'using'! (or call CheckElapsedTime())");

    public long Ms => timer.Ms;

    public float Seconds => Ms / 1000f;

    /// <summary>For the long steps of the program's start: always logs the time.</summary>
    public static PrefixedLogWithTimer DoStartupProfiling(string prefix) =>
        new(prefix, limitForError: 14000, limitForWarning: 7000, logTimeTakenAsInfo: true);

    public long GetMsAndReset() => timer.GetMsAndReset();

    public void Reset() => timer.Reset();

    public void CheckElapsedTime(string extraPrefix = "", int limitForError = -1, int limitForWarning = -1, bool resetTimer = false, bool trackInGlobalMap = true)
    {
        GC.SuppressFinalize(this);
        timer.CheckElapsedTime(extraPrefix, limitForError, limitForWarning, resetTimer);
    }

    public void Info(string message) => log.Info(message);

    public void Warning(string message) => log.Warning(message);

    public void Error(string message) => log.Error(message);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        timer.Dispose();
    }
}
