namespace Corvane.NPlayers.Wheelie;

/// <summary>The rear wheel turns as fast as the ground passes; in the air, the front one slows down.</summary>
public sealed class WheelieWheels : Component
{
    private float frontWheelAngularVelocity;

    public WheelieEntity entity { get; set; } = null!;

    public Transform backWheel { get; set; } = null!;

    public Transform frontWheel { get; set; } = null!;

    public float wheelRadius { get; set; }

    /// <summary>The share of its lag that the front wheel makes up for in a frame on the ground.</summary>
    public float catchUpFactor { get; set; } = 0.3f;

    /// <summary>Degrees a second that it loses each second in the air.</summary>
    public float angularDragInAir { get; set; } = 500;

    protected override void OnFrame()
    {
        if (entity.speed == 0) return;
        var velocity = float.RadiansToDegrees(entity.speed / wheelRadius);
        frontWheelAngularVelocity = entity.state is WheelieEntity.State.Preparing or WheelieEntity.State.Grounded
            ? float.Lerp(frontWheelAngularVelocity, velocity, catchUpFactor)
            : MathF.Max(frontWheelAngularVelocity - angularDragInAir * Clock.Delta, 0);
        backWheel.LocalAngle -= velocity * Clock.Delta;
        frontWheel.LocalAngle -= frontWheelAngularVelocity * Clock.Delta;
    }
}
