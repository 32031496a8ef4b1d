using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// A shape that touches others. It belongs to the nearest body above it; without one it stands still, or goes
/// where scripts put it, which others notice, too, when they meet it. Its size follows the object's scale.
/// </summary>
public abstract class Collider2D : Component
{
    private static readonly Material2D DefaultMaterial = new();
    private static int created;

    private readonly List<Fixture> fixtures = [];
    private HashSet<Collider2D>? ignored;
    private SolverBody? carrier;
    private bool needsShape;
    private int version;
    private int layer;
    private Matrix3x2 shapedFor;

    // Where it was on its body after the last step, if scripts have moved it there since.
    private Matrix3x2? swungFrom;
    private bool isSwungInFrames;

    /// <summary>Grows with every collider made, for orders that must not depend on chance.</summary>
    internal int Age { get; } = created++;

    /// <summary>Off: solid. On: notices what overlaps it and lets it through.</summary>
    public bool IsTrigger
    {
        get;
        set
        {
            if (field != value) Contacts2D.Cut(this);
            SetShape(ref field, value);
        }
    }

    /// <summary>The collider's own material; without one, the body's counts.</summary>
    public Material2D? Material { get; set; }

    /// <summary>Centre of the shape, from the object's.</summary>
    public Vector2 Offset
    {
        get;
        set => SetShape(ref field, value);
    }

    /// <summary>The body that carries it, if any.</summary>
    public Body2D? Body
    {
        get
        {
            if (Running) World2D.Refresh();
            return field;
        }
        private set;
    }

    /// <summary>The world rectangle around it; empty while it is switched off.</summary>
    public Rect Bounds
    {
        get
        {
            var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
            Span<Vector2> buffer = stackalloc Vector2[Hull2D.MostPoints];
            foreach (var fixture in Fixtures)
            {
                for (var i = 0; i < fixture.Shape.ChildCount; i++)
                {
                    var hull = Hull2D.Of(fixture, i, buffer);
                    (min, max) = (Vector2.Min(min, hull.Min), Vector2.Max(max, hull.Max));
                }
            }

            return min.X <= max.X ? Rect.Between(min, max) : Rect.Around(Transform.Position2D, Vector2.Zero);
        }
    }

    internal SolverBody? Carrier => carrier;

    /// <summary>Its pieces in the solver, where the object is now.</summary>
    internal List<Fixture> Fixtures
    {
        get
        {
            World2D.Refresh();
            return fixtures;
        }
    }

    /// <summary>Scripts turn or move it on its body.</summary>
    internal bool IsSwinging => swungFrom is not null;

    internal Material2D Surface => Material ?? carrier?.Owner?.Material ?? DefaultMaterial;

    /// <summary>Whether it lies on the collider or inside it.</summary>
    public bool Contains(Vector2 worldPoint) => Fixtures.Count > 0 && ClosestPoint(worldPoint) == worldPoint;

    /// <summary>The point of the collider that is nearest to another; that one itself when it lies inside.</summary>
    public Vector2 ClosestPoint(Vector2 worldPoint)
    {
        var closest = Transform.Position2D;
        var distance = float.PositiveInfinity;
        Span<Vector2> buffer = stackalloc Vector2[Hull2D.MostPoints];
        foreach (var fixture in Fixtures)
        {
            for (var i = 0; i < fixture.Shape.ChildCount; i++)
            {
                var candidate = Hull2D.Of(fixture, i, buffer).Closest(worldPoint);
                if (Vector2.Distance(candidate, worldPoint) >= distance) continue;
                (closest, distance) = (candidate, Vector2.Distance(candidate, worldPoint));
            }
        }

        return closest;
    }

    /// <summary>The speed that a point of it has beside that of its body.</summary>
    internal Vector2 SwingAt(Vector2 worldPoint)
    {
        if (swungFrom is not { } before || !Matrix3x2.Invert(shapedFor, out var toOwn)) return default;
        var place = carrier!.Solid.GetLocalPoint(worldPoint.ToSolver()).ToEngine();
        var way = place - Vector2.Transform(place, toOwn * before);
        return carrier.Solid.GetWorldVector(way.ToSolver()).ToEngine() / World2D.TimeOfMoves(isSwungInFrames);
    }

