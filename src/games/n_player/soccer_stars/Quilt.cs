namespace Corvane.Norvik.SoccerStars;

/// <summary>The field's measures, around its centre.</summary>
internal static class Quilt
{
    public const float HalfWidth = 4;
    public const float HalfLength = 7.6f;
    public const float HalfGoal = 2.4f;
    public const float GoalDepth = 1.35f;

    /// <summary>With its goals, its frame and its lip.</summary>
    public static readonly Vector2 Size = new(9.1f, 18.9f);

    /// <summary>Places for red's discs at kick-off.</summary>
    public static Vector2[][] Formations =>
    [
        [new(0, -6.4f), new(-1.9f, -4.8f), new(1.9f, -4.8f), new(-1.2f, -2.3f), new(1.2f, -2.3f)],
        [new(0, -6.4f), new(-2.3f, -4.2f), new(2.3f, -4.2f), new(0, -4.1f), new(0, -2.1f)],
        [new(-0.8f, -6.3f), new(0.8f, -6.3f), new(-2, -3.6f), new(2, -3.6f), new(0, -2.4f)],
        [new(0, -5.8f), new(-1.3f, -4.9f), new(1.3f, -4.9f), new(-2.3f, -2.1f), new(2.3f, -2.1f)],
    ];
}
