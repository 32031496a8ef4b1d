/*
 * A stopwatch value that may be without a start, which it keeps in a flag apart from the start
 * time. Reset sets the flag and SetNull clears it, while the setters of Ms and Seconds move only
 * the start time. GetMs, GetSeconds and ToString heed the flag; the plain getters just subtract
 * startTime from the shared clock. Being a struct, it is copied on assignment, and a reset of the
 * copy doesn't reach the first one.
 */
namespace Corvane.FerrowShared;

/// <summary>Like <see cref="TimerExAppPauses"/>, but setting how much time has passed does not start it.</summary>
public struct NullableTimerExAppPauses : TimerI
{
    private bool isInited;
    private float startTime;

    public readonly bool IsNull => !isInited;

    public long Ms
    {
        readonly get => TimerExcludingAppPausesS.ToMs(Seconds);
        set => Seconds = value / 1000f;
    }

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

    public static float GetTime() => TimerExcludingAppPausesS.GetTime();

    public readonly long GetMs(long defaultIfNull = 0) => isInited ? Ms : defaultIfNull;

    public readonly float GetSeconds(float defaultIfNull = 0) => isInited ? Seconds : defaultIfNull;

    /// <summary>Begins anew, but does not start one that does not run.</summary>
    public float GetSecondsAndReset()
    {
        var seconds = Seconds;
        // Sets the time through Seconds and not through Reset, because Reset would also set
        // isInited.
        Seconds = 0;
        return seconds;
    }

    public long GetMsAndReset() => TimerExcludingAppPausesS.ToMs(GetSecondsAndReset());

    public void Reset()
    {
        isInited = true;
        startTime = GetTime();
    }

    public void SetNull() => isInited = false;

    public void Subtract(float time, bool dontGoBelowZero = true)
    {
        // A later start means less time passed: with 5 seconds gone, subtracting 2 leaves 3.
        // Subtracting 7 would leave -2, so Reset brings it to 0 unless the caller allows negative
        // times.
        startTime += time;
        if (dontGoBelowZero && Seconds < 0) Reset();
    }

    public void CheckElapsedTime(
        string fnName = "", int limitForError = TimeReport.LimitForError, int limitForWarning = TimeReport.LimitForWarning,
        bool alwaysLogTimeTaken = true, bool resetTimer = false, bool trackInGlobalMap = true, bool logTimeTakenAsInfo = false)
    {
        // Has to be read before the reset, which would make it 0.
        var ms = Ms;
        if (resetTimer) Reset();
        TimeReport.Write(fnName, ms, limitForError, limitForWarning, alwaysLogTimeTaken && logTimeTakenAsInfo);
    }

    public override readonly string ToString() => isInited ? $"{Ms}ms" : "null";
}
