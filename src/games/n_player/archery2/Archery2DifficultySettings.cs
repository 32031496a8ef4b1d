namespace Corvane.NPlayers.Archery2;

/// <summary>How hard it is to hit.</summary>
public sealed record Archery2DifficultySettings
{
    /// <summary>How far away the target stands in each round. Without one for a round it stays where it is.</summary>
    public required float[] TargetDistancePerRound { get; init; }

    /// <summary>How far the weakest and the strongest wind carry an arrow.</summary>
    public required Vector2 WindSpeedMinMax { get; init; }

    /// <summary>The share of a drag that the aim moves in a sixtieth of a second.</summary>
    public required float AimSpeed { get; init; }
}
