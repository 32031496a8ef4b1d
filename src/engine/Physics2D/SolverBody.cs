using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// A body of the solver and the scene object it stands for: that of a <see cref="Body2D"/>, or of a collider
/// without one. What only scripts move is for the solver a body of infinite weight, so that it pushes others,
/// is pushed by none and still notices everything it meets.
/// </summary>
internal sealed class SolverBody
{
    /// <summary>A thing that scripts move this far between two steps pushes its way; farther, it is just put there.</summary>
    private const float LongestPush = 2.5f;

    /// <summary>Whoever goes farther in a step is a "bullet" for the solver, and is also stopped by things that move.</summary>
    private const float LongestUnwatchedWay = 0.15f;

    private readonly PlaneLink link;
    private AxisRail? rail;
    private bool needsWeighing = true;

    // The pose after the last step, and the one that scripts want it to have after the next.
    private Vector2 restPosition;
    private float restAngle;
    private Vector2? goal;
    private float? goalAngle;
    private bool isMovedInFrames;

    // During a step: what it has to reach, and the velocity that it has apart from that.
    private bool isMoved;
    private bool isTurned;
    private Vector2 endPosition;
    private float endAngle;
    private Vector2 ownVelocity;
    private float ownSpin;
    private bool leadsObject;
    private Vector2 stepStart;

    // The velocity that scripts gave it in the last step by moving it.
    private Vector2 pushVelocity;
    private float pushSpin;

    public SolverBody(Transform transform, Body2D? owner)
    {
        Owner = owner;
        Transform = transform;
        link = new PlaneLink(transform);
        link.TakeChanges();
        Solid = new Body { BodyType = Owner is null or { Kind: BodyKind.Static } ? BodyType.Static : BodyType.Dynamic };
        World2D.Solver.Add(Solid);
        Solid.Put(link.Position, Planar.ToRadians(link.Angle));
        restPosition = link.Position;
        restAngle = Solid.Rotation;
    }

    public Transform Transform { get; }

    /// <summary>None for a collider without a body.</summary>
    public Body2D? Owner { get; }

    public Body Solid { get; }

    public float ShownAngle => link.ShownAngle;

    /// <summary>Number of objects above its own.</summary>
    public int Depth { get; private set; }

    public Vector2 Position => Solid.Position.ToEngine();

    /// <summary>In degrees, in [0, 360).</summary>
    public float Angle => Rotations.Wrap(Planar.ToDegrees(Solid.Rotation));

    public Vector2 WorldCenter
    {
        get
        {
            Weigh();
            return Solid.WorldCenter.ToEngine();
        }
    }

    public Vector2 CenterOfMass
    {
        get
        {
            World2D.Refresh();
            Weigh();
            return Solid.LocalCenter.ToEngine() / Transform.Scale.AsVector2();
        }
    }

    /// <summary>Its own velocity and the one that scripts gave it by moving it.</summary>
    public Vector2 Velocity
    {
        get => Solid.LinearVelocity.ToEngine() + pushVelocity;
        set
        {
            Weigh();
            Solid.LinearVelocity = value.ToSolver();
            pushVelocity = default;
        }
    }

    /// <summary>In degrees per second.</summary>
    public float Spin
    {
        get => Planar.ToDegrees(Solid.AngularVelocity + pushSpin);
        set
        {
            Weigh();
            Solid.AngularVelocity = Planar.ToRadians(value);
            pushSpin = 0;
        }
    }

    /// <summary>Moved by scripts or its own velocity, but by nothing that it meets.</summary>
    public bool IsDriven => Owner is null || Owner.Kind != BodyKind.Dynamic || IsFrozen;

    /// <summary>How far this step has brought it.</summary>
    public Vector2 Way => Solid.Position.ToEngine() - stepStart;

    /// <summary>The solver, which looks where things are only once a step, may miss what it passes.</summary>
    public bool IsFast => Way.LengthSquared() > LongestUnwatchedWay * LongestUnwatchedWay;

    private bool IsFrozen => Owner is { FreezeX: true, FreezeY: true, FreezeRotation: true };

    private bool HasOwnVelocity => Owner is not null && Owner.Kind != BodyKind.Static && !IsFrozen;

