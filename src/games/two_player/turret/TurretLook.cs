namespace Corvane.Lumira.Turret;

/// <summary>What tells a side's turret from the other's.</summary>
public sealed record TurretLook
{
    public required Sprite Body { get; init; }

    public required Sprite Pipe { get; init; }

    public required Head Head { get; init; }

    /// <summary>Colour of the lids with which it takes aim.</summary>
    public required Color Lids { get; init; }
}
