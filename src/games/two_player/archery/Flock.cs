namespace Corvane.Lumira.Archery;

/// <summary>
/// Where hens sit. The places of one half are mirrored through the middle of the meadow, so that both bows see the same.
/// </summary>
internal sealed record Flock(int Arrows, Vector2[] Half)
{
    /// <summary>From the middle of the meadow to each bow.</summary>
    public const float BowDistance = 2.95f;

    /// <summary>Each has a row that one of red's arrows can take, and nobody straight ahead of a resting bow.</summary>
    public static readonly Flock[] All =
    [
        new(3, [.. Row(20, 1.9f, 2.95f, 4)]),
        new(3, [.. Row(-20, 1.9f, 2.95f, 4)]),
        new(4, [.. Row(25, 1.7f, 2.65f, 3.6f), new(0.75f, 1.55f)]),
        new(4, [.. Row(-25, 1.7f, 2.65f, 3.6f), new(-0.75f, 1.55f)]),
        new(4, [.. Row(15, 2, 3.05f, 4.1f), new(1.6f, -1.4f)]),
        new(4, [.. Row(-15, 2, 3.05f, 4.1f), new(-1.6f, -1.4f)]),
    ];

    public IEnumerable<Vector2> Places => [.. Half, .. Half.Select(static place => -place)];

    private static IEnumerable<Vector2> Row(float angle, params float[] distances) =>
        distances.Select(distance => distance * Rotations.Direction(90 - angle) - new Vector2(0, BowDistance));
}
