namespace Corvane.NPlayers.GravityRun;

/// <summary>A part of a track, which lasts until its time is up; the last one until the round ends.</summary>
public sealed class GravityRunTrackInfo
{
    /// <summary>What it chooses from.</summary>
    public GravityRunObstacleKind[] obstacles { get; init; } = [];

    /// <summary>In seconds.</summary>
    public float duration { get; init; }

    /// <summary>Units a second.</summary>
    public float speed { get; init; }

    /// <summary>Seconds that it takes to reach the speed.</summary>
    public float speedLerpDuration { get; init; } = 2;

    /// <summary>How far the computer looks ahead for what stands in its way, and for gaps.</summary>
    public float botHorizontalRaycastDistance { get; init; }

    public float botVerticalRaycastXOffset { get; init; }
}
