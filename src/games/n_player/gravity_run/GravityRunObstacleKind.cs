namespace Corvane.NPlayers.GravityRun;

/// <summary>A piece of the street that tracks are made of.</summary>
public sealed class GravityRunObstacleKind
{
    /// <summary>Along the track, in units.</summary>
    public const float Length = 30;

    public required Template Template { get; init; }

    /// <summary>What always comes after it.</summary>
    public GravityRunObstacleKind? sequenceObstacle { get; init; }
}
