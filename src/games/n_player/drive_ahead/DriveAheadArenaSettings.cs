namespace Corvane.NPlayers.DriveAhead;

/// <summary>What the computer's driver has to know of an arena.</summary>
public sealed class DriveAheadArenaSettings : Component
{
    /// <summary>Where the concrete comes last; none when there is nowhere to flee to.</summary>
    public DriveAheadSurface? safeSurface { get; set; }

    /// <summary>The way there.</summary>
    public IReadOnlyList<Vector2> safeWaypoints { get; set; } = [];

    /// <summary>Edges at which it stops.</summary>
    public IReadOnlyList<Vector2> holeWaypoints { get; set; } = [];

    /// <summary>Places at which it slows down.</summary>
    public IReadOnlyList<Vector2> brakingWaypoints { get; set; } = [];

    /// <summary>Where it may take a run-up when a round begins.</summary>
    public IReadOnlyList<Vector2> initialWaypoints { get; set; } = [];
}
