using Jitter2.Dynamics;

namespace Engine;

/// <summary>A rigid body in space. Its colliders stand on its object and below it.</summary>
public sealed class Body3D : Component
{
    private Vector3 velocity;
    private Vector3 angularVelocity;
    private Vector3 acceleration;
    private Vector3 force;
    private Vector3? centerOfMass;
    private float mass = 1;
    private bool isKinematic;

    /// <summary>Moved by script only; pushes others. Turning it on stops the body.</summary>
    public bool IsKinematic
    {
        get => isKinematic;
        set
        {
            if (isKinematic == value) return;
            if (value)
            {
                Velocity = Vector3.Zero;
                AngularVelocity = Vector3.Zero;
            }

            isKinematic = value;
            Start();
        }
    }

    public Vector3 Velocity
    {
        get => Moving?.Velocity.ToEngine() ?? velocity;
        set
        {
            velocity = value;
            if (Moving is not { } library) return;
            library.Velocity = value.ToLibrary();
            if (value != Vector3.Zero) WakeUp();
        }
    }

    /// <summary>Radians per second about each axis.</summary>
    public Vector3 AngularVelocity
    {
        get => Moving?.AngularVelocity.ToEngine() ?? angularVelocity;
        set
        {
            angularVelocity = value;
            if (Moving is not { } library) return;
            library.AngularVelocity = value.ToLibrary();
            if (value != Vector3.Zero) WakeUp();
        }
    }

    public float Mass
    {
        get => mass;
        set
        {
            mass = value;
            Resettle();
        }
    }

    public bool UseGravity { get; set; } = true;

    /// <summary>Share of the speed lost a second.</summary>
    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    /// <summary>Slides without rolling or toppling.</summary>
    public bool FreezeRotation { get; set; }

    /// <summary>From the object's position, in its own space. Until it is set, the colliders give it.</summary>
    public Vector3 CenterOfMass
    {
        get
        {
            if (centerOfMass is { } given) return given;
            World3D.ReadScene();
            return Carrier is null ? Vector3.Zero : Carrier.CenterOfMass / Transform.Scale;
        }
        set
        {
            centerOfMass = value;
            Resettle();
        }
    }

    /// <summary>A body slower than this, in units and radians a second, may fall asleep; 0 keeps it awake.</summary>
    public float SleepThreshold { get; set; } = 0.1f;

    public bool Awake => Carrier?.Awake ?? false;

    internal Carrier3D? Carrier { get; private set; }

    internal Vector3? GivenCenterOfMass => centerOfMass;

    private MotionAxes Motion => FreezeRotation ? MotionAxes.Linear : MotionAxes.All;

    /// <summary>The library's body, while it moves by itself; velocities given before are kept for then.</summary>
    private RigidBody? Moving => isKinematic ? null : Carrier?.Library;

    public void AddForce(Vector3 force, ForceKind kind = ForceKind.Force)
    {
        if (isKinematic) return;
        if (kind == ForceKind.Impulse) Velocity += force / mass;
        else this.force += force * Physics2D.ForceShare;
    }

    /// <summary>Acts like a <see cref="ForceKind.Force"/>, whatever the mass.</summary>
    public void Accelerate(Vector3 acceleration)
    {
        if (!isKinematic) this.acceleration += acceleration * Physics2D.ForceShare;
    }

    public void WakeUp() => Carrier?.WakeUp();

    protected internal override void OnEnabled()
    {
        Carrier = World3D.Open(this);
        Start();
        World3D.TakeColliders(this);
    }

    protected internal override void OnDisabled()
    {
        var carrier = Carrier!;
        Carrier = null;
        World3D.Close(carrier);
        velocity = Vector3.Zero;
        angularVelocity = Vector3.Zero;
    }

    /// <summary>Turns the forces that gathered since the last step into speed.</summary>
    internal void ApplyForces(float seconds)
    {
        if (force != Vector3.Zero || acceleration != Vector3.Zero) Velocity += (force / mass + acceleration) * seconds;
        force = Vector3.Zero;
        acceleration = Vector3.Zero;
    }

    internal void BeginPart(float seconds)
    {
        var library = Carrier!.Library;
        library.AffectedByGravity = UseGravity;
        if (library.AllowedMotion != Motion) library.AllowedMotion = Motion;
        library.Damping = (Math.Clamp(Drag * seconds, 0, 1), Math.Clamp(AngularDrag * seconds, 0, 1));
        library.DeactivationThreshold = (SleepThreshold, SleepThreshold);
    }

    private void Start()
    {
        if (Carrier is null) return;
        Carrier.Library.MotionType = isKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        Velocity = velocity;
        AngularVelocity = angularVelocity;
        WakeUp();
    }

    private void Resettle()
    {
        if (Carrier is not null) Carrier.Stale = true;
    }
}
