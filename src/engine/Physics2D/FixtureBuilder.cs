using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>
/// Puts a collider's outline, given in its object's space, onto its body. The solver keeps everything but
/// circles a hair's breadth apart; boxes are made that much smaller, so that they are seen to touch.
/// </summary>
internal readonly struct FixtureBuilder(Collider2D collider, Body body, Matrix3x2 toBody, List<Fixture> fixtures)
{
    private const float Skin = nkast.Aether.Physics2D.Settings.PolygonRadius;

    /// <summary>Pieces smaller than this are left out: an object may shrink to nothing.</summary>
    private const float LeastSize = 0.01f;

    private Vector2 Scale => new(new Vector2(toBody.M11, toBody.M12).Length(), new Vector2(toBody.M21, toBody.M22).Length());

    public void Circle(Vector2 center, float radius)
    {
        radius *= MathF.Max(Scale.X, Scale.Y);
        if (radius < LeastSize / 2) return;
        Add(new CircleShape(radius, 1) { Position = Vector2.Transform(center, toBody).ToSolver() });
    }

    public void Box(Vector2 center, Vector2 size, float rounding = 0)
    {
        var scale = Scale;
        var full = size / 2 + new Vector2(rounding);
        var radius = MathF.Max(rounding * MathF.Min(scale.X, scale.Y), Skin);
        if (MathF.Min(full.X * scale.X, full.Y * scale.Y) < LeastSize / 2) return;
        var core = Vector2.Max(full - new Vector2(radius) / scale, new Vector2(LeastSize / 4) / scale);
        var shape = new PolygonShape(Corners(center, core), 1) { Radius = radius };
        shape.MassData = new PolygonShape(Corners(center, full), 1).MassData;
        Add(shape);
    }

    /// <summary>One or more closed outlines. Those inside others are holes.</summary>
    public void Polygon(IEnumerable<Vector2[]> outlines)
    {
        var placed = outlines.Select(Place).Where(static outline => outline.Count > 2).ToList();
        foreach (var piece in ConvexCutter.Cut(placed))
        {
            var corners = ToSolver(piece);
            if (corners.GetArea() > LeastSize * LeastSize) Add(new PolygonShape(corners, 1));
        }
    }

    public void Chain(IEnumerable<Vector2> points)
    {
        var placed = Place(points);
        if (placed.Count > 1) Add(new ChainShape(ToSolver(placed)));
    }

    /// <summary>A chain whose end is its beginning.</summary>
    public void Loop(IEnumerable<Vector2> points)
    {
        var placed = Place(points);
        if (placed.Count > 2 && Vector2.Distance(placed[0], placed[^1]) <= LeastSize) placed.RemoveAt(placed.Count - 1);
        if (placed.Count > 2) Add(new ChainShape(ToSolver(placed), createLoop: true));
    }

    private static Vertices ToSolver(List<Vector2> points) => new(points.Select(Planar.ToSolver));

    private Vertices Corners(Vector2 center, Vector2 half)
    {
        var corners = new Vertices(4);
        foreach (var corner in (ReadOnlySpan<Vector2>)[-half, half with { Y = -half.Y }, half, half with { X = -half.X }])
        {
            corners.Add(Vector2.Transform(center + corner, toBody).ToSolver());
        }

        return corners;
    }

    private List<Vector2> Place(IEnumerable<Vector2> points)
    {
        var placed = new List<Vector2>();
        foreach (var point in points)
        {
            var next = Vector2.Transform(point, toBody);
            if (placed.Count == 0 || Vector2.Distance(placed[^1], next) > LeastSize) placed.Add(next);
        }

        return placed;
    }

    private void Add(Shape shape)
    {
        if (collider.IsTrigger) shape.Density = 0;
        var fixture = new Fixture(shape) { IsSensor = collider.IsTrigger, Tag = collider };
        body.Add(fixture);
        fixtures.Add(fixture);
    }
}
