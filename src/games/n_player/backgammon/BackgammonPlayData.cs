namespace Corvane.NPlayers.Backgammon;

/// <summary>What one camper may do, in the places of a <see cref="Lineup"/>.</summary>
/// <param name="Steps">Where it begins, and each place where it lands.</param>
/// <param name="Dice">The value of each die that it uses.</param>
public sealed record BackgammonPlayData(IReadOnlyList<int> Steps, IReadOnlyList<int> Dice)
{
    public int Origin => Steps[0];

    public int Destiny => Steps[^1];
}
