/*
 * Gives the labelled values for a game and difficulty. Those for two or four players are built
 * from the stored results on each call; other games hand in a finished list, which is stored whole
 * under its own key.
 */
namespace Corvane.FerrowShared;

/// <content>Labelled values to be shown: made from the results, or kept as a game gave them.</content>
public sealed partial class Statistics
{
    public static List<Statistic> GetStatistics(
        string gameId, Difficulty difficulty, bool isTwoPlayer, bool isFourPlayer, bool includeScoreIn2pStats)
    {
        // Four players take precedence if both flags are set.
        if (isFourPlayer) return GetFourPlayerStats(gameId, difficulty).ToList();
        if (isTwoPlayer) return GetTwoPlayerStats(gameId, difficulty).ToList(includeScoreIn2pStats);
        return GetOrNew<List<Statistic>>(ListKey(gameId, difficulty));
    }

    public static void SetStatistics(string gameId, Difficulty difficulty, List<Statistic>? statistics)
    {
        // A null list is refused and leaves the stored one in place.
        if (!Enforce.NotNull(statistics)) return;
        model.Set(ListKey(gameId, difficulty), statistics);
        model.Save();
    }

    /// <summary>Replaces those with the same key; the new ones stand first or last.</summary>
    public static void UpdateStatistics(string gameId, Difficulty difficulty, List<Statistic> statistics, bool goOnTop)
    {
        var stored = GetOrNew<List<Statistic>>(ListKey(gameId, difficulty));
        foreach (var (i, statistic) in statistics.Index())
        {
            var former = stored.FindIndex(entry => entry.key == statistic.key);
            if (former >= 0) stored.RemoveAt(former);
            // On top, the index keeps the new ones in their order: A, B, C updated with C, D
            // becomes C, D, A, B.
            stored.Insert(goOnTop ? i : stored.Count, statistic);
        }

        SetStatistics(gameId, difficulty, stored);
    }

    public static void UpdateStatistics(string gameId, Difficulty difficulty, Statistic statistic, bool goOnTop) =>
        UpdateStatistics(gameId, difficulty, [statistic], goOnTop);

    private static string ListKey(string gameId, Difficulty difficulty) => $"stats_{gameId}_{difficulty}";

    /// <summary>
    /// The part is a float so that draws can count half. Halves round up: 12.5 gives 13%. Callers
    /// make sure that there are games.
    /// </summary>
    private static Statistic Percentage(float part, int all) => new("Win percentage", $"{MathF.Round(part * 100 / all, MidpointRounding.AwayFromZero):N0}%");
}
