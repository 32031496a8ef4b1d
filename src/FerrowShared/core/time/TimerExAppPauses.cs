/*
 * A stopwatch value that has no flag of its own: a startTime of 0 means that it doesn't run, which
 * is also how a default value begins. Writing Ms or Seconds sets startTime and thereby gives it a
 * start, as Reset does, and SetNull puts the 0 back. The methods named after IsStarted check for
 * that state first, while the plain getters only subtract startTime from the shared clock. It is a
 * struct, so each copy keeps its own start.
 */
namespace Corvane.FerrowShared;

/// <summary>Does not run until it is reset. Leaves out the time for which the program was paused.</summary>
public struct TimerExAppPauses : TimerI
{
    // 0 while it does not run.
    private float startTime;

    public readonly bool IsStarted => startTime != 0;

    public readonly bool IsNull => !IsStarted;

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

    public readonly bool IsNotStartedOrTimeSince(float seconds) => !IsStarted || Seconds > seconds;

    public readonly bool IsStartedAndTimeSinceGreaterThan(float seconds) => IsStarted && Seconds > seconds;

    /// <summary>
    /// Both comparisons are strict, so at exactly the given seconds this and its counterpart above
    /// are both false.
    /// </summary>
    public readonly bool IsStartedAndTimeSinceLessThan(float seconds) => IsStarted && Seconds < seconds;

    public float GetSecondsAndReset(float defaultIfNull = 99999)
    {
        // The default of 99999 makes a timer that didn't run look long past. Either way it runs
        // afterwards.
        var seconds = IsStarted ? Seconds : defaultIfNull;
        Reset();
        return seconds;
    }

    public long GetMsAndReset()
    {
        var ms = Ms;
        Reset();
        return ms;
    }

    public void Reset() => startTime = GetTime();

    public void SetNull() => startTime = 0;

    public void Subtract(float time, bool dontGoBelowZero = true)
    {
        // Moves the start later: 5 seconds passed become 3 after subtracting 2. If the start would
        // lie ahead of now, the next line sets it to now, unless negative times are allowed.
        startTime += time;
        if (dontGoBelowZero && Seconds < 0) Reset();
    }

    public void CheckElapsedTime(
        string fnName = "", int limitForError = TimeReport.LimitForError, int limitForWarning = TimeReport.LimitForWarning,
        bool alwaysLogTimeTaken = true, bool resetTimer = false, bool trackInGlobalMap = true, bool logTimeTakenAsInfo = false)
    {
        var ms = resetTimer ? GetMsAndReset() : Ms;
        // The plain time line is logged only when both flags are true, which the defaults are not;
        // the limits are checked regardless.
        TimeReport.Write(fnName, ms, limitForError, limitForWarning, alwaysLogTimeTaken && logTimeTakenAsInfo);
    }

    public override readonly string ToString() => IsStarted ? $"{Ms}ms" : "null";

    public readonly string ToStringHMS(bool includeMilliseconds = false) => Timer.MsToStringHMS(Ms, includeMilliseconds);
}
