/*
 * Carries a striker through one shot. A pull is shown by the aim and, on release, turned into a
 * launch speed; from then on each physics step sets the drag until the speed falls to the
 * threshold and OnStoppedMoving is raised. Falling into a pocket sets the speed to 0 and so ends
 * the shot the same way. ConfigurePhysics must come before a launch, and Activate before each new
 * shot, because it undoes Deactivate and Pocketed.
 */
namespace Corvane.Lumira.Carrom;

/// <summary>What a player shoots with: pulled back and let go, it slides off the other way.</summary>
public sealed class CarromStriker : Component
{
    private const float AppearTime = 0.15f;
    private const float FallTime = 0.35f;
    private const float TimeToSpeedUp = 0.1f;
    private const float LeftAfterHit = 0.7f;
    private const float LoudestHit = 30;

    private float _velocityMinValue;
    private float _velocityMaxValue;
    private float _velocityStopThreshold;
    private float _velocityDragOnMovementStart;
    private float _velocityDragOnMovementComplete;
    private Curve _dragCurveOnMinPower = null!;
    private Curve _dragCurveOnMaxPower = null!;
    private Curve _dragCurve = null!;
    /// <summary>
    /// True from 0.1 s after a launch until the stop is reported. The drag and the stop check
    /// depend on it.
    /// </summary>
    private bool _strikerIsMoving;
    private bool _pocketed;
    private Vector3 _strikerInitialPosition;
    private float _strikerInitialScale;

    public event Action? OnStartedMoving;

    public event Action? OnStoppedMoving;

    public PullAim Aim { get; set; } = null!;

    public Body2D _strikerRigidbody { get; set; } = null!;

    public CircleCollider2D _strikerCollider { get; set; } = null!;

    /// <summary>The brim of the hat.</summary>
    public Transform? _strikerRotateIcon { get; set; }

    public AudioClip _strikerHitAudio { get; set; } = null!;

    public AudioClip RailAudio { get; set; } = null!;

    public AudioClip _strikerLaunchAudio { get; set; } = null!;

