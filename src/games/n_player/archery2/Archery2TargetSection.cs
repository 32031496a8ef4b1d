namespace Corvane.NPlayers.Archery2;

/// <summary>A part of the target that is worth as much everywhere.</summary>
public sealed record Archery2TargetSection
{
    /// <summary>Whether it holds a place of the sheet, seen from the middle of the rings.</summary>
    public required Func<Vector2, bool> Contains { get; init; }

    public int Score { get; init; }

    /// <summary>Colour of the points that it gives.</summary>
    public ColorRamp Color { get; init; } = Palette.Plum;

    public AudioClip? Sound { get; init; }
}
