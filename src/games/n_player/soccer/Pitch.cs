namespace Corvane.Norvik.SoccerStars;

/// <summary>The pitch's measures, around its centre.</summary>
internal static class Pitch
{
    public const float HalfWidth = 3.15f;
    public const float HalfLength = 4.6f;
    public const float HalfGoal = 1.3f;

    private const float GoalDepth = 0.65f;
    private const float Corner = 0.8f;

    /// <summary>Places for red's discs at kick-off.</summary>
    public static Vector2[][] Formations =>
    [
        [new(0, -3.9f), new(-1.8f, -2.9f), new(1.8f, -2.9f), new(-1.1f, -1.4f), new(1.1f, -1.4f)],
        [new(0, -3.9f), new(-2.1f, -2.6f), new(2.1f, -2.6f), new(0, -2.5f), new(0, -1.3f)],
        [new(-0.65f, -3.8f), new(0.65f, -3.8f), new(-1.9f, -2.2f), new(1.9f, -2.2f), new(0, -1.5f)],
        [new(0, -3.5f), new(-1.2f, -3f), new(1.2f, -3f), new(-2.1f, -1.3f), new(2.1f, -1.3f)],
    ];

    /// <summary>The rail in four parts, each from the middle of a side round the corner into the goal.</summary>
    public static IEnumerable<Vector2[]> Rail()
    {
        const float thickness = 3;
        const float post = 0.12f;
        const int steps = 8;
        Vector2[] quarter =
        [
            new(HalfWidth + thickness, 0),
            new(HalfWidth, 0),
            .. Enumerable.Range(0, steps + 1).Select(step =>
                new Vector2(HalfWidth - Corner, HalfLength - Corner) + Corner * Rotations.Direction(90f * step / steps)),
            new(HalfGoal + post, HalfLength),
            new(HalfGoal, HalfLength + post),
            new(HalfGoal, HalfLength + GoalDepth),
            new(0, HalfLength + GoalDepth),
            new(0, HalfLength + thickness),
            new(HalfWidth + thickness, HalfLength + thickness),
        ];
        foreach (var mirror in new Vector2[] { new(1, 1), new(-1, 1), new(1, -1), new(-1, -1) })
        {
            yield return Array.ConvertAll(quarter, point => point * mirror);
        }
    }
}
