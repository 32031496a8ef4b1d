namespace Corvane.NPlayers.Wrestle;

/// <summary>An arena, and how it feels to stand there.</summary>
public sealed record WrestleArenaInfo(Template arenaPrefab)
{
    public Color cameraBackgroundColor { get; init; }

    public float wrestlersBodyGravityValue { get; init; }

    public float wrestlersFootGravityValue { get; init; }

    /// <summary>What the wrestlers wear there.</summary>
    public WrestleClothTag? clothTag { get; init; }

    public float floorFrictionValue { get; init; }

    /// <summary>Play here always.</summary>
    public bool forceThisLevel { get; init; }

    public bool disableWind { get; init; }
}
