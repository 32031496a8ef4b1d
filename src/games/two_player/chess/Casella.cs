namespace Corvane.Lumira.Scacchi;

/// <summary>A square of the board, and what stands on it.</summary>
public sealed class Casella(Board board, Vector2Int coordinate)
{
    public Board Board { get; } = board;

    public Vector2Int coordinate { get; } = coordinate;

    public PezzoScacchi? pezzoSopra { get; set; }

    public bool IsLibera => pezzoSopra is null;

    /// <summary>Squares are a unit wide, from the world's origin on.</summary>
    public Vector3 Centre => new(coordinate.X + 0.5f, coordinate.Y + 0.5f, 0);
}
