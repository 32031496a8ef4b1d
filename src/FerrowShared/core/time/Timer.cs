/*
 * Measures real time from a timestamp of WallClock.Source, taken at construction, so a new timer
 * runs at once. Reset takes a new timestamp, and Ms and Seconds both come from Elapsed.
 * CheckElapsedTime hands the reading to TimeReport, which decides whether to log. MsToStringHMS is
 * static because the timers on other clocks format their times with it too.
 */
using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>
/// A stopwatch on the machine's own clock, which goes on within a frame and through pauses. For measuring, not for
/// play, which has to go alike on every machine.
/// </summary>
public sealed class Timer(string fnNamePrefix) : TimerI
{
    /// <summary>
    /// A raw reading in the clock's own units; only GetElapsedTime makes a time span of it.
    /// </summary>
    private long startedAt = WallClock.Source.GetTimestamp();

    public Timer() : this("")
    {
    }

    public long Ms => (long)Elapsed.TotalMilliseconds;

    public float Seconds => (float)Elapsed.TotalSeconds;

    private TimeSpan Elapsed => WallClock.Source.GetElapsedTime(startedAt);

    /// <summary>As "1h02m03s".</summary>
    public static string MsToStringHMS(long ms, bool includeMilliseconds)
    {
        var culture = CultureInfo.InvariantCulture;
        // For 3,723,004 ms this gives 1, 62 % 60 = 2 and 3723 % 60 = 3, so "1h02m03s", or
        // "1h02m03.004s" with milliseconds. Leading units that are zero are left out: 65,000 ms is
        // "1m05s".
        var (hours, minutes, seconds) = (ms / 3_600_000, ms / 60_000 % 60, ms / 1000 % 60);
        var text = ms switch
        {
            >= 3_600_000 => string.Create(culture, $"{hours}h{minutes:00}m{seconds:00}"),
            >= 60_000 => string.Create(culture, $"{minutes}m{seconds:00}"),
            _ => seconds.ToString(culture),
        };
        return includeMilliseconds ? string.Create(culture, $"{text}.{ms % 1000:000}s") : $"{text}s";
    }

    public long GetMsAndReset()
    {
        var ms = Ms;
        Reset();
        return ms;
    }

    public void Reset() => startedAt = WallClock.Source.GetTimestamp();

    /// <summary>True once in that many milliseconds.</summary>
    public bool BeTrueEvery(int ms)
    {
        if (Ms < ms) return false;
        // The next span counts from this call, not from when it was due: asked at 130 with a span
        // of 100, it is true again from 230 on.
        Reset();
        return true;
    }

    public void CheckElapsedTime(
        string extraPrefix = "", int limitForError = TimeReport.LimitForError, int limitForWarning = TimeReport.LimitForWarning,
        bool alwaysLogTimeTaken = true, bool resetTimer = false, bool trackInGlobalMap = true)
    {
        var ms = resetTimer ? GetMsAndReset() : Ms;
        TimeReport.Write(TimeReport.Join(fnNamePrefix, extraPrefix), ms, limitForError, limitForWarning, logTimeTaken: false);
    }

    public override string ToString() => $"{Ms}ms";

    public string ToStringHMS(bool includeMilliseconds = false) => MsToStringHMS(Ms, includeMilliseconds);
}
