/*
 * Decides whether a message identified by a key may come now, from two saved counts and two values
 * that live only in the instance. ShouldShow checks its arguments, asks IsDue, then records the
 * answer in the counts. The static methods build a new counter per call, so only the saved counts
 * carry over between them.
 */
namespace Corvane.FerrowShared;

/// <summary>Lets any message come a limited number of times, with enough between them.</summary>
public sealed class CustomToastCounter(string key)
{
    private readonly Model model = new($"CustomToast_{key}");
    private TimerExAppPauses timeSinceLastShow;
    private int numShowsThisSession;

    public int NumShows
    {
        get => model.GetInt(nameof(NumShows));
        set => Set(nameof(NumShows), value);
    }

    /// <summary>How often it was asked for in vain since it last came.</summary>
    public int NumTimesSinceLastShow
    {
        get => model.GetInt(nameof(NumTimesSinceLastShow));
        set => Set(nameof(NumTimesSinceLastShow), value);
    }

    /// <summary>Whether the toast should come, with a fresh count for this run.</summary>
    public static bool ShouldShowForKey(
        string key, int minTimesBeforeFirstShow, int minFurtherTimesBeforeSecondShow, int maxPerSession, int maxShows,
        float minSecondsBetweenInSameSession) =>
        new CustomToastCounter(key).ShouldShow(
            minTimesBeforeFirstShow, minFurtherTimesBeforeSecondShow, maxPerSession, maxShows, minSecondsBetweenInSameSession);

    public static void ResetCountsForKey(string key) => new CustomToastCounter(key).ResetCounts();

    /// <summary>Counts the question, and the show when the answer is yes.</summary>
    public bool ShouldShow(
        int minTimesBeforeFirstShow, int minFurtherTimesBeforeSecondShow, int maxPerSession, int maxShows, float minSecondsBetweenInSameSession)
    {
        if (!Enforce.GreaterThanOrEqual(NumShows, 0)) return false;
        if (maxShows < 1)
        {
            Log.Error($"ShouldShow() - maxShows of {maxShows} is pointless");
            return false;
        }

        // Must run before the counts change, since IsDue judges by the state that earlier calls
        // left.
        var shows = IsDue();
        if (shows)
        {
            numShowsThisSession++;
            NumShows++;
            timeSinceLastShow.Reset();
        }

        NumTimesSinceLastShow = shows ? 0 : NumTimesSinceLastShow + 1;
        return shows;

        bool IsDue()
        {
            // With a minimum of 2, two calls are refused and the third shows.
            if (NumShows == 0 && NumTimesSinceLastShow >= minTimesBeforeFirstShow) return true;
            if (maxShows == 1 || NumShows >= maxShows) return false;
            // The comparison is strict: with minimums 2 and 3, six refusals must follow a show,
            // and the seventh call can succeed.
            if (NumTimesSinceLastShow <= minTimesBeforeFirstShow + minFurtherTimesBeforeSecondShow) return false;
            // Until this instance has shown the message, its timer is unstarted, and neither the
            // session limit nor the gap applies.
            return !timeSinceLastShow.IsStarted
                || (numShowsThisSession < maxPerSession && timeSinceLastShow.Seconds > minSecondsBetweenInSameSession);
        }
    }

    public void ResetCounts()
    {
        NumShows = 0;
        NumTimesSinceLastShow = 0;
        timeSinceLastShow.SetNull();
    }

    public string GetStringForDebug() => $"[numShows:{NumShows}, numTimesSinceLastShow:{NumTimesSinceLastShow}]";

    private void Set(string field, int value)
    {
        // Saves at once, so each count that changes costs a write of its own.
        model.SetInt(field, value);
        model.Save();
    }
}
