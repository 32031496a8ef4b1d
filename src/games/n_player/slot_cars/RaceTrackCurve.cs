namespace Corvane.NPlayers.SlotCars;

/// <summary>A bend that throws off whoever is too fast for too long. It reaches from one share of the track's length to another.</summary>
/// <param name="DriftRotation">Degrees by which a car's tail swings out at the speed limit; positive in a bend to the left.</param>
public sealed record RaceTrackCurve(float Start, float End, float DriftRotation)
{
    /// <summary>Laps a second.</summary>
    public float MaxSpeedAllowed { get; init; } = 0.26f;

    /// <summary>Seconds above the limit that a car survives in one passage.</summary>
    public float TimeAboveSpeedLimitAllowed { get; init; } = 0.25f;
}
