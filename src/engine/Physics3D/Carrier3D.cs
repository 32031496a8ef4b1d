using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A body of the physics library and the object whose pose it shares: that of a <see cref="Body3D"/>, or of a
/// single collider without one.
/// </summary>
internal sealed class Carrier3D
{
    private readonly Transform transform;
    private bool movedByScript;
    private bool wasAwake;

    /// <summary>Half of its narrowest part.</summary>
    private float reach = float.PositiveInfinity;

    // Where the object was before and after the last step, and where it is shown.
    private Pose previous;
    private Pose exact;
    private Pose? shown;

    public Carrier3D(World world, Transform transform, Body3D? body)
    {
        this.transform = transform;
        Body = body;
        Library = world.CreateRigidBody();
        Library.MotionType = body is null ? MotionType.Static : MotionType.Dynamic;
        Library.BeginCollide += static arbiter => Contacts3D.Rub(ref arbiter.Handle.Data);
    }

    public RigidBody Library { get; }

    public Body3D? Body { get; }

    public List<Collider3D> Colliders { get; } = [];

    /// <summary>From the object's position, along its axes, in world units.</summary>
    public Vector3 CenterOfMass { get; private set; }

    /// <summary>It can run into others that stand still.</summary>
    public bool CanMove => Body is not null || movedByScript;

    /// <summary>Only dynamic bodies get contacts from the library.</summary>
    public bool IsDynamic => Library.MotionType == MotionType.Dynamic;

    public bool Awake => Library.IsActive;

    /// <summary>The colliders or the mass changed since the last look at the scene.</summary>
    public bool Stale { get; set; } = true;

    public Vector3 VelocityBeforeStep { get; private set; }

    public void Add(Collider3D collider)
    {
        Colliders.Add(collider);
        Library.AddShapes(collider.Shapes, MassInertiaUpdateMode.Preserve);
        Stale = true;
    }

    public void Remove(Collider3D collider)
    {
        Colliders.Remove(collider);
        Library.RemoveShapes(collider.Shapes, MassInertiaUpdateMode.Preserve);
        Stale = true;
    }

    /// <summary>Follows what scripts moved or stretched since the last step.</summary>
    public void ReadScene()
    {
        var pose = new Pose(transform.Position, transform.Rotation);
        foreach (var collider in Colliders) Stale |= collider.Place(pose.WorldToLocal);
        if (!Stale && pose == shown) return;
        if (Stale) Settle();
        Stale = false;
        if (pose != shown)
        {
            movedByScript = shown is not null;
            previous = exact = pose;
            shown = pose;
        }

        var (center, orientation) = (exact.ToWorld(CenterOfMass).ToLibrary(), exact.Rotation.ToLibrary());
        if (Library.Position != center) Library.Position = center;
        if (Library.Orientation != orientation) Library.Orientation = orientation;
    }

    public void WakeUp() => Library.SetActivationState(true);

    /// <summary>How many substeps keep the body from tunnelling through thin things.</summary>
    public int PartsNeeded(float seconds) =>
        IsDynamic && Awake ? (int)MathF.Ceiling(Library.Velocity.Length() * seconds / reach) : 1;

    public void BeginStep(float seconds)
    {
        previous = exact;
        wasAwake = Awake;
        Body?.ApplyForces(seconds);
    }

    public void BeginPart(float seconds)
    {
        Body?.BeginPart(seconds);
        var bounce = 0f;
        foreach (var collider in Colliders) bounce = MathF.Max(bounce, collider.Surface.Bounce);
        Library.Restitution = bounce;
        VelocityBeforeStep = Library.Velocity.ToEngine();
    }

    /// <summary>Brings the object to where the step moved its body.</summary>
    public void EndStep()
    {
        if (Body is null || !(Awake || wasAwake)) return;
        if (!Awake)
        {
            Library.Data.Velocity = JVector.Zero;
            Library.Data.AngularVelocity = JVector.Zero;
        }

        var rotation = Library.Orientation.ToEngine();
        exact = new Pose(Library.Position.ToEngine() - Vector3.Transform(CenterOfMass, rotation), rotation);
        Put(exact);
    }

    /// <summary>Shows the object this share of the last step behind its exact pose, unless a script has moved it since.</summary>
    public void Show(float share)
    {
        if (Body is null || new Pose(transform.Position, transform.Rotation) != shown) return;
        Put(share == 0 || previous == exact ? exact : new Pose(
            Vector3.Lerp(exact.Position, previous.Position, share), Quaternion.Slerp(exact.Rotation, previous.Rotation, share)));
    }

    private void Put(Pose pose)
    {
        transform.Position = pose.Position;
        transform.Rotation = pose.Rotation;
        shown = new Pose(transform.Position, transform.Rotation);
    }

    /// <summary>Puts the library's body into the centre of mass and spreads the mass over the solid colliders.</summary>
    private void Settle()
    {
        CenterOfMass = Body is null ? Vector3.Zero : Body.GivenCenterOfMass * transform.Scale ?? FindCenterOfMass();
        foreach (var collider in Colliders) collider.Settle(CenterOfMass);
        if (Body is null) return;

        reach = float.PositiveInfinity;
        var (volume, inertia) = (0f, JSymmetricMatrix.Zero);
        foreach (var shape in SolidShapes())
        {
            shape.CalculateMassInertia(out var its, out _, out var itsVolume);
            shape.CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var box);
            var size = box.Max - box.Min;
            reach = MathF.Min(reach, MathF.Min(size.X, MathF.Min(size.Y, size.Z)) / 2);
            inertia += its;
            volume += itsVolume;
        }

        if (volume > 0) Library.SetMassInertia(inertia * (Body.Mass / volume), Body.Mass);
        else Library.SetMassInertia(JSymmetricMatrix.Identity, Body.Mass);
    }

    private Vector3 FindCenterOfMass()
    {
        var (volume, sum) = (0f, JVector.Zero);
        foreach (var collider in Colliders) collider.Settle(Vector3.Zero);
        foreach (var shape in SolidShapes())
        {
            shape.CalculateMassInertia(out _, out var center, out var itsVolume);
            sum += center * itsVolume;
            volume += itsVolume;
        }

        return volume > 0 ? (sum * (1 / volume)).ToEngine() : Vector3.Zero;
    }

    private IEnumerable<TransformedShape> SolidShapes() =>
        Colliders.Where(collider => !collider.IsTrigger).SelectMany(collider => collider.Shapes);

    private readonly record struct Pose(Vector3 Position, Quaternion Rotation)
    {
        public Matrix4x4 WorldToLocal =>
            Matrix4x4.CreateTranslation(-Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));

        public Vector3 ToWorld(Vector3 point) => Position + Vector3.Transform(point, Rotation);
    }
}
