namespace Corvane.NPlayers.SlingPuck;

/// <summary>Two clocks that touch.</summary>
public sealed class SlingPuckCollision(SlingPuckPiece piece1, SlingPuckPiece piece2)
{
    public SlingPuckPiece piece1 { get; } = piece1;

    public SlingPuckPiece piece2 { get; } = piece2;

    public bool ContainsPieces(SlingPuckPiece a, SlingPuckPiece b) => (piece1 == a && piece2 == b) || (piece1 == b && piece2 == a);
}
