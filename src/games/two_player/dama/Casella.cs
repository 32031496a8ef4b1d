namespace Corvane.Lumira.Dama;

/// <summary>A square of the board.</summary>
public sealed class Casella(Vector2Int coordinate)
{
    public Vector2Int coordinate { get; } = coordinate;

    public PezzoDama? pezzoSopra { get; set; }

    public bool IsLibera => pezzoSopra is null;

    /// <summary>Its middle. Squares are a unit wide, from the world's origin on.</summary>
    public Vector3 GetPosition() => new(coordinate.X + 0.5f, coordinate.Y + 0.5f, 0);
}