    public void MoveTo(Vector2 position)
    {
        goal = position;
        isMovedInFrames |= !Clock.InPhysicsStep;
    }

    public void TurnTo(float angle)
    {
        goalAngle = Solid.Rotation + Planar.ToRadians(Rotations.Difference(Angle, angle));
        isMovedInFrames |= !Clock.InPhysicsStep;
    }

    /// <summary>Changes the velocities at once, as the weight allows.</summary>
    public void Hit(Vector2 impulse, float turn)
    {
        Weigh();
        Solid.ApplyLinearImpulse(impulse.ToSolver());
        Solid.ApplyAngularImpulse(turn);
    }

    /// <summary>Takes over a pose that scripts or parents gave to the object.</summary>
    public void TakeChanges()
    {
        if (!link.TakeChanges()) return;
        var angle = Planar.ToRadians(link.Angle);
        if (Vector2.DistanceSquared(link.Position, Solid.Position.ToEngine()) < 1e-9f && MathF.Abs(angle - Solid.Rotation) < 1e-5f) return;
        if (Solid.BodyType == BodyType.Static) BecomeMovable();
        Solid.SetTransform(link.Position.ToSolver(), angle);
        Solid.Awake = true;
        isMovedInFrames |= !Clock.InPhysicsStep;
        rail?.Shift();
    }

    /// <summary>To be called when colliders or settings changed its weight.</summary>
    public void Reweigh() => needsWeighing = true;

    /// <summary>Gives the solver the weight that colliders and settings make.</summary>
    public void Weigh()
    {
        if (!needsWeighing) return;
        if (Solid.BodyType == BodyType.Static && Owner is { Kind: not BodyKind.Static }) BecomeMovable();
        needsWeighing = false;
        if (Solid.BodyType == BodyType.Static) return;

        var (velocity, spin) = (Solid.LinearVelocity, Solid.AngularVelocity);
        rail?.Remove();
        rail = null;
        if (IsDriven) BodyWeight.MakeInfinite(Solid);
        else BodyWeight.Make(Solid, Owner!);
        if (!IsDriven && Owner!.FreezeX != Owner.FreezeY) rail = new AxisRail(Solid, Owner.FreezeX ? Vector2.UnitY : Vector2.UnitX);
        Solid.LinearVelocity = velocity;
        Solid.AngularVelocity = spin;
    }

    /// <summary>Sets the velocities that bring it where scripts want it. Returns how far it may go.</summary>
    public float BeginStep(float seconds)
    {
        Weigh();
        leadsObject = false;
        stepStart = Solid.Position.ToEngine();
        if (!Solid.Enabled) return 0;
        (ownVelocity, ownSpin) = HasOwnVelocity ? (Solid.LinearVelocity.ToEngine(), Solid.AngularVelocity) : (default, 0);
        pushVelocity = default;
        pushSpin = 0;
        leadsObject = !IsDriven || goal is not null || goalAngle is not null || ownVelocity != default || ownSpin != 0;
        endAngle = goalAngle ?? Solid.Rotation + ownSpin * seconds;
        endPosition = goal ?? Solid.Position.ToEngine() + ownVelocity * seconds;
        if (IsDriven) Drive(seconds);
        else Steer(seconds);
        return Solid.LinearVelocity.Length() * seconds;
    }

    /// <summary>Hands over what acts on it, in the solver's time, which runs slower by <paramref name="slowdown"/>.</summary>
    public void Push(float slowdown)
    {
        if (!Solid.Enabled) return;
        if (!IsDriven) ApplyForces(Owner!, slowdown);
        Rescale(slowdown);
    }

    public void Rescale(float factor)
    {
        if (factor == 1 || !Solid.Awake) return;
        Solid.LinearVelocity *= factor;
        Solid.AngularVelocity *= factor;
    }

    /// <summary>Puts it where scripts want it, however fast it pushed on its way.</summary>
    public void Arrive()
    {
        if (IsDriven && isMoved) Solid.Put(endPosition, endAngle);
    }

