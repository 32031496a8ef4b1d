namespace Corvane.Lumira.HappyBirds;

/// <summary>A gap in a wall, between the places of its first and its last free spike.</summary>
/// <param name="size">How many spikes are missing there.</param>
public sealed record Interval(Vector2 a, Vector2 b, int size)
{
    /// <summary>How far a point is above or below the gap; 0 inside it.</summary>
    public float Distance(Vector2 point) =>
        MathF.Max(0, MathF.Max(MathF.Min(a.Y, b.Y) - point.Y, point.Y - MathF.Max(a.Y, b.Y)));

    /// <summary>Its middle.</summary>
    public Vector2 Position() => (a + b) / 2;
}
