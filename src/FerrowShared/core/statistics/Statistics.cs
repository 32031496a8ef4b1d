/*
 * Records results per game and difficulty in one shared model. Each Note method loads the stored
 * object or makes a new one, changes it and sets it again under the same key. Duels go through the
 * private Note, which takes the change as a delegate; games of four leave the counting to
 * FourPlayerStats. Levels and finished lists use the same model under other keys.
 */
namespace Corvane.FerrowShared;

/// <summary>Each game's results, by difficulty. They last.</summary>
public sealed partial class Statistics
{
    /// <summary>
    /// Not a place: FourPlayerStats.Note has no branch for it and counts it as a restart.
    /// </summary>
    private const int Restarted = 5;

    /// <summary>
    /// Shared by duels, games of four, levels and lists, which are told apart by their key
    /// prefixes.
    /// </summary>
    private static readonly Model model = new("statistics");

    private Statistics()
    {
    }

    /// <summary>For those who pass it on; everything it does can be asked of the class.</summary>
    public static Statistics Instance { get; } = new();

    /// <summary>
    /// Asking for the stats doesn't make this true; they must have been saved.
    /// </summary>
    public static bool HaveTwoPlayerStats(string gameId, Difficulty difficulty) => model.TryGet<TwoPlayerStats>(TwoPlayerKey(gameId, difficulty), out _);

    public static bool HaveFourPlayerStats(string gameId, Difficulty difficulty) => model.TryGet<FourPlayerStats>(FourPlayerKey(gameId, difficulty), out _);

    /// <summary>
    /// When nothing is stored this is a new object, and changes to it last only if it is saved.
    /// </summary>
    public static TwoPlayerStats GetTwoPlayerStats(string gameId, Difficulty difficulty) =>
        GetOrNew<TwoPlayerStats>(TwoPlayerKey(gameId, difficulty));

    public static FourPlayerStats GetFourPlayerStats(string gameId, Difficulty difficulty) =>
        GetOrNew<FourPlayerStats>(FourPlayerKey(gameId, difficulty));

    public static void SaveTwoPlayerStats(TwoPlayerStats stats, string gameId, Difficulty difficulty) =>
        model.Set(TwoPlayerKey(gameId, difficulty), stats);

    public static void SaveFourPlayerStats(FourPlayerStats stats, string gameId, Difficulty difficulty) =>
        model.Set(FourPlayerKey(gameId, difficulty), stats);

    public static void NoteTwoPlayerWin(string gameId, Difficulty difficulty, bool includeScore, double score) =>
        Note(gameId, difficulty, includeScore, score, static stats =>
        {
            stats.wins++;
            stats.currentStreak++;
            // Must follow the raise above, or the record would lag one win behind.
            stats.longestStreak = Math.Max(stats.longestStreak, stats.currentStreak);
        });

    public static void NoteTwoPlayerLoss(string gameId, Difficulty difficulty, bool includeScore, double score) =>
        Note(gameId, difficulty, includeScore, score, static stats =>
        {
            stats.losses++;
            stats.currentStreak = 0;
        });

    public static void NoteTwoPlayerRestart(string gameId, Difficulty difficulty, bool includeScore, double score) =>
        Note(gameId, difficulty, includeScore, score, static stats =>
        {
            stats.restarts++;
            stats.currentStreak = 0;
        });

    public static void NoteTwoPlayerDraw(string gameId, Difficulty difficulty, bool includeScore, double score) =>
        Note(gameId, difficulty, includeScore, score, static stats =>
        {
            // Ends the streak, although the percentage counts it as half a win.
            stats.draws++;
            stats.currentStreak = 0;
        });

    /// <param name="position">1 to 4, or 5 for a game that was begun anew.</param>
    public static void NoteFourPlayerResult(string gameId, Difficulty difficulty, int position)
    {
        // Stops a position such as 0, which would otherwise count as a restart and yet extend the
        // top-two streak.
        if (!Enforce.InRange(position, 1, Restarted + 1)) return;
        var stats = GetFourPlayerStats(gameId, difficulty);
        stats.Note(position);
        SaveFourPlayerStats(stats, gameId, difficulty);
    }

    /// <summary>
    /// Load, change and save for each kind of duel result. The delegates are static and capture
    /// nothing, so they work only on the object passed to them.
    /// </summary>
    private static void Note(string gameId, Difficulty difficulty, bool includeScore, double score, Action<TwoPlayerStats> note)
    {
        var stats = GetTwoPlayerStats(gameId, difficulty);
        note(stats);
        // The score counts whatever the result was, a loss or restart included.
        if (includeScore) stats.AddScore(score);
        SaveTwoPlayerStats(stats, gameId, difficulty);
    }

    /// <summary>
    /// Changing the format of a key would cut games off from the results stored under it.
    /// </summary>
    private static string TwoPlayerKey(string gameId, Difficulty difficulty) => $"stats_2p_{gameId}_{difficulty}";

    private static string FourPlayerKey(string gameId, Difficulty difficulty) => $"stats_4p_{gameId}_{difficulty}";

    /// <summary>
    /// A missing entry and a stored null both give a new object, which isn't stored here.
    /// </summary>
    private static T GetOrNew<T>(string key) where T : class, new() => model.TryGet<T>(key, out var stored) && stored is not null ? stored : new T();
}