    public void EndStep()
    {
        if (isMoved) Solid.LinearVelocity = ownVelocity.ToSolver();
        if (isTurned) Solid.AngularVelocity = ownSpin;
        rail?.Correct();
        Owner?.ClearForces();
        restPosition = Solid.Position.ToEngine();
        restAngle = Solid.Rotation;
        goal = null;
        goalAngle = null;
        isMoved = false;
        isTurned = false;
        isMovedInFrames = false;

        Depth = 0;
        for (var at = Transform.Parent; at is not null; at = at.Parent) Depth++;
    }

    /// <summary>Brings the object to where the step brought the body.</summary>
    public void Publish(bool smooth)
    {
        if (leadsObject) link.Follow(restPosition, Planar.ToDegrees(restAngle), smooth);
    }

    /// <summary>Shows the object this share of the last step behind its exact pose.</summary>
    public void Show(float share) => link.Show(share);

    /// <summary>Whether two bodies change their places to each other in this step.</summary>
    public static bool MoveApart(SolverBody a, SolverBody b)
    {
        var before = Rotations.Turn(b.restPosition - a.restPosition, -Planar.ToDegrees(a.restAngle));
        var after = Rotations.Turn(b.endPosition - a.endPosition, -Planar.ToDegrees(a.endAngle));
        var turn = b.endAngle - b.restAngle - a.endAngle + a.restAngle;
        return Vector2.DistanceSquared(before, after) > 1e-6f || MathF.Abs(turn) > 1e-3f;
    }

    private void BecomeMovable()
    {
        Solid.BodyType = BodyType.Dynamic;
        needsWeighing = true;
    }

    private void Drive(float seconds)
    {
        var (start, startAngle) = (Solid.Position.ToEngine(), Solid.Rotation);
        if (Vector2.Distance(start, restPosition) < LongestPush) (start, startAngle) = (restPosition, restAngle);
        var time = World2D.TimeOfMoves(isMovedInFrames);
        // The solver must see all of a long way, even if that makes the speed jump.
        if (Vector2.Distance(start, endPosition) * (1 - seconds / time) > LongestUnwatchedWay) time = seconds;
        var (freeVelocity, freeSpin) = (goal is null ? ownVelocity : default, goalAngle is null ? ownSpin : 0);
        var velocity = freeVelocity + (endPosition - freeVelocity * seconds - start) / time;
        var spin = freeSpin + (endAngle - freeSpin * seconds - startAngle) / time;
        Solid.LinearVelocity = velocity.ToSolver();
        Solid.AngularVelocity = spin;
        Solid.IsBullet = true;
        if (velocity == default && spin == 0) return;
        isMoved = isTurned = true;
        pushVelocity = velocity - ownVelocity;
        pushSpin = spin - ownSpin;
        Solid.Put(start, startAngle);
        stepStart = start;
    }

    private void Steer(float seconds)
    {
        isMoved = goal is not null;
        isTurned = goalAngle is not null;
        if (isTurned) Solid.AngularVelocity = (endAngle - Solid.Rotation) / seconds;
        if (isMoved)
        {
            var center = endPosition + Rotations.Turn(Solid.LocalCenter.ToEngine(), Planar.ToDegrees(endAngle));
            Solid.LinearVelocity = ((center - Solid.WorldCenter.ToEngine()) / seconds).ToSolver();
        }

        if (Owner!.FreezeX || Owner.FreezeY)
        {
            var free = new Vector2(Owner.FreezeX ? 0 : 1, Owner.FreezeY ? 0 : 1);
            Solid.LinearVelocity = (Solid.LinearVelocity.ToEngine() * free).ToSolver();
        }

        Solid.IsBullet = Solid.LinearVelocity.Length() * seconds > LongestUnwatchedWay;
    }

    private void ApplyForces(Body2D body, float slowdown)
    {
        var force = isMoved ? default : body.Force;
        var torque = isTurned ? 0 : body.Torque;
        if (force != default || torque != 0) Solid.Awake = true;
        if (!Solid.Awake) return;
        if (!isMoved) force += Physics2D.Gravity * (body.GravityScale * body.Mass);
        Solid.ApplyForce((force * (slowdown * slowdown)).ToSolver(), Solid.WorldCenter);
        Solid.ApplyTorque(torque * slowdown * slowdown);
        Solid.LinearDamping = isMoved ? 0 : body.Drag * slowdown;
        Solid.AngularDamping = isTurned ? 0 : body.AngularDrag * slowdown;
    }
}
