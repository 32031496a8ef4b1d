using System.Collections;

namespace Corvane.NPlayers.Wheelie;

/// <summary>The moped gives way: to its rider's weight while it is low, and when its front wheel comes down.</summary>
public sealed class WheelieSuspension : Component
{
    private WheelieEntity.State lastState = WheelieEntity.State.Grounded;
    private float peakAngle;
    private Sequence? landing;

    public WheelieEntity entity { get; set; } = null!;

    /// <summary>All but the wheels, around the middle of the rear one.</summary>
    public Transform chassisTransform { get; set; } = null!;

    /// <summary>Degrees by which it leans back with gas and forward with the brake.</summary>
    public float WeightTransfer { get; set; } = 2;

    private WheelieSettings settings => entity.game.settings;

    protected override void OnCreated() => entity.onStateChanged += React;

    protected override void OnFrame()
    {
        peakAngle = MathF.Max(peakAngle, entity.rotationAngle);
        if (landing is { Finished: false } || !entity.canMove || entity.rotationAngle > settings.weightTransferThreshold) return;
        var target = entity.inputState switch
        {
            WheelieEntity.InputState.Accelerating => WeightTransfer,
            WheelieEntity.InputState.Braking => -WeightTransfer,
            _ => 0,
        };
        var step = settings.weightTransferSpeed * Clock.Delta;
        chassisTransform.LocalAngle += Math.Clamp(Rotations.Difference(chassisTransform.LocalAngle, target), -step, step);
    }

    private void React(WheelieEntity.State state)
    {
        if (state == WheelieEntity.State.Grounded && lastState is WheelieEntity.State.Flying or WheelieEntity.State.Wheeling) Land();
        if (state == WheelieEntity.State.Dead) chassisTransform.LocalAngle = 0;
        if (state is WheelieEntity.State.Grounded or WheelieEntity.State.Preparing) peakAngle = 0;
        lastState = state;
    }

    private void Land()
    {
        var force = Math.Clamp(peakAngle / settings.angleIntervalToWheelie.High, 0, 1);
        if (force < settings.suspensionLandingThreshold) return;
        entity.soundManager.OnLanding(force);
        landing?.Stop();
        landing = Run(GiveWay(force));
    }

    private IEnumerator GiveWay(float force)
    {
        var depth = -force * settings.maxSuspensionCompression;
        var bounce = depth * settings.suspensionBounceCompressionMultiplier;
        yield return Tilt(0, depth, float.Lerp(settings.maxSuspensionCompressSpeed, settings.minSuspensionCompressSpeed, force));
        yield return Tilt(depth, 0, settings.suspensionReturnSpeed);
        yield return Tilt(0, bounce, settings.suspensionReturnSpeed);
        yield return Tilt(bounce, 0, settings.suspensionReturnSpeed);
    }

    private IEnumerator Tilt(float from, float to, float speed)
    {
        for (var share = 0f; share < 1; share += speed * Clock.Delta)
        {
            chassisTransform.LocalAngle = float.Lerp(from, to, share);
            yield return null;
        }

        chassisTransform.LocalAngle = to;
    }
}
