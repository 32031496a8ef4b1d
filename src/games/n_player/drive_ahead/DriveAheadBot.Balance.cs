namespace Corvane.NPlayers.DriveAhead;

/// <summary>How it keeps its body upright, and its head away from others.</summary>
public sealed partial class DriveAheadBot
{
    private const float TooTilted = 20;
    private const float MuchTilted = 15;

    /// <summary>Degrees by which the body leans to the left.</summary>
    private float Lean => Rotations.Difference(0, vehicleBodyRigidbody.Angle);

    /// <summary>Whether the opponent comes with its front up, so that it is wiser to go.</summary>
    public bool ShouldBotRetreat()
    {
        if (Opponent is not { } opponent) return false;
        var own = GetSurfaceInfo().Lean;
        var other = opponent.GetSurfaceInfo().Lean;
        var isOffensive = -WayToOpponent == (other >= 0 ? 1 : -1);
        return own < TooTilted && isOffensive && MathF.Abs(other) > MathF.Abs(own) && (own >= MuchTilted || other >= MuchTilted);
    }

    /// <summary>The way to tip so that all wheels stand on the ground.</summary>
    public int GetStabilizationRotationOnGround()
    {
        var (normal, lean) = GetSurfaceInfo();
        return normal == Vector2.Zero ? 0 : Against(lean, skill.rotationToleranceToStabilizeOnGround);
    }

    protected override void ApplyVehicleTorque()
    {
        ApplyWheelTorque(frontWheelRigidbody);
        ApplyWheelTorque(backWheelRigidbody);
        var spin = vehicleBodyRigidbody.AngularVelocity;
        if (isVehicleOnAir) Tip(vehicleTorque * myRotationInput);
        else if (spin * myRotationInput <= 0) Tip(-decelerationFactor * vehicleTorque * spin * Math.Abs(myRotationInput));
        else if (MathF.Abs(spin) < vehicleMaxAngularVelocity) Tip(GetSpeedBasedTorqueFactor() * GetSlopeTorqueFactor() * vehicleTorque * myRotationInput);
    }

    protected override void HandleDeceleration(Body2D wheel)
    {
        if (isVehicleOnAir) return;
        vehicleBodyRigidbody.AngularDrag = movementInput == 0 && myRotationInput == 0 ? 1 : 0;
        Turn(wheel);
        vehicleBodyRigidbody.AngularVelocity = Math.Clamp(vehicleBodyRigidbody.AngularVelocity, -vehicleMaxAngularVelocity, vehicleMaxAngularVelocity);
    }

    private static int Against(float lean, float tolerance) => MathF.Abs(lean) < tolerance ? 0 : -MathF.Sign(lean);

    private int GetStabilizationRotationOnAir()
    {
        vehicleBodyRigidbody.AngularDrag = 0.05f + 0.05f * MathF.Abs(vehicleBodyRigidbody.AngularVelocity);
        return Against(Lean, skill.rotationToleranceToStabilizeOnAir);
    }

    /// <summary>A hard opponent tips more strongly when it is fast.</summary>
    private float GetSpeedBasedTorqueFactor()
    {
        if (!IsHard) return 1;
        var speed = Math.Clamp(MathF.Abs(myFastestWheel.AngularVelocity) / (wheelsMaxAngularVelocity * RadiusOf(frontWheelRigidbody)), 0, 1);
        return Math.Clamp(speed * (speed + 1), 1, 1.5f);
    }

    /// <summary>A hard opponent tips more strongly when the ground is steep.</summary>
    private float GetSlopeTorqueFactor()
    {
        if (!IsHard) return 1;
        var normal = GetSurfaceInfo().Normal;
        var slope = MathF.Abs(Rotations.Difference(90, Rotations.Of(normal))) / 45;
        return MathF.Max(1 + Math.Clamp(myRotationInput >= 0 ? -normal.Y : normal.Y, -0.5f, 1) * slope, 0.5f);
    }

    private bool IsHard => driveAheadController.difficultySetting == Difficulty.Hard;
}
