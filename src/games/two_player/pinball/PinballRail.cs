namespace Corvane.Lumira.Pinball;

/// <summary>The cabinet's wall: a waist beside the scores, and shoulders from which the ball rolls onto the beaks.</summary>
internal static class PinballRail
{
    private const float Outside = 6;

    /// <summary>From the middle of the right side to that of blue's end, as the table's picture shows it.</summary>
    public static readonly Vector2[] Quarter =
    [
        new(Outside, 0),
        new(2.08f, 0), new(2.08f, 0.5f), new(2.1f, 0.62f), new(2.16f, 0.75f), new(2.25f, 0.88f), new(2.35f, 1), new(2.45f, 1.12f), new(2.54f, 1.25f), new(2.6f, 1.38f), new(2.62f, 1.5f),
        new(2.62f, 1.79f), new(2.61f, 1.92f), new(2.57f, 2.05f), new(2.51f, 2.17f), new(2.43f, 2.27f), new(2.33f, 2.36f),
        new(1.31f, 3.1f), new(1.36f, 3.4f), new(1.36f, Outside),
        new(Outside, Outside),
    ];
}
