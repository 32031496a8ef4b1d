using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A solid that touches others. It belongs to the body on its object or to the nearest one above; without one
/// it stands still, or goes where scripts put it. It grows with its object.
/// </summary>
public abstract class Collider3D : Component
{
    private static readonly Material2D Plain = new();

    private Matrix4x4 placement;
    private bool isTrigger;

    /// <summary>Lets others pass and tells when they come and go.</summary>
    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            if (isTrigger == value) return;
            isTrigger = value;
            Reshape();
        }
    }

    public Material2D? Material { get; set; }

    /// <summary>Centre of the shape, from the object's.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>The body that carries it, if any.</summary>
    public Body3D? Body { get; internal set; }

    /// <summary>Its parts in the physics library, placed in the carrier's space.</summary>
    internal TransformedShape[] Shapes { get; private set; } = [];

    internal Material2D Surface => Material ?? Plain;

    internal Carrier3D? Carrier { get; set; }

    /// <summary>Where a ray meets this collider, whatever its layer.</summary>
    public Hit3D? Raycast(Ray ray, float distance = float.PositiveInfinity)
    {
        World3D.ReadScene();
        if (Carrier is null) return null;
        var direction = Vector3.Normalize(ray.Direction);
        Hit3D? nearest = null;
        foreach (var shape in Shapes)
        {
            if (!shape.RayCast(ray.Origin.ToLibrary(), direction.ToLibrary(), out _, out var at)) continue;
            if (at > distance || at >= nearest?.Distance) continue;
            nearest = new Hit3D(this, ray.Origin + direction * at, at);
        }

        return nearest;
    }

    /// <summary>The solids without dents that it is made of, before the object's scale.</summary>
    private protected abstract IEnumerable<RigidBodyShape> CreateShapes();

    /// <summary>To be called when the shape changed; wakes what lies on it.</summary>
    private protected void Reshape()
    {
        if (!Running) return;
        World3D.Remove(this);
        World3D.Add(this);
    }

    protected internal override void OnEnabled() => World3D.Add(this);

    protected internal override void OnDisabled() => World3D.Remove(this);

    internal void BuildShapes()
    {
        Shapes = [.. CreateShapes().Select(shape => new TransformedShape(shape, JVector.Zero))];
        placement = default;
    }

    /// <summary>Places the shapes in the carrier's space; true when that changed them.</summary>
    internal bool Place(Matrix4x4 worldToCarrier)
    {
        var wanted = Matrix4x4.CreateTranslation(Offset) * Transform.LocalToWorld * worldToCarrier;
        if (IsNear(wanted, placement)) return false;
        placement = wanted;
        return true;
    }

    /// <summary>Hands the placement on to the library, seen from the centre of mass.</summary>
    internal void Settle(Vector3 centerOfMass)
    {
        var matrix = placement;
        // A solid that was shrunk to nothing must keep some volume for the library.
        if (MathF.Abs(matrix.GetDeterminant()) < 1e-9f) matrix = Matrix4x4.CreateScale(1e-3f) with { Translation = placement.Translation };
        foreach (var shape in Shapes)
        {
            shape.Transformation = matrix.ToLibrary();
            shape.Translation = (matrix.Translation - centerOfMass).ToLibrary();
        }
    }

    /// <summary>The world box around it.</summary>
    internal Bounds FindBounds()
    {
        var all = JBoundingBox.SmallBox;
        foreach (var shape in Shapes)
        {
            shape.CalculateBoundingBox(Carrier!.Library.Orientation, Carrier.Library.Position, out var box);
            all = JBoundingBox.CreateMerged(all, box);
        }

        return new Bounds(all.Min.ToEngine(), all.Max.ToEngine());
    }

    /// <summary>Whether two solids overlap; where, and from the other one towards this one.</summary>
    internal bool Meets(Collider3D other, out Vector3 point, out Vector3 normal)
    {
        var (a, b) = (Carrier!.Library, other.Carrier!.Library);
        foreach (var own in Shapes)
        {
            foreach (var its in other.Shapes)
            {
                if (!NarrowPhase.Overlap(own, its, a.Orientation, b.Orientation, a.Position, b.Position)) continue;

                // It finds no point for solids that lie deep in each other.
                NarrowPhase.Collision(own, its, a.Orientation, b.Orientation, a.Position, b.Position,
                    out var ownPoint, out _, out var direction, out _);
                (point, normal) = (ownPoint.ToEngine(), -direction.ToEngine());
                return true;
            }
        }

        (point, normal) = (default, default);
        return false;
    }

    private static bool IsNear(in Matrix4x4 a, in Matrix4x4 b)
    {
        // Coarser than what rounding does to a body far from the origin.
        const float tolerance = 2e-4f;
        var difference = a - b;
        var rows = Vector3.Abs(difference.X.AsVector3()) + Vector3.Abs(difference.Y.AsVector3())
            + Vector3.Abs(difference.Z.AsVector3()) + Vector3.Abs(difference.Translation);
        return rows.X + rows.Y + rows.Z < tolerance;
    }
}
