using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlotCars;

/// <summary>
/// A car in its slot, which gets faster while its pedal is held and slower when it isn't. In a bend it flies off when it was
/// too fast for too long, and comes back to where it left the track.
/// </summary>
public sealed class RaceCar : Component
{
    /// <summary>How far behind the line it waits, in laps. It rolls there by itself while everybody counts down.</summary>
    private const float StartDistance = 0.08f;

    private const float RollingSpeed = 0.05f;

    // Seconds.
    private const float FlightTime = 0.45f;
    private const float BathTime = 0.8f;

    private int trackSplineLap;
    private bool movingToStartLine = true;
    private float blockedUntil;
    private RaceTrackCurve? curve;
    private float timeAboveSpeedLimit;

    public Player Player { get; set; }

    public SlotCarsController Game { get; set; } = null!;

    public RaceTrack Track { get; set; } = null!;

    /// <summary>Its slot, from the middle of the road to the left.</summary>
    public float OffsetOnTrack { get; set; }

    /// <summary>Laps a second.</summary>
    public float MaxSpeed { get; set; }

    /// <summary>What it gains in a second with the pedal held.</summary>
    public float AccelerationForce { get; set; }

    /// <summary>What it gains without; negative.</summary>
    public float DecelerationForce { get; set; }

    /// <summary>Seconds between two presses that count.</summary>
    public float BlockTapTimer { get; set; }

    public CarLook Look { get; set; } = null!;

    public Tureen Tureen { get; set; } = null!;

    public float CurrentSpeed { get; private set; }

    /// <summary>Its pedal is held.</summary>
    public bool IsAccelerating { get; private set; }

    /// <summary>Laps that it has completed.</summary>
    public int CurrentLap { get; set; }

    /// <summary>Laps since the start line.</summary>
    public float TrackProgress => Share + trackSplineLap - Track.StartPoint;

    /// <summary>On its way to the soup, or in it.</summary>
    public bool TriggeredAccident { get; private set; }

    /// <summary>From that speed on it throws sparks and whines.</summary>
    public float SpeedValueToActivateSparks { get; set; }

    /// <summary>Where on the track it is.</summary>
    public float Share { get; private set; }

    /// <summary>Beside it, in the middle of the road.</summary>
    public Vector2 PlaceOnRoad => Transform.Parent!.ToWorld(Track.TrackSpline.PointAlong(Share)).ToVector2();

    public void PressAcceleration()
    {
        if (IsAccelerating || !Game.canTap || Clock.PlayNow < blockedUntil) return;
        blockedUntil = Clock.PlayNow + BlockTapTimer;
        IsAccelerating = true;
    }

    public void ReleaseAcceleration() => IsAccelerating = false;

    protected override void OnCreated()
    {
        Share = Track.StartPoint - StartDistance;
        UpdateCarPosition();
    }

    protected override void OnFrame()
    {
        if (TriggeredAccident) return;
        if (movingToStartLine) RollToStartLine();
        else Drive();
        if (CurrentSpeed == 0) return;
        if (Share >= 1) (Share, trackSplineLap) = (0, trackSplineLap + 1);
        Share += Clock.Delta * CurrentSpeed;
        UpdateCarPosition();
        FeelCurve();
    }

    private void RollToStartLine()
    {
        movingToStartLine = Share < Track.StartPoint;
        CurrentSpeed = movingToStartLine ? RollingSpeed : 0;
    }

    private void Drive() =>
        CurrentSpeed = Math.Clamp(CurrentSpeed + Clock.Delta * (IsAccelerating ? AccelerationForce : DecelerationForce), 0, MaxSpeed);

    private void UpdateCarPosition()
    {
        Transform.LocalPosition = Track.TrackSpline.Beside(Share, OffsetOnTrack);
        Transform.LocalAngle = Rotations.Of(Track.TrackSpline.TangentAlong(Share).ToVector2()) - 90;
    }

    private void FeelCurve()
    {
        var here = Track.CurveAt(Share);
        if (here != curve) timeAboveSpeedLimit = 0;
        curve = here;
        Look.Drift = curve is null ? 0 : curve.DriftRotation * MathF.Min(1, CurrentSpeed / curve.MaxSpeedAllowed);
        if (!Game.canTap || curve is null || CurrentSpeed <= curve.MaxSpeedAllowed) return;
        timeAboveSpeedLimit += Clock.Delta;
        if (timeAboveSpeedLimit >= curve.TimeAboveSpeedLimitAllowed) Run(FlyOff());
    }

    private IEnumerator FlyOff()
    {
        TriggeredAccident = true;
        CurrentSpeed = timeAboveSpeedLimit = 0;
        Look.FlyTo(Tureen.PlaceFor(Player.Side), FlightTime);
        yield return Wait.PlaySeconds(FlightTime);
        Tureen.Splash(Player.Side);
        Look.WearNoodle();
        yield return Wait.PlaySeconds(BathTime);
        Tureen.Settle(Player.Side);
        Look.Return();
        TriggeredAccident = false;
    }
}
