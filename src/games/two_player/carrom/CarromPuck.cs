/*
 * Slows, rests, sinks and returns one puck. Each physics step either slides it, with a drag that
 * depends on its speed, or lets it come to rest; a hit from a faster body replaces that drag until
 * the next Stop. Pocketed takes the puck out of the physics and lets tweens move it, and ResetPuck
 * brings it back, with Land undoing what Pocketed switched off. ConfigurePhysics has to run before
 * the first physics step.
 */
namespace Corvane.Lumira.Carrom;

/// <summary>A bee that slides over the board. Its wings whirl as fast as it goes.</summary>
public sealed class CarromPuck : Component
{
    private const float RestTime = 0.1f;
    private const float LoudestHit = 30;
    private const float DiveTime = 0.35f;
    private const float SinkTime = 1;
    private const float ReturnTime = 0.25f;

    /// <summary>Degrees a second by which a bee spins on its way down.</summary>
    private const float Spin = 600;

    private float _velocityStopThreshold;
    private float _velocityMaxValue;
    private float _velocityDragOnStart;
    private float _velocityDragOnComplete;
    private Curve _velocityDragCurve = null!;
    private float _dragAfterLowVelocityImpact;
    private float _dragAfterHighVelocityImpact;
    private float _initialScale;
    /// <summary>
    /// While true, Slide leaves the drag from the last hit alone. Stop ends it.
    /// </summary>
    private bool _applyingImpactDrag;
    private bool _startedMoving;
    private float _stoppedTimer;
    /// <summary>
    /// Set as soon as a return is ordered, while IsPocketed stays true until the landing.
    /// </summary>
    private bool isReturning;
    private float spun;

    public PuckType Type { get; set; }

    public Body2D _puckRigidbody { get; set; } = null!;

    public CircleCollider2D _puckCollider { get; set; } = null!;

    /// <summary>The wings.</summary>
    public Transform? _puckRotatingIcon { get; set; }

    public AudioClip _puckHitAudio { get; set; } = null!;

    public AudioClip RailAudio { get; set; } = null!;

    public AudioClip _puckPocketAudio { get; set; } = null!;

