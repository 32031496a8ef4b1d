/*
 * Scores a hand of face values without keeping any state. GetScoreValueForDices holds the rules,
 * and the other two public scoring methods run it over all or some categories. BotPlan ranks its
 * hands by GetBiggestScore, so a changed rule shifts the computer's choices too.
 */
namespace Corvane.NPlayers.Yazy;

/// <summary>What five dice are worth.</summary>
public static class Scoring
{
    private const int FullHousePoints = 25;
    private const int StraightPoints = 40;
    private const int YazyPoints = 50;

    private static readonly Score[] Categories = Enum.GetValues<Score>();

    /// <summary>
    /// Five twos score 10 in EQUAL3 and EQUAL4 but 0 in FULLHOUSE, which wants exactly three. Five
    /// different faces without both 1 and 6 can only be 1 to 5 or 2 to 6.
    /// </summary>
    public static int GetScoreValueForDices(Score score, IReadOnlyList<int> dices) => score switch
    {
        >= Score.ONES and <= Score.SIXES => SumOf(dices, (int)score + 1),
        Score.EQUAL3 => MostEqual(dices) >= 3 ? dices.Sum() : 0,
        Score.EQUAL4 => MostEqual(dices) >= 4 ? dices.Sum() : 0,
        Score.FULLHOUSE => MostEqual(dices) == 3 && CountFaces(dices) == 2 ? FullHousePoints : 0,
        Score.STRAIGHT => CountFaces(dices) == 5 && !(dices.Contains(1) && dices.Contains(6)) ? StraightPoints : 0,
        Score.YAZY => CountFaces(dices) == 1 ? YazyPoints : 0,
        _ => throw new ArgumentException($"Unsupported score: {score}"),
    };

    public static Dictionary<Score, int> GetScores(IReadOnlyList<int> dices) =>
        Categories.ToDictionary(score => score, score => GetScoreValueForDices(score, dices));

    /// <summary>The best of the given categories; of equal ones the last.</summary>
    public static (Score Category, int Points) GetBiggestScore(IReadOnlyList<Score> availableScores, IReadOnlyList<int> dices)
    {
        // The list must not be empty. If nothing scores, the last category wins with 0 points.
        var best = (Category: availableScores[0], Points: 0);
        foreach (var score in availableScores)
        {
            var points = GetScoreValueForDices(score, dices);
            if (points >= best.Points) best = (score, points);
        }

        return best;
    }

    /// <summary>A die with that face counts in the category.</summary>
    public static bool Counts(Score score, int face) => score > Score.SIXES || (int)score + 1 == face;

    private static int SumOf(IReadOnlyList<int> dices, int face) => face * dices.Count(value => value == face);

    /// <summary>
    /// Throws on an empty hand, as Max has nothing to compare.
    /// </summary>
    private static int MostEqual(IReadOnlyList<int> dices) => dices.Max(value => dices.Count(other => other == value));

    private static int CountFaces(IReadOnlyList<int> dices) => dices.Distinct().Count();
}