    internal void EndStep() => swungFrom = null;

    /// <summary>Whether layers, bodies and ignored pairs let the two touch.</summary>
    internal bool Meets(Collider2D other) =>
        !Physics2D.AreLayersIgnored(Owner.Layer, other.Owner.Layer)
        && !Excludes(other) && !other.Excludes(this)
        && ignored?.Contains(other) != true;

    internal void Ignore(Collider2D other, bool ignore)
    {
        if (ignore) (ignored ??= []).Add(other);
        else ignored?.Remove(other);
        Reshape();
    }

    /// <summary>Lets the solver see the collider anew, and find again whom it may touch.</summary>
    internal void Reshape()
    {
        needsShape = true;
        World2D.MarkChanged();
    }

    /// <summary>Brings the solver in line with the object's parents, pose and layer.</summary>
    internal void Refresh(bool bodiesChanged)
    {
        var isMoved = Transform.Version != version;
        if (carrier is null || bodiesChanged || isMoved) Attach();
        if (needsShape || isMoved || Owner.Layer != layer) Shape();
        version = Transform.Version;
        layer = Owner.Layer;
    }

    internal void Detach()
    {
        if (carrier is null) return;
        RemoveFixtures();
        var former = carrier;
        carrier = null;
        if (former.Owner is null) World2D.Remove(former);
    }

    protected internal sealed override void OnEnabled() => World2D.Add(this);

    protected internal sealed override void OnDisabled() => World2D.Remove(this);

    private protected abstract void Build(in FixtureBuilder builder);

    private protected void SetShape<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Reshape();
    }

    private bool Excludes(Collider2D other) =>
        carrier?.Owner is { } body && Layers.Contains(body.ExcludedLayers, other.Owner.Layer);

    private void Attach()
    {
        var body = FindBody();
        if (carrier is not null && carrier.Owner == body) return;
        Detach();
        Body = body;
        carrier = body?.Solver ?? World2D.AddBody(Transform, null);
        needsShape = true;
    }

    private Body2D? FindBody()
    {
        for (var at = Transform; at is not null; at = at.Parent)
        {
            if (at.Owner.Get<Body2D>() is { Running: true } body) return body;
        }

        return null;
    }

    private void Shape()
    {
        var toBody = FindPlaceOnBody();
        if (!needsShape && Owner.Layer == layer && IsAlike(toBody, shapedFor)) return;
        if (carrier!.Owner is not null && fixtures.Count > 0 && !needsShape)
        {
            swungFrom ??= shapedFor;
            isSwungInFrames = !Clock.InPhysicsStep;
        }

        RemoveFixtures();
        Build(new FixtureBuilder(this, carrier.Solid, toBody, fixtures));
        carrier.Reweigh();
        needsShape = false;
        shapedFor = toBody;
        World2D.Wake(Bounds);
    }

    private Matrix3x2 FindPlaceOnBody()
    {
        var matrix = Transform.LocalToWorld;
        var toWorld = new Matrix3x2(matrix.M11, matrix.M12, matrix.M21, matrix.M22, matrix.M41, matrix.M42);
        return toWorld
            * Matrix3x2.CreateTranslation(-carrier!.Transform.Position2D)
            * Matrix3x2.CreateRotation(-Planar.ToRadians(carrier.ShownAngle));
    }

    private void RemoveFixtures()
    {
        foreach (var fixture in fixtures) carrier!.Solid.Remove(fixture);
        fixtures.Clear();
    }

    private static bool IsAlike(in Matrix3x2 a, in Matrix3x2 b)
    {
        const float tolerance = 5e-4f;
        return MathF.Abs(a.M11 - b.M11) < tolerance && MathF.Abs(a.M12 - b.M12) < tolerance
            && MathF.Abs(a.M21 - b.M21) < tolerance && MathF.Abs(a.M22 - b.M22) < tolerance
            && MathF.Abs(a.M31 - b.M31) < tolerance && MathF.Abs(a.M32 - b.M32) < tolerance;
    }
}
