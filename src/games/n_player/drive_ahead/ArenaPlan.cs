namespace Corvane.NPlayers.DriveAhead;

/// <summary>An arena's measures. Everything is said of its right half, which the left one mirrors.</summary>
internal sealed record ArenaPlan(string Name)
{
    /// <summary>Name of the picture behind it.</summary>
    public required string Place { get; init; }

    /// <summary>Where red's car stands on its wheels, on the left.</summary>
    public required Vector2 Start { get; init; }

    public required Floor[] Floors { get; init; }

    /// <summary>Height of the middle of a ball that hangs from the crane.</summary>
    public float? Ball { get; init; }

    /// <summary>The highest floor.</summary>
    public int SafeFloor { get; init; }

    public Vector2[] SafeWaypoints { get; init; } = [];

    public Vector2[] HoleWaypoints { get; init; } = [];

    public Vector2[] BrakingWaypoints { get; init; } = [];

    public Vector2[] InitialWaypoints { get; init; } = [];
}
