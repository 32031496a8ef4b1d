namespace Corvane.NPlayers.DriveAhead;

/// <summary>How well the computer's car drives at one strength.</summary>
public sealed record BotDifficultyDefinition
{
    /// <summary>Degrees by which it may lean in the air before it steers against that.</summary>
    public float rotationToleranceToStabilizeOnAir { get; init; }

    public float rotationToleranceToStabilizeOnGround { get; init; }

    /// <summary>How far ahead it sees a hole.</summary>
    public float holeDetectionRadius { get; init; }

    public float brakingAreaDetectionRadius { get; init; }

    public float wheelSpeed { get; init; }

    public float vehicleTorque { get; init; }

    public float vehicleMaxAngularVelocity { get; init; }

    public float wheelsMaxAngularVelocity { get; init; }
}
