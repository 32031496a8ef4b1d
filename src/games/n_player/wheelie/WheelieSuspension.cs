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

    /// <summary>Above that angle nobody's weight is felt.</summary>
    public float weightTransferThreshold { get; set; } = 18;

    /// <summary>Degrees a second.</summary>
    public float weightTransferSpeed { get; set; } = 12;

    /// <summary>Degrees, after a fall from the very top.</summary>
    public float maxSuspensionCompression { get; set; } = 5;

    /// <summary>A weaker landing, as a share of the strongest, is none.</summary>
    public float suspensionLandingThreshold { get; set; } = 0.05f;

    /// <summary>For a weak landing and for the strongest one.</summary>
    public Vector2 CompressTime { get; set; } = new(0.05f, 0.09f);

    public float ReturnTime { get; set; } = 0.14f;

    /// <summary>It sinks once more, by that share.</summary>
    public float Bounce { get; set; } = 0.35f;

    protected override void OnCreated() => entity.onStateChanged += React;

    protected override void OnFrame()
    {
        peakAngle = MathF.Max(peakAngle, entity.rotationAngle);
        if (landing is { Finished: false } || !entity.canMove || entity.rotationAngle > weightTransferThreshold) return;
        var target = entity.inputState switch
        {
            WheelieEntity.InputState.Accelerating => WeightTransfer,
            WheelieEntity.InputState.Braking => -WeightTransfer,
            _ => 0,
        };
        var step = weightTransferSpeed * Clock.Delta;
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
        var force = Math.Clamp(peakAngle / entity.game.settings.angleIntervalToWheelie.High, 0, 1);
        if (force < suspensionLandingThreshold) return;
        entity.soundManager.OnLanding(force);
        landing?.Stop();
        landing = Run(GiveWay(force));
    }

    private IEnumerator GiveWay(float force)
    {
        var depth = -force * maxSuspensionCompression;
        yield return Tilt(0, depth, TarselFramework.Lerpa(CompressTime, force));
        yield return Tilt(depth, 0, ReturnTime);
        yield return Tilt(0, Bounce * depth, ReturnTime);
        yield return Tilt(Bounce * depth, 0, ReturnTime);
    }

    private IEnumerator Tilt(float from, float to, float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.Delta)
        {
            chassisTransform.LocalAngle = float.Lerp(from, to, time / seconds);
            yield return null;
        }

        chassisTransform.LocalAngle = to;
    }
}
