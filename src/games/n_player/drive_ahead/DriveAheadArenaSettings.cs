namespace Corvane.NPlayers.DriveAhead;

/// <summary>What the computer's driver has to know of an arena.</summary>
public sealed class DriveAheadArenaSettings : Component
{
    /// <summary>The way to where the concrete comes last.</summary>
    public IReadOnlyList<Vector2> safeWaypoints { get; set; } = [];

    /// <summary>Edges at which it stops.</summary>
    public IReadOnlyList<Vector2> holeWaypoints { get; set; } = [];

    /// <summary>Places at which it slows down.</summary>
    public IReadOnlyList<Vector2> brakingWaypoints { get; set; } = [];

    /// <summary>Where it may take a run-up when a round begins.</summary>
    public IReadOnlyList<Vector2> initialWaypoints { get; set; } = [];
}
