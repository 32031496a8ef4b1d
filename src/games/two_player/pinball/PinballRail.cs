namespace Corvane.Lumira.Pinball;

/// <summary>The cabinet's wall, with shoulders from which the ball rolls onto the beaks.</summary>
internal static class PinballRail
{
    private const float Outside = 6;

    /// <summary>From the middle of the right side to that of blue's end, as the table's picture shows it.</summary>
    public static readonly Vector2[] Quarter =
    [
        new(Outside, 0),
        new(2.1f, 0), new(2.1f, 2.27f), new(2.09f, 2.36f), new(2.06f, 2.46f), new(2.02f, 2.54f), new(1.96f, 2.61f), new(1.89f, 2.68f),
        new(1.31f, 3.1f), new(1.36f, 3.4f), new(1.36f, Outside),
        new(Outside, Outside),
    ];
}
