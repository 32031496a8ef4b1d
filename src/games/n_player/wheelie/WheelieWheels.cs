namespace Corvane.NPlayers.Wheelie;

/// <summary>The rear wheel turns as fast as the ground passes; in the air, the front one slows down.</summary>
public sealed class WheelieWheels : Component
{
    private float frontWheelAngularVelocity;

    public WheelieEntity entity { get; set; } = null!;

    public Transform backWheel { get; set; } = null!;

    public Transform frontWheel { get; set; } = null!;

    public float wheelRadius { get; set; }

    private WheelieSettings settings => entity.game.settings;

    protected override void OnFrame()
    {
        if (entity.speed == 0) return;
        var velocity = float.RadiansToDegrees(entity.speed / wheelRadius);
        frontWheelAngularVelocity = entity.state is WheelieEntity.State.Preparing or WheelieEntity.State.Grounded
            ? float.Lerp(frontWheelAngularVelocity, velocity, settings.catchUpFactor)
            : MathF.Max(frontWheelAngularVelocity - settings.angularDragInAir * Clock.Delta, 0);
        backWheel.LocalAngle -= velocity * Clock.Delta;
        frontWheel.LocalAngle -= frontWheelAngularVelocity * Clock.Delta;
    }
}
