namespace Engine;

/// <summary>
/// A rigid body in the picture plane. Its colliders stand on its object and below it. In physics steps and
/// contact hooks the object's transform is exact; in frames it glides between the last two steps, at most one
/// step behind <see cref="Position"/>, so that motion looks smooth. Writing the transform moves the body.
/// </summary>
public sealed class Body2D : Component
{
    private SolverBody? solver;
    private Vector2 startVelocity;
    private float startSpin;

    public BodyKind Kind
    {
        get;
        set => SetWeight(ref field, value);
    }

    /// <summary>Speed of the centre of mass. A body that scripts move has the velocity which that gives it.</summary>
    public Vector2 Velocity
    {
        get => solver?.Velocity ?? startVelocity;
        set
        {
            if (solver is null) startVelocity = value;
            else solver.Velocity = value;
        }
    }

    /// <summary>Degrees per second, counter-clockwise.</summary>
    public float AngularVelocity
    {
        get => solver?.Spin ?? startSpin;
        set
        {
            if (solver is null) startSpin = value;
            else solver.Spin = value;
        }
    }

    public float Mass
    {
        get;
        set => SetWeight(ref field, MathF.Max(value, 1e-4f));
    }
    = 1;

    /// <summary>Share of the gravity that pulls it; below 0 it rises.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>Slows it down: by about this share of its speed a second.</summary>
    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    public bool FreezeX
    {
        get;
        set => SetWeight(ref field, value);
    }

    public bool FreezeY
    {
        get;
        set => SetWeight(ref field, value);
    }

    public bool FreezeRotation
    {
        get;
        set => SetWeight(ref field, value);
    }

    /// <summary>Off: the body neither moves nor touches anything, as if it were not there.</summary>
    public bool Simulated
    {
        get;
        set
        {
            field = value;
            if (solver is not null) solver.Solid.Enabled = value;
        }
    }
    = true;

    /// <summary>Layers that this body passes through, besides those of the layer matrix.</summary>
    public ulong ExcludedLayers
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            World2D.Refilter(this);
        }
    }

    /// <summary>The surface of its colliders that have none of their own.</summary>
    public Material2D? Material { get; set; }

    /// <summary>In the object's own space; that of the colliders until it is set.</summary>
    public Vector2 CenterOfMass
    {
        get => ChosenCenterOfMass ?? solver?.CenterOfMass ?? default;
        set
        {
            ChosenCenterOfMass = value;
            solver?.Reweigh();
        }
    }

    /// <summary>Exact at any time. Setting it puts the body there at once.</summary>
    public Vector2 Position
    {
        get => Exact?.Position ?? Transform.Position2D;
        set
        {
            Exact?.Show(0);
            Transform.Position2D = value;
        }
    }

    /// <summary>Exact at any time, in [0, 360). Setting it turns the body at once.</summary>
    public float Angle
    {
        get => Exact?.Angle ?? Transform.Angle;
        set
        {
            Exact?.Show(0);
            Transform.Angle = value;
        }
    }

    public bool Awake => solver is null || solver.Solid.Awake;

    internal Vector2? ChosenCenterOfMass { get; private set; }

    /// <summary>What acts on it during the next step.</summary>
    internal Vector2 Force { get; private set; }

    internal float Torque { get; private set; }

    internal SolverBody? Solver => solver;

    private SolverBody? Exact
    {
        get
        {
            if (solver is not null) World2D.Refresh();
            return solver;
        }
    }

    public void AddForce(Vector2 force, ForceKind kind = ForceKind.Force)
    {
        if (kind == ForceKind.Force) Force += force * Physics2D.ForceShare;
        else if (solver is null) startVelocity += force / Mass;
        else Exact!.Hit(force, 0);
    }

    public void AddForceAt(Vector2 force, Vector2 worldPoint, ForceKind kind = ForceKind.Force)
    {
        if (Exact is not { } body) return;
        AddForce(force, kind);
        AddTorque(Vector2.Cross(worldPoint - body.WorldCenter, force), kind);
    }

    /// <summary>Turns the body counter-clockwise: a torque of 1 speeds up an inertia of 1 by one radian per second in a second.</summary>
    public void AddTorque(float torque, ForceKind kind = ForceKind.Force)
    {
        if (kind == ForceKind.Force) Torque += torque * Physics2D.ForceShare;
        else Exact?.Hit(default, torque);
    }

    /// <summary>Moves there during the next physics step, pushing what stands in the way.</summary>
    public void MovePosition(Vector2 position) => Exact?.MoveTo(position);

    /// <summary>Turns there during the next physics step, the shorter way.</summary>
    public void MoveRotation(float angle) => Exact?.TurnTo(angle);

    public void WakeUp()
    {
        if (solver is not null) solver.Solid.Awake = true;
    }

    internal void ClearForces()
    {
        Force = default;
        Torque = 0;
    }

    protected internal override void OnEnabled()
    {
        solver = World2D.AddBody(Transform, this);
        solver.Velocity = startVelocity;
        solver.Spin = startSpin;
        solver.Solid.Enabled = Simulated;
    }

    protected internal override void OnDisabled()
    {
        World2D.Remove(solver!);
        solver = null;
        ClearForces();
        startVelocity = default;
        startSpin = 0;
    }

    private void SetWeight<T>(ref T field, T value)
    {
        field = value;
        solver?.Reweigh();
        WakeUp();
    }
}