    /// <summary>What is seen of the puck; it spins on the way into a pocket.</summary>
    public Transform Look { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>The puck lies in a pocket, or is on its way back.</summary>
    public bool IsPocketed { get; private set; }

    public Vector2 Place => Transform.Position2D;

    public float Speed => _puckRigidbody.Velocity.Length();

    /// <summary>
    /// A speed equal to the threshold still counts as moving. The threshold must be above 0, or a
    /// resting puck would count as moving and the controller would wait for it without end.
    /// </summary>
    public bool IsMoving => !IsPocketed && Speed >= _velocityStopThreshold;

    public void ConfigurePhysics(PuckPhysics physics)
    {
        _puckRigidbody.Mass = physics.Mass;
        _puckRigidbody.Drag = physics.DragOnMovementStart;
        _puckRigidbody.Material = _puckCollider.Material = new Material2D(physics.Friction, physics.Bounciness);
        // Until this is set the threshold is 0, so even a still puck would go to Slide, which
        // needs the curve assigned below.
        _velocityStopThreshold = physics.VelocityStopThreshold;
        _velocityMaxValue = physics.VelocityMaxValue;
        _velocityDragOnStart = physics.DragOnMovementStart;
        _velocityDragOnComplete = physics.DragOnMovementComplete;
        _velocityDragCurve = physics.DragOnMovementCurve;
        _dragAfterLowVelocityImpact = physics.DragAfterLowVelocityImpact;
        _dragAfterHighVelocityImpact = physics.DragAfterHighVelocityImpact;
    }

    /// <summary>Dives into a pocket.</summary>
    public void Pocketed(Vector3 pocketPosition)
    {
        // Kinematic, so that the tween below carries the puck and collisions do not push it.
        _puckRigidbody.Kind = BodyKind.Kinematic;
        Stop();
        _puckCollider.Enabled = false;
        _puckPocketAudio.Play(randomPitch: 0.05f);
        IsPocketed = true;
        Figure.Eyes.Show(Mood.Ouch);
        // Shrinking takes 1 s but the way to the pocket 0.35 s, so the puck arrives first and then
        // goes on sinking.
        TarselTween.Scala(Owner, 0, SinkTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        TarselTween.Muovi(Owner, pocketPosition, DiveTime);
    }

    /// <summary>Flies back onto the board.</summary>
    public void ResetPuck(Vector3 resetPosition, float delay)
    {
        isReturning = true;
        TarselTween.DelayedCall(Owner, FlyBack, delay);

        void FlyBack()
        {
            // With a short delay the 1 s shrinking may still be running. It has to end first, or
            // it would go on shrinking the puck after its size is restored.
            TarselTween.Cancella(Owner);
            Transform.LocalScale = new Vector3(_initialScale);
            TarselTween.Muovi(Owner, resetPosition, ReturnTime).SetOnComplete(Land);
        }
    }

    /// <summary>Rests at once.</summary>
    public void Stop()
    {
        _startedMoving = false;
        _stoppedTimer = 0;
        _applyingImpactDrag = false;
        _puckRigidbody.Velocity = Vector2.Zero;
        _puckRigidbody.Drag = _velocityDragOnStart;
    }

    /// <summary>
    /// One number stands for the whole scale, so the puck must be scaled alike on all axes for
    /// FlyBack to restore it properly.
    /// </summary>
    protected override void OnCreated() => _initialScale = Transform.LocalScale.X;

    protected override void OnFrame()
    {
        if (_puckRotatingIcon is { } icon) icon.LocalAngle += Speed;
    }

    protected override void OnLateFrame()
    {
        // Adds 600 degrees a second, such as 12 in a frame of 0.02 s. The angle goes back to 0
        // once a return is ordered, even before its delay is over.
        spun = IsPocketed && !isReturning ? spun + Spin * Clock.Delta : 0;
        Look.Angle = spun;
    }

    protected override void OnPhysicsStep()
    {
        // Rest is reached only after a slide. A pocketed puck takes neither branch, since Stop has
        // cleared _startedMoving.
        if (IsMoving) Slide();
        else if (_startedMoving) Rest();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        (contact.Other.Body is null ? RailAudio : _puckHitAudio).PlayHit(contact.RelativeVelocity.Length(), LoudestHit);
        // Rails have no body and end here. Of two bodies only the slower one goes on, so a pair of
        // pucks does not treat itself as hit twice; at equal speed neither does.
        if (contact.Other.Body is not { } other || other.Velocity.Length() <= Speed) return;

        // How hard it was hit decides how soon it rests.
        var speed = other.Velocity.Length();
        // The hitter's speed as a share of this puck's top speed. With a maximum of 40, a hitter
        // at 10 gives 0.25, and the drag lies a quarter of the way from the low to the high value.
        var force = _velocityMaxValue == 0 ? 0 : Math.Clamp(speed / _velocityMaxValue, 0, 1);
        _puckRigidbody.Drag = float.Lerp(_dragAfterLowVelocityImpact, _dragAfterHighVelocityImpact, force);
        _applyingImpactDrag = true;
        other.Drag = _dragAfterLowVelocityImpact;
    }

    private void Slide()
    {
        _startedMoving = true;
        // Scales the velocity down to the maximum and keeps its direction. It stands before the
        // return below so that the cap also holds after a hit.
        if (Speed > _velocityMaxValue) _puckRigidbody.Velocity *= _velocityMaxValue / Speed;
        if (_applyingImpactDrag) return;
        // At speed 30 of 40 a share of 0.25 is lost, and the curve at 0.25 says how far the drag
        // has moved from its start to its final value.
        var lost = CarromPhysics.GetLostShare(Speed, _velocityMaxValue);
        _puckRigidbody.Drag = CarromPhysics.DragAt(_velocityDragOnStart, _velocityDragOnComplete, _velocityDragCurve, lost);
    }

    private void Rest()
    {
        // Adds up time spent below the threshold; at 0.1 s Stop clears the last creeping speed and
        // any drag left from a hit.
        _stoppedTimer += Clock.PhysicsStep;
        if (_stoppedTimer >= RestTime) Stop();
    }

    private void Land()
    {
        // Reverses Pocketed: dynamic again, at rest, then solid. IsPocketed falls last, and from
        // then on pockets and the shot's end take notice of the puck again.
        _puckRigidbody.Kind = BodyKind.Dynamic;
        Stop();
        _puckCollider.Enabled = true;
        IsPocketed = isReturning = false;
        Figure.Squash();
    }
}
