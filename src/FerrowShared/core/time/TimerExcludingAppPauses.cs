/*
 * Wraps the timer struct in a class, so that those who hold a reference see the same start time,
 * where copies of the struct would drift apart. Reading, setting and resetting go straight to the
 * one struct inside, which also does the formatting and the reporting. It runs from its
 * construction on.
 */
namespace Corvane.FerrowShared;

/// <summary><see cref="TimerExcludingAppPausesS"/> as an object that several can share.</summary>
public sealed class TimerExcludingAppPauses(string fnNamePrefix) : TimerI
{
    /// <summary>
    /// Must not become readonly: methods such as Reset would then change a hidden copy, and the
    /// timer would keep its old start.
    /// </summary>
    private TimerExcludingAppPausesS timer = new(fnNamePrefix);

    /// <summary>
    /// Lets the class stand as T in CountdownTimer, which asks for a constructor without
    /// parameters. It goes through the other one, so that the struct's constructor sets the start
    /// time.
    /// </summary>
    public TimerExcludingAppPauses() : this("")
    {
    }

    public long Ms
    {
        get => timer.Ms;
        set => timer.Ms = value;
    }

    public float Seconds
    {
        get => timer.Seconds;
        set => timer.Seconds = value;
    }

    public float TimePassedInSeconds
    {
        get => timer.Seconds;
        set => timer.Seconds = value;
    }

    public float GetTime() => TimerExcludingAppPausesS.GetTime();

    public long GetMsAndReset() => timer.GetMsAndReset();

    public void Reset() => timer.Reset();

    public void Subtract(float time, bool dontGoBelowZero = true) => timer.Subtract(time, dontGoBelowZero);

    public void CheckElapsedTime(
        string extraPrefix = "", int limitForError = TimeReport.LimitForError, int limitForWarning = TimeReport.LimitForWarning,
        bool alwaysLogTimeTaken = true, bool resetTimer = false, bool trackInGlobalMap = true, bool logTimeTakenAsInfo = false) =>
        timer.CheckElapsedTime(extraPrefix, limitForError, limitForWarning, alwaysLogTimeTaken, resetTimer, trackInGlobalMap, logTimeTakenAsInfo);

    public override string ToString() => timer.ToString();

    public string ToStringHMS(bool includeMilliseconds = false) => timer.ToStringHMS(includeMilliseconds);
}
