namespace Corvane.NPlayers.Yazy;

/// <summary>
/// What the computer aims at in a turn. It knows the turn's three rolls beforehand; of all the hands that it could keep
/// from them it takes the one that suits its strength.
/// </summary>
public sealed class BotPlan
{
    /// <param name="rolls">The values of the dice in each roll.</param>
    /// <param name="strength">Place of the hand among all, in the order of their best categories: 0 the first, 1 the last.</param>
    public BotPlan(int[][] rolls, IReadOnlyList<Score> availableScores, float strength)
    {
        var hands = FindHands(rolls).OrderBy(hand => Scoring.GetBiggestScore(availableScores, hand)).ToList();
        Hand = hands[Math.Clamp((int)MathF.Ceiling(strength * hands.Count), 0, hands.Count - 1)];
        Category = Scoring.GetBiggestScore(availableScores, Hand).Category;
    }

    public IReadOnlyList<int> Hand { get; }

    /// <summary>Where the hand is entered.</summary>
    public Score Category { get; }

    /// <summary>Every choice of one roll for each die; the last die's changes first.</summary>
    private static IEnumerable<int[]> FindHands(int[][] rolls)
    {
        IEnumerable<int[]> hands = [[]];
        for (var i = 0; i < rolls[0].Length; i++)
        {
            var die = i;
            hands = hands.SelectMany(hand => rolls, (hand, roll) => (int[])[.. hand, roll[die]]);
        }

        return hands;
    }
}
