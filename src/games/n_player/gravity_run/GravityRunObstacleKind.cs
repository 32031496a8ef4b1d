namespace Corvane.NPlayers.GravityRun;

/// <summary>A piece of the street that tracks are made of.</summary>
public sealed class GravityRunObstacleKind
{
    /// <summary>Along the track, in units.</summary>
    public const float obstacleXSizeInGrid = 30;

    public required Template Template { get; init; }

    /// <summary>Its length in cells.</summary>
    public int sizeInGrid { get; init; } = 1;

    /// <summary>What always comes after it.</summary>
    public GravityRunObstacleKind? sequenceObstacle { get; init; }

    public float Length => sizeInGrid * obstacleXSizeInGrid;
}
