namespace Corvane.NPlayers.DotsBoxes;

/// <summary>A box and its four sides.</summary>
public sealed class BoardBox(Vector2 place, IReadOnlyList<BoardLine> lineConnections)
{
    private const int Sides = 4;

    public Vector2 Place { get; } = place;

    public IReadOnlyList<BoardLine> LineConnections { get; } = lineConnections;

    public int NumberOfLinesCompleted => LineConnections.Count(line => line.IsCompleted);

    public bool IsCompleted => NumberOfLinesCompleted == Sides;
}
