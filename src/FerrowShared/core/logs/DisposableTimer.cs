namespace Corvane.FerrowShared;

/// <summary>
/// Measures the work of a "using" scope on the machine's own clock, and logs at its end when it took too long. A limit
/// of -1 means the usual one: 200 ms for a warning, 600 ms for an error.
/// </summary>
public struct DisposableTimer(
    string prefix, int limitForError = -1, int limitForWarning = -1, bool logTimeTakenAlways = true, bool logTimeTakenAsInfo = false)
    : IDisposable
{
    private readonly int usualLimitForError = limitForError != -1 ? limitForError : TimeReport.LimitForError;
    private readonly int usualLimitForWarning = limitForWarning != -1 ? limitForWarning : TimeReport.LimitForWarning;
    private long startedAt = WallClock.Source.GetTimestamp();
    private bool timeTakenWasChecked;

    public readonly long Ms => (long)WallClock.Source.GetElapsedTime(startedAt).TotalMilliseconds;

    public long GetMsAndReset()
    {
        var ms = Ms;
        Reset();
        return ms;
    }

    public void Reset() => startedAt = WallClock.Source.GetTimestamp();

    /// <summary>Reports now, and no more at the end.</summary>
    public void CheckElapsedTime(string extraPrefix = "", int limitForError = -1, int limitForWarning = -1, bool resetTimer = false, bool trackInGlobalMap = true)
    {
        var ms = resetTimer ? GetMsAndReset() : Ms;
        timeTakenWasChecked = true;
        TimeReport.Write(
            TimeReport.Join(prefix, extraPrefix), ms,
            limitForError != -1 ? limitForError : usualLimitForError,
            limitForWarning != -1 ? limitForWarning : usualLimitForWarning,
            logTimeTakenAlways && logTimeTakenAsInfo);
    }

    public void Dispose()
    {
        if (!timeTakenWasChecked) CheckElapsedTime();
    }
}