    public AudioClip _strikerPocketAudio { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Vector2 Position => Transform.Position2D;

    private float Speed => _strikerRigidbody.Velocity.Length();

    public void ConfigurePhysics(StrikerPhysics physics)
    {
        _strikerRigidbody.Mass = physics.Mass;
        _strikerRigidbody.Drag = physics.DragOnMovementStart;
        _strikerRigidbody.Material = _strikerCollider.Material = new Material2D(physics.Friction, physics.Bounciness);
        _velocityMinValue = physics.VelocityMinValue;
        _velocityMaxValue = physics.VelocityMaxValue;
        _velocityStopThreshold = physics.VelocityStopThreshold;
        _velocityDragOnMovementStart = physics.DragOnMovementStart;
        _velocityDragOnMovementComplete = physics.DragOnMovementComplete;
        _dragCurveOnMinPower = physics.DragCurveOnMinInputPower;
        _dragCurveOnMaxPower = physics.DragCurveOnMaxInputPower;
    }

    /// <summary>On: it can be moved through the pucks. Off: it lies between them.</summary>
    public void PositioningMode(bool isActive)
    {
        _strikerCollider.Enabled = true;
        // As a trigger and kinematic the striker passes over pucks without pushing them; otherwise
        // it is solid and physics moves it.
        _strikerCollider.IsTrigger = isActive;
        _strikerRigidbody.Kind = isActive ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    public void Activate()
    {
        // Without this the guard in Pocketed would ignore the striker's next fall.
        _pocketed = false;
        _strikerCollider.Enabled = true;
        _strikerRigidbody.Velocity = Vector2.Zero;
        TarselTween.Scala(Owner, _strikerInitialScale, AppearTime);
    }

    public void Deactivate()
    {
        _strikerCollider.Enabled = false;
        _strikerRigidbody.Velocity = Vector2.Zero;
        if (_strikerRotateIcon is { } icon) icon.LocalAngle = 0;
        // A pocketed striker may still be shrinking. Its own tween is left to finish, since that
        // one also puts the striker back in place.
        if (!TarselTween.IsTweening(Owner)) TarselTween.Scala(Owner, 0, AppearTime);
    }

    /// <summary>Shows what letting go at that point would do.</summary>
    public void DragUpdate(Vector3 dragPosition) => Aim.Show(dragPosition.ToVector2() - Position);

    /// <summary>Shoots, unless the pull was too short.</summary>
    public void DragFinished(Vector3 lastInputPosition)
    {
        // Refreshes the aim with the last point, so strength and direction belong to where the
        // pull was let go.
        DragUpdate(lastInputPosition);
        var strength = Aim.Strength;
        Aim.Hide();
        // Strength is the share between the slowest and fastest launch: from 10 to 50, a half
        // gives 30. At 0 nothing is launched and no event is raised, so the player can pull again.
        if (strength > 0) LaunchStriker(Aim.Direction, float.Lerp(_velocityMinValue, _velocityMaxValue, strength));
    }

    public void LaunchStriker(Vector2 direction, float launchPower)
    {
        var speed = MathF.Min(launchPower, _velocityMaxValue);
        // Unit makes the length of the direction irrelevant. Two coinciding points give no
        // velocity, and the shot then ends through the usual stop check.
        _strikerRigidbody.Velocity = CarromPhysics.Unit(direction) * speed;
        _strikerRigidbody.Drag = _velocityDragOnMovementStart;
        // Pitch runs up to 1.1 and volume up to 1 at top speed; at half of it they are 1.0 and
        // 0.7.
        _strikerLaunchAudio.Play(pitch: 0.9f + 0.2f * speed / _velocityMaxValue, volume: 0.4f + 0.6f * speed / _velocityMaxValue);
        // The curve is chosen once per launch at the middle of the range. Between 10 and 50 a
        // speed of 29 takes the first curve and 30 the second.
        _dragCurve = speed < (_velocityMinValue + _velocityMaxValue) / 2 ? _dragCurveOnMinPower : _dragCurveOnMaxPower;
        OnStartedMoving?.Invoke();
        // For the first 0.1 s the drag keeps its start value and a low speed is not yet taken for
        // the end of the shot.
        TarselTween.DelayedCall(Owner, () => _strikerIsMoving = true, TimeToSpeedUp);
    }

    public void Pocketed(Vector3 pocketPosition)
    {
        if (_pocketed) return;
        _pocketed = true;
        _strikerCollider.Enabled = false;
        // Lets OnPhysicsStep find a speed of 0 and report the stop, so a fall needs no ending of
        // its own.
        _strikerRigidbody.Velocity = Vector2.Zero;
        _strikerPocketAudio.Play();
        Figure.Eyes.Show(Mood.Ouch);
        TarselTween.Muovi(Owner, pocketPosition, FallTime);
        // The striker goes back to where it was created only when its scale has reached 0, so the
        // jump is not seen.
        TarselTween.Scala(Owner, 0, FallTime).SetOnComplete(() => Transform.Position = _strikerInitialPosition);
    }

    protected override void OnCreated()
    {
        _strikerInitialPosition = Transform.Position;
        // Must be read before the scale is set to 0 below, because Activate grows the striker back
        // to this value.
        _strikerInitialScale = Transform.LocalScale.X;
        Transform.LocalScale = Vector3.Zero;
    }

    protected override void OnFrame()
    {
        if (_strikerRotateIcon is { } icon) icon.LocalAngle += Speed / 3;
    }

    protected override void OnPhysicsStep()
    {
        if (!_strikerIsMoving) return;
        // Measured against the top speed, not the launch speed: a shot at half power has lost 0.5
        // from the start and begins in the middle of its curve.
        var lost = CarromPhysics.GetLostShare(Speed, _velocityMaxValue);
        _strikerRigidbody.Drag = CarromPhysics.DragAt(_velocityDragOnMovementStart, _velocityDragOnMovementComplete, _dragCurve, lost);
        if (Speed > _velocityStopThreshold) return;
        // Cleared before the event, so each launch reports one stop. A speed equal to the
        // threshold already counts as stopped.
        _strikerIsMoving = false;
        OnStoppedMoving?.Invoke();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var isPuck = contact.Object.Get<CarromPuck>() is not null;
        (isPuck ? _strikerHitAudio : RailAudio).PlayHit(contact.RelativeVelocity.Length(), LoudestHit);
        // Each puck hit leaves 70 % of the speed: 20 becomes 14, and a second hit makes it 9.8.
        // Rails take nothing here.
        if (isPuck) _strikerRigidbody.Velocity *= LeftAfterHit;
    }
}
