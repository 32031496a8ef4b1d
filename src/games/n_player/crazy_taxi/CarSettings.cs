namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>How a taxi drives. Speeds are in units of the road a second, times in seconds, shares from 0 to 1.</summary>
public sealed class CarSettings
{
    public float changeLaneDuration { get; init; }

    /// <summary>Degrees by which the body leans at 1 of the curve below.</summary>
    public float maxRotationAngle { get; init; }

    public Curve changeLaneCurve { get; init; } = new();

    public float jumpDuration { get; init; }

    /// <summary>For each difficulty, as it is seen.</summary>
    public Vector3 jumpHeightEMH { get; init; }

    public float maxVelocity { get; init; }

    /// <summary>Gained in a second.</summary>
    public float acceleration { get; init; }

    /// <summary>Seconds in which it brakes once the race is decided.</summary>
    public float breakDuration { get; init; }

    /// <summary>Seconds from a crash until it speeds up and can be hit again.</summary>
    public float stunDuration { get; init; }

    /// <summary>The share of a lane change after which it may jump.</summary>
    public float unblockingJumpOnLaneChangeRatio { get; init; }

    /// <summary>The share of a jump after which it may change lanes.</summary>
    public float unblockingLaneChangeOnJumpRatio { get; init; }

    /// <summary>The share of a jump after which it may change lanes, if it did so several times in a row.</summary>
    public float unblockingLaneChangeOnJumpRatioInSequences { get; init; }

    /// <summary>The share of a lane change after which it takes the next one.</summary>
    public float changeLaneBufferingRatio { get; init; }

    /// <summary>What a crash leaves of the traffic's speed: when the taxi comes down on a car, when it clips one in the air, and beside one.</summary>
    public float hardCrashMultiplier { get; init; }

    public float softCrashMultiplier { get; init; }

    public float onChangingLaneCrashMultiplier { get; init; }

    public float crashEffectsCooldownTime { get; init; }
}
