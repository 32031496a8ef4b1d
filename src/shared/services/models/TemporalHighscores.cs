/*
 * Keeps daily bests as a list in which the position is the date: entry 0 belongs to
 * dateOfLastDailyScore, entry 1 to the day before, and so on. The list moves only when a score is
 * tracked, so readers subtract the days gone by since then. Each read first repairs a date that
 * lies in the future. There is one shared instance per game and level, dropped when the user's
 * data are reloaded.
 */
using System.Globalization;

namespace Corvane.Shared;

/// <summary>Best scores of one game and level: of each of the last 30 days, and of all time.</summary>
public sealed class TemporalHighscores : ModelBase
{
    private const int DaysKept = 30;

    private static readonly Dictionary<(string, int), TemporalHighscores> All = [];

    // Best score of each day up to the last one played, newest first.
    private readonly List<double> dailyScores = [];
    private DateTime dateOfLastDailyScore;

    static TemporalHighscores() => UserData.Reloaded += All.Clear;

    private TemporalHighscores(string gameId, int level) : base($"{gameId}.{level}") => Load();

    public double allTimeHighscore { get; private set; }

    /// <param name="level">The match's difficulty as a number.</param>
    public static TemporalHighscores FindOrInitialize(string gameId, int level)
    {
        if (!All.TryGetValue((gameId, level), out var scores)) All[(gameId, level)] = scores = new TemporalHighscores(gameId, level);
        return scores;
    }

    public long GetToday() => (long)GetTodayAsDouble();

    public long GetWeek() => (long)GetWeekAsDouble();

    public long GetMonth() => (long)BestOfLastDays(DaysKept);

    public long GetAllTime() => (long)allTimeHighscore;

    public double GetTodayAsDouble() => BestOfLastDays(1);

    public double GetWeekAsDouble() => BestOfLastDays(7);

    public void TrackScore(double score)
    {
        var beatsToday = score > GetTodayAsDouble();
        var beatsAll = score > allTimeHighscore;
        // A tie changes nothing, nor does a first score of 0, since a day without scores counts as
        // 0.
        if (!beatsToday && !beatsAll) return;
        MoveToToday();
        dailyScores[0] = Math.Max(dailyScores[0], score);
        allTimeHighscore = Math.Max(allTimeHighscore, score);
        Save();
    }

    public override void Load()
    {
        allTimeHighscore = GetPrefDoubleWithIntFallback(nameof(allTimeHighscore));
        dateOfLastDailyScore = GetPrefDateTime(nameof(dateOfLastDailyScore));
        dailyScores.Clear();
        foreach (var text in GetPrefString(nameof(dailyScores)).Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            // An unreadable entry becomes 0 instead of being skipped, which would shift all older
            // scores by a day.
            dailyScores.Add(double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var score) ? score : 0);
        }
    }

    public override void Save()
    {
        // The invariant culture matters here: a decimal comma would be taken for the separator.
        SetPrefString(nameof(dailyScores), string.Join(',', dailyScores.Select(score => score.ToString("R", CultureInfo.InvariantCulture))));
        SetPrefDouble(nameof(allTimeHighscore), allTimeHighscore);
        SetPrefDateTime(nameof(dateOfLastDailyScore), dateOfLastDailyScore);
        base.Save();
    }

    private int DaysSinceLastScore => (WallClock.Today - dateOfLastDailyScore).Days;

    private double BestOfLastDays(int days)
    {
        BringBackFromFuture();
        // With the last score 3 days ago, a week takes the first 4 entries, while today takes 1 -
        // 3 = -2, hence none, and gives 0.
        return dailyScores.Take(days - DaysSinceLastScore).DefaultIfEmpty(0).Max();
    }

    /// <summary>What was scored while the clock was ahead counts as yesterday's, so that today can be won anew.</summary>
    private void BringBackFromFuture()
    {
        var daysAhead = -DaysSinceLastScore;
        if (daysAhead <= 0) return;
        // Example: the date is 2 days ahead and the list is 50, 70, 20. The first two go, 20 is
        // today's, and their best, 70, is merged into yesterday: 20, 70. Only memory changes; the
        // next Save stores it.
        var best = dailyScores.Take(daysAhead).DefaultIfEmpty(0).Max();
        dailyScores.RemoveRange(0, Math.Min(daysAhead, dailyScores.Count));
        while (dailyScores.Count < 2) dailyScores.Add(0);
        dailyScores[1] = Math.Max(dailyScores[1], best);
        dateOfLastDailyScore = WallClock.Today;
    }

    private void MoveToToday()
    {
        // One zero goes in front per day gone by: after 3 days the old best sits at entry 3 and
        // entry 0 is free for today. An empty list needs just today's entry.
        var newDays = dailyScores.Count == 0 ? 1 : Math.Min(DaysSinceLastScore, DaysKept);
        if (newDays == 0) return;
        dailyScores.InsertRange(0, new double[newDays]);
        if (dailyScores.Count > DaysKept) dailyScores.RemoveRange(DaysKept, dailyScores.Count - DaysKept);
        dateOfLastDailyScore = WallClock.Today;
    }
}
