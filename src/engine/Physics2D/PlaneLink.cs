namespace Engine;

/// <summary>
/// Ties an object's transform to a pose in the plane, both ways. What scripts change is taken over; what the solver moves
/// is interpolated, in frames, between its last two steps, so that 50 steps a second look smooth.
/// </summary>
internal sealed class PlaneLink(Transform transform)
{
    private Transform? parent;
    private int version = -1;
    private Vector3 shownPosition;
    private Quaternion shownRotation = Quaternion.Identity;

    // The exact pose in the parent's space, and the way that the last step moved it.
    private Vector2 place;
    private float heading;
    private Quaternion tilt = Quaternion.Identity;
    private Vector2 travel;
    private float turn;
    private float lag;

    public Vector2 Position { get; private set; }

    /// <summary>In degrees; grows beyond a full turn.</summary>
    public float Angle { get; private set; }

    /// <summary>The angle at which the object is shown now.</summary>
    public float ShownAngle
    {
        get
        {
            var (side, parentAngle) = ParentFrame();
            return side * Rotations.AngleAroundZ(transform.LocalRotation) + parentAngle;
        }
    }

    /// <summary>Takes over what scripts or parents changed, each axis on its own. False when nothing did.</summary>
    public bool TakeChanges()
    {
        if (transform.Version == version) return false;
        version = transform.Version;
        if (transform.Parent != parent)
        {
            parent = transform.Parent;
            travel = default;
            turn = 0;
        }

        var (position, rotation) = (transform.LocalPosition, transform.LocalRotation);
        if (position.X != shownPosition.X) travel.X = 0;
        if (position.Y != shownPosition.Y) travel.Y = 0;
        place = position.AsVector2() + travel * lag;
        if (rotation != shownRotation)
        {
            turn = 0;
            heading = Rotations.AngleAroundZ(rotation);
            var isFlat = rotation.X == 0 && rotation.Y == 0;
            tilt = isFlat ? Quaternion.Identity : Quaternion.Normalize(Rotations.AroundZ(-heading) * rotation);
        }

        shownPosition = position;
        shownRotation = rotation;
        var (side, parentAngle) = ParentFrame();
        Position = parent is null ? place : parent.ToWorld(new Vector3(place, position.Z)).AsVector2();
        Angle += Rotations.Difference(Angle, side * heading + parentAngle);
        return true;
    }

    /// <summary>Brings the object to where the solver moved it. Frames glide there when <paramref name="smooth"/> is set.</summary>
    public void Follow(Vector2 position, float angle, bool smooth)
    {
        var (oldPlace, oldHeading) = (place, heading);
        Position = position;
        Angle = angle;
        if (parent is null)
        {
            place = position;
            heading = angle;
        }
        else
        {
            if (!Matrix4x4.Invert(parent.LocalToWorld, out var toParent)) return;
            var (side, parentAngle) = ParentFrame();
            place = Vector3.Transform(new Vector3(position, transform.Position.Z), toParent).AsVector2();
            heading = side * (angle - parentAngle);
        }

        (travel, turn) = smooth ? (place - oldPlace, Rotations.Difference(oldHeading, heading)) : (default, 0);
        Write(0);
    }

    /// <summary>Shows the object this share of the last step behind its exact pose.</summary>
    public void Show(float share)
    {
        if (travel != default || turn != 0) Write(share);

        // Parents are shown first; that they carry the object along is no change.
        version = transform.Version;
    }

    private void Write(float share)
    {
        lag = share;
        var position = place - travel * share;
        transform.LocalPosition = new Vector3(position, transform.LocalPosition.Z);
        transform.LocalRotation = Rotations.AroundZ(heading - turn * share) * tilt;
        shownPosition = transform.LocalPosition;
        shownRotation = transform.LocalRotation;
        version = transform.Version;
    }

    /// <summary>How an angle below the parent reads in the world: turned round by mirroring, then shifted.</summary>
    private (float Side, float Angle) ParentFrame()
    {
        var (side, angle) = (1f, 0f);
        for (var at = parent; at is not null; at = at.Parent)
        {
            if (at.LocalScale.X * at.LocalScale.Y < 0) (side, angle) = (-side, -angle);
            if (!at.LocalRotation.IsIdentity) angle += Rotations.AngleAroundZ(at.LocalRotation);
        }

        return (side, angle);
    }
}
