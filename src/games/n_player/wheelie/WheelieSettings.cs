using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <summary>
/// What can be set of the mopeds. Angles are in degrees, speeds in units a second, and three values in one are those for each
/// difficulty.
/// </summary>
public sealed class WheelieSettings : SettingsBase
{
    /// <summary>The band that counts most. Whoever reaches its upper end falls.</summary>
    public (float Low, float High) angleIntervalToWheelie { get; init; }

    public float groundedThreshold { get; init; }

    /// <summary>Nobody lifts the wheel, or gets points, who is slower.</summary>
    public float minimumSpeedToWheelie { get; init; }

    /// <summary>Only its keys count: seconds with the wheel up, and the points for them. The last one comes first.</summary>
    public Curve secondsInWheelieAndScore { get; init; } = new();

    public float superWheelieMultiplier { get; init; }

    /// <summary>How often a key gives points before the one before it takes over.</summary>
    public int sequenceToIncreaseScore { get; init; } = 2;

    public float soloModeSecondsDuration { get; init; } = 60;

    public float soloModeFadeInDuration { get; init; } = 0.5f;

    /// <summary>After a fall: until the moped is taken away, until the next one comes, and until it may be ridden.</summary>
    public float delayToSetScaleZero { get; init; }

    public float delayToAnimateMovement { get; init; }

    public float respawnMovementDuration { get; init; } = 1.35f;

    public float delayToPrepare { get; init; }

    public float delayToSetGrounded { get; init; }

    public Curve respawnMovementCurve { get; init; } = new();

    public float respawnStartXPosition { get; init; }

    /// <summary>Where the camera comes down to after a fall.</summary>
    public float cameraStartYPosition { get; init; } = -1.2f;

    public float cameraPosResetDuration { get; init; } = 0.2f;

    public Curve cameraPosResetCurve { get; init; } = new();

    public float acceleration { get; init; }

    /// <summary>Seconds of gas until the front wheel comes up.</summary>
    public float accelerationTimeToWheelie { get; init; }

    public float drag { get; init; }

    public float brake { get; init; }

    public float maxSpeed { get; init; }

    public float startSpeed { get; init; }

    /// <summary>How fast the wheel begins to rise or to sink, by its angle, in degrees a second each second.</summary>
    public Curve accelerationTorqueAtAngle { get; init; } = new();

    public Curve brakeTorqueAtAngle { get; init; } = new();

    public Curve dragTorqueAtAngle { get; init; } = new();

    /// <summary>How far from its place the moped is.</summary>
    public Curve angleAndXPosition { get; init; } = new();

    /// <summary>How high the camera is, where it watches one moped only.</summary>
    public Curve angleAndCameraYPosition { get; init; } = new();

    public Curve floppyObjectAngleAtBikeAngle { get; init; } = new();

    public Curve headAngleAtBikeAngle { get; init; } = new();

    /// <summary>Degrees by which the moped gives way when it falls from the very top.</summary>
    public float maxSuspensionCompression { get; init; } = 1;

    /// <summary>A weaker landing, as a share of the strongest, is none.</summary>
    public float suspensionLandingThreshold { get; init; } = 0.05f;

    /// <summary>How often a second it could give way: for a weak landing, for the strongest one, and on its way back.</summary>
    public float maxSuspensionCompressSpeed { get; init; }

    public float minSuspensionCompressSpeed { get; init; }

    public float suspensionReturnSpeed { get; init; }

    /// <summary>It sinks once more, by that share.</summary>
    public float suspensionBounceCompressionMultiplier { get; init; } = 0.12f;

    /// <summary>Above that angle nobody's weight is felt.</summary>
    public float weightTransferThreshold { get; init; } = 18;

    /// <summary>Degrees a second.</summary>
    public float weightTransferSpeed { get; init; } = 4;

    /// <summary>The share of its lag that the front wheel makes up for in a frame on the ground.</summary>
    public float catchUpFactor { get; init; }

    /// <summary>Degrees a second that it loses each second in the air.</summary>
    public float angularDragInAir { get; init; }

    /// <summary>Puffs a second, at rest and at full speed.</summary>
    public Vector2 brakeSmokeEmissionRateRange { get; init; } = new(0, 20);

    public float buttonPressedColorMultiplier { get; init; } = 0.9f;

    /// <summary>Seconds between two decisions.</summary>
    public Vector3 botDecisionInterval { get; init; } = new(0.2f, 0.16f, 0.12f);

    public Vector3 botTargetSpeed { get; init; } = new(5.5f, 6.25f, 7);

    /// <summary>Where it aims, as a share of the band.</summary>
    public Vector3 botTargetAngleBias { get; init; } = new(0.5f, 0.55f, 0.6f);

    /// <summary>How far from there is near enough.</summary>
    public Vector3 botComfortAngleDeadZone { get; init; } = new(1.5f, 1.35f, 1.25f);

    /// <summary>How near to the band's ends it becomes afraid.</summary>
    public Vector3 botEdgeGuardSize { get; init; } = new(1.2f, 1.35f, 1.5f);

    public Vector3 botAngularVelocityThreshold { get; init; } = new(3.5f, 3, 2.5f);

    /// <summary>How many seconds it looks ahead.</summary>
    public Vector3 botAnglePredictionTime { get; init; } = new(0.15f, 0.19f, 0.22f);

    public float botMinAngleIntervalClamp { get; init; } = 1;

    public float botEdgeGuardMin { get; init; } = 0.1f;

    public float botEdgeGuardFractionOfInterval { get; init; } = 0.45f;

    /// <summary>Of the motor, at rest and at full speed.</summary>
    public Vector2 acceleratingSoundVolumeRange { get; init; } = new(0.2f, 0.5f);

    public float acceleratingSoundMinPitch { get; init; } = 0.8f;

    public float acceleratingSoundMaxPitch { get; init; } = 1.2f;

    /// <summary>What it takes to pass from one of the motor's sounds to the other.</summary>
    public float idleSoundLerpSeconds { get; init; } = 1.5f;

    public Curve landingSoundVolumeAtForce { get; init; } = new();
}
