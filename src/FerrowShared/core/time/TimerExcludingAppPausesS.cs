namespace Corvane.FerrowShared;

/// <summary>Runs from its construction on, on the clock that leaves out the time for which the program was paused.</summary>
public struct TimerExcludingAppPausesS(string fnNamePrefix) : TimerI
{
    private readonly string? fnNamePrefix = fnNamePrefix;
    private float startTime = GetTime();

    public long Ms
    {
        readonly get => ToMs(Seconds);
        set => Seconds = value / 1000f;
    }

    /// <summary>Below 0 when the start lies ahead.</summary>
    public float Seconds
    {
        readonly get => GetTime() - startTime;
        set => startTime = GetTime() - value;
    }

    public float TimePassedInSeconds
    {
        readonly get => Seconds;
        set => Seconds = value;
    }

    /// <summary>Seconds for which the program has been running without a pause.</summary>
    public static float GetTime() => SessionTracking.instance?.activeSecondsSinceStartup ?? Clock.RealNow;

    public long GetMsAndReset()
    {
        var ms = Ms;
        Reset();
        return ms;
    }

    public void Reset() => startTime = GetTime();

    /// <summary>Takes time off what has passed.</summary>
    public void Subtract(float time, bool dontGoBelowZero = true)
    {
        startTime += time;
        if (dontGoBelowZero && Seconds < 0) Reset();
    }

    /// <summary>Logs that more time has passed than the limits, in milliseconds, allow.</summary>
    public void CheckElapsedTime(
        string extraPrefix = "", int limitForError = TimeReport.LimitForError, int limitForWarning = TimeReport.LimitForWarning,
        bool alwaysLogTimeTaken = true, bool resetTimer = false, bool trackInGlobalMap = true, bool logTimeTakenAsInfo = false)
    {
        var ms = resetTimer ? GetMsAndReset() : Ms;
        TimeReport.Write(
            TimeReport.Join(fnNamePrefix, extraPrefix), ms, limitForError, limitForWarning, alwaysLogTimeTaken && logTimeTakenAsInfo);
    }

    public override readonly string ToString() => $"{Ms}ms";

    public readonly string ToStringHMS(bool includeMilliseconds = false) => Timer.MsToStringHMS(Ms, includeMilliseconds);

    internal static long ToMs(float seconds) => (long)(seconds * 1000);
}
