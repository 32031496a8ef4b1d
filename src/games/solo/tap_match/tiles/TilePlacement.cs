namespace Corvane.Lumira.TapMatch;

/// <summary>A picture that a tile could get.</summary>
/// <param name="stackIndex">The entry of the virtual stack that it would use up.</param>
public readonly struct TilePlacement(Tile tile, int iconNumber, int stackIndex, int score)
{
    public Tile tile { get; } = tile;
    public int iconNumber { get; } = iconNumber;
    public int stackIndex { get; } = stackIndex;
    public int score { get; } = score;
}
