namespace Engine;

/// <summary>
/// Pose of a scene object, relative to its parent. World space has x to the right, y up and z away from
/// the viewer; angles are in degrees.
/// </summary>
public class Transform
{
    private readonly List<Transform> children = [];
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 localToWorld = Matrix4x4.Identity;
    private bool stale = true;

    /// <summary>Grows whenever any pose in the world changed.</summary>
    internal static int Changes { get; private set; }

    public SceneObject Owner { get; internal set; } = null!;

    public Transform? Parent { get; private set; }

    public IReadOnlyList<Transform> Children => children;

    /// <summary>Grows whenever the world pose changed, by whatever parent.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => Origin + localPosition;
        set => OffsetFromOrigin = value - Origin;
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            MarkStale();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkStale();
        }
    }

    /// <summary>Rotation about x, y and z, each in [0, 360).</summary>
    public Vector3 LocalAngles
    {
        get => Rotations.ToAngles(localRotation);
        set => LocalRotation = Rotations.FromAngles(value);
    }

    /// <summary>Turn in the picture plane, counter-clockwise, relative to the parent.</summary>
    public float LocalAngle
    {
        get => Rotations.AngleAroundZ(localRotation);
        set => LocalRotation = Rotations.AroundZ(value);
    }

    public Matrix4x4 LocalToWorld
    {
        get
        {
            if (!stale) return localToWorld;
            localToWorld = Matrix4x4.CreateScale(localScale)
                * Matrix4x4.CreateFromQuaternion(localRotation)
                * Matrix4x4.CreateTranslation(LocalPosition);
            if (Parent is not null) localToWorld *= Parent.LocalToWorld;
            stale = false;
            return localToWorld;
        }
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>The position in the picture plane; setting it keeps the depth.</summary>
    public Vector2 Position2D
    {
        get => Position.AsVector2();
        set => Position = new Vector3(value, Position.Z);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>Turn in the picture plane, counter-clockwise.</summary>
    public float Angle
    {
        get => Rotations.AngleAroundZ(Rotation);
        set => Rotation = Rotations.AroundZ(value);
    }

    /// <summary>Size relative to the world, exact as long as no parent is both turned and stretched.</summary>
    public Vector3 Scale => Parent is null ? localScale : localScale * Parent.Scale;

    public Vector3 Right
    {
        get => Vector3.Transform(Vector3.UnitX, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitX, value);
    }

    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitY, value);
    }

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Rotations.Look(value, Vector3.UnitY);
    }

    /// <summary>Place among the siblings; 0 comes first and is drawn first in user interfaces.</summary>
    public int SiblingIndex
    {
        get => Parent is null ? Owner.RootOf!.Order.IndexOf(Owner) : Parent.children.IndexOf(this);
        set
        {
            if (Parent is null) Move(Owner.RootOf!.Order, Owner, value);
            else Move(Parent.children, this, value);
            Display.Refresh();
        }
    }

    /// <summary>The point of the parent's space where the object stands unless it is moved.</summary>
    private protected virtual Vector3 Origin => Vector3.Zero;

    private protected Vector3 OffsetFromOrigin
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            MarkStale();
        }
    }

    /// <summary>Moves the object below another one, or makes it a root. Its world pose stays unless told otherwise.</summary>
    public void SetParent(Transform? parent, bool keepWorldPose = true)
    {
        if (parent == Parent) return;
        for (var at = parent; at is not null; at = at.Parent)
        {
            if (at == this) throw new InvalidOperationException($"{Owner.Name} cannot be put below itself.");
        }

        var (position, rotation, scale) = (Position, Rotation, Scale);
        if (Parent is null) Owner.RootOf!.Drop(Owner);
        else Detach();

        if (parent is null) Scenes.Active.Add(Owner);
        else AttachTo(parent);

        if (keepWorldPose)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent is null ? scale : Divide(scale, parent.Scale);
        }

        MarkStale();
        Owner.SetParentsActive(parent?.Owner.ActiveInHierarchy ?? true);
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, LocalToWorld);

    public Vector3 ToLocal(Vector3 worldPoint) =>
        Matrix4x4.Invert(LocalToWorld, out var inverse) ? Vector3.Transform(worldPoint, inverse) : Vector3.Zero;

    /// <summary>Turns about the object's own axes.</summary>
    public void Rotate(Vector3 angles) => LocalRotation = Quaternion.Normalize(localRotation * Rotations.FromAngles(angles));

    internal void AttachTo(Transform parent)
    {
        Parent = parent;
        parent.children.Add(this);
        MarkStale();
    }

    internal void Detach()
    {
        Parent?.children.Remove(this);
        Parent = null;
    }

    private protected void MarkStale()
    {
        Display.Refresh();
        Version++;
        Changes++;
        stale = true;
        foreach (var child in children) child.MarkStale();
    }

    private static void Move<T>(List<T> siblings, T item, int index)
    {
        siblings.Remove(item);
        siblings.Insert(Math.Clamp(index, 0, siblings.Count), item);
    }

    private static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);
}
