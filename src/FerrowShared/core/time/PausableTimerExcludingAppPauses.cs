namespace Corvane.FerrowShared;

/// <summary>Stands still while it is paused by hand, and while the program is.</summary>
public sealed class PausableTimerExcludingAppPauses(string fnNamePrefix) : TimerI
{
    private float startTime = GetTimeInternal();
    private bool isPausedNow;
    private float pauseStartTime;

    public PausableTimerExcludingAppPauses() : this("")
    {
    }

    public long Ms
    {
        get => TimerExcludingAppPausesS.ToMs(TimePassedInSeconds);
        set => TimePassedInSeconds = value / 1000f;
    }

    public float TimePassedInSeconds
    {
        get => GetTime() - startTime;
        set => startTime = GetTime() - value;
    }

    public static float GetTimeInternal() => TimerExcludingAppPausesS.GetTime();

    public float GetTime()
    {
        if (!isPausedNow) return GetTimeInternal();
        Enforce.GreaterThanOrEqual(GetTimeInternal(), pauseStartTime);
        return pauseStartTime;
    }

    public void Pause()
    {
        Enforce.False(isPausedNow);
        pauseStartTime = GetTime();
        isPausedNow = true;
    }

    /// <summary>Leaves out all time since the last pause began, even when it ran meanwhile.</summary>
    public void Unpause()
    {
        Enforce.True(isPausedNow);
        isPausedNow = false;
        startTime += GetTimeInternal() - pauseStartTime;
    }

    public long GetMsAndReset()
    {
        var ms = Ms;
        Reset();
        return ms;
    }

    /// <summary>Begins anew and runs; when it was paused, from the moment of the pause.</summary>
    public void Reset()
    {
        startTime = GetTime();
        isPausedNow = false;
    }

    public void CheckElapsedTime(
        string extraPrefix = "", int limitForError = TimeReport.LimitForError, int limitForWarning = TimeReport.LimitForWarning,
        bool alwaysLogTimeTaken = true, bool resetTimer = false, bool trackInGlobalMap = true)
    {
        var ms = resetTimer ? GetMsAndReset() : Ms;
        TimeReport.Write(TimeReport.Join(fnNamePrefix, extraPrefix), ms, limitForError, limitForWarning, logTimeTaken: false);
    }

    public override string ToString() => $"{Ms}ms";

    public string ToStringHMS(bool includeMilliseconds = false) => Timer.MsToStringHMS(Ms, includeMilliseconds);
}
