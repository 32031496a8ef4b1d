using nkast.Aether.Physics2D.Collision;

namespace Engine;

/// <summary>
/// Answers questions to the world: a broad phase gathers the pieces near the way of a moving shape, a narrow phase looks at
/// each exactly. Allocates nothing once its lists have grown.
/// </summary>
internal static class Queries2D
{
    private const float FarAway = 1e4f;

    private static readonly List<int> Nearby = [];
    private static readonly BroadPhaseQueryCallback Gather = static id =>
    {
        Nearby.Add(id);
        return true;
    };

    private static readonly Comparison<Hit2D> NearestFirst = static (a, b) =>
    {
        var order = a.Distance.CompareTo(b.Distance);
        if (order == 0) order = a.Collider.Transform.Position.Z.CompareTo(b.Collider.Transform.Position.Z);
        return order != 0 ? order : a.Collider.Age.CompareTo(b.Collider.Age);
    };

    private static IBroadPhase Tree => World2D.Solver.ContactManager.BroadPhase;

    /// <summary>
    /// Moves a shape and lists what it meets. What it touches at the start has the distance 0, or, without a
    /// direction, the one from the middle of the shape.
    /// </summary>
    public static List<Hit2D> Cast(in Hull2D shape, Vector2 direction, float distance, ulong mask, bool triggers, List<Hit2D> hits)
    {
        World2D.Refresh();
        hits.Clear();
        Collect(shape, direction, distance, mask, triggers, null, hits);
        hits.Sort(NearestFirst);
        return hits;
    }

    /// <summary>Moves a collider's own shape, which its body's other colliders do not stop.</summary>
    public static List<Hit2D> Cast(Collider2D collider, Vector2 direction, float distance, ulong mask, bool triggers, List<Hit2D> hits)
    {
        hits.Clear();
        Span<Vector2> buffer = stackalloc Vector2[Hull2D.MostPoints];
        foreach (var fixture in collider.Fixtures)
        {
            for (var i = 0; i < fixture.Shape.ChildCount; i++)
            {
                Collect(Hull2D.Of(fixture, i, buffer), direction, distance, mask, triggers, collider.Carrier, hits);
            }
        }

        hits.Sort(NearestFirst);
        return hits;
    }

    /// <summary>
    /// Lists what a collider met on the way that its body has just gone, in that order. Others stand where the step
    /// brought them, so the way is taken as they saw it.
    /// </summary>
    public static List<Hit2D> Retrace(Collider2D collider, List<Hit2D> hits)
    {
        hits.Clear();
        var way = collider.Carrier!.Way;
        Span<Vector2> buffer = stackalloc Vector2[Hull2D.MostPoints];
        Span<Vector2> otherBuffer = stackalloc Vector2[Hull2D.MostPoints];
        foreach (var fixture in collider.Fixtures)
        {
            for (var i = 0; i < fixture.Shape.ChildCount; i++)
            {
                var shape = Hull2D.Of(fixture, i, buffer);
                FindNear(Vector2.Min(shape.Min, shape.Min - way), Vector2.Max(shape.Max, shape.Max - way));
                foreach (var id in Nearby)
                {
                    var proxy = Tree.GetProxy(id);
                    var other = (Collider2D)proxy.Fixture.Tag;
                    if (other.Carrier == collider.Carrier || !collider.Meets(other)) continue;
                    var seenWay = way - other.Carrier!.Way;
                    var piece = Hull2D.Of(proxy.Fixture, proxy.ChildIndex, otherBuffer, seenWay);
                    var direction = seenWay == Vector2.Zero ? seenWay : Vector2.Normalize(seenWay);
                    if (Find(shape, piece, direction, seenWay.Length()) is not var (at, point, normal)) continue;
                    Add(new Hit2D(other, point - seenWay, normal, at), hits);
                }
            }
        }

        hits.Sort(NearestFirst);
        return hits;
    }

    private static void Collect(
        in Hull2D shape, Vector2 direction, float distance, ulong mask, bool triggers, SolverBody? except, List<Hit2D> hits)
    {
        direction = direction == Vector2.Zero ? direction : Vector2.Normalize(direction);
        distance = MathF.Min(distance, FarAway);
        var (min, max, way) = (shape.Min, shape.Max, direction * distance);
        FindNear(Vector2.Min(min, min + way), Vector2.Max(max, max + way));
        Span<Vector2> buffer = stackalloc Vector2[Hull2D.MostPoints];
        foreach (var id in Nearby)
        {
            Tree.GetFatAABB(id, out var box);
            if (LiesBeside(box, (min + max) / 2, (max - min) / 2, direction)) continue;
            var proxy = Tree.GetProxy(id);
            var collider = (Collider2D)proxy.Fixture.Tag;
            if (!Layers.Contains(mask, collider.Owner.Layer) || (collider.IsTrigger && !triggers) || collider.Carrier == except) continue;
            var piece = Hull2D.Of(proxy.Fixture, proxy.ChildIndex, buffer);
            if (Find(shape, piece, direction, distance) is var (at, point, normal)) Add(new Hit2D(collider, point, normal, at), hits);
        }
    }

    private static void FindNear(Vector2 min, Vector2 max)
    {
        var box = new AABB(min.ToSolver(), max.ToSolver());
        Nearby.Clear();
        Tree.Query(Gather, ref box);
    }

    /// <summary>Whether a box lies wholly to the left or right of where another, of half the given size, passes.</summary>
    private static bool LiesBeside(in AABB box, Vector2 center, Vector2 half, Vector2 direction)
    {
        var across = new Vector2(-direction.Y, direction.X);
        var (low, high) = (box.LowerBound.ToEngine(), box.UpperBound.ToEngine());
        return MathF.Abs(Vector2.Dot(across, (low + high) / 2 - center)) > Vector2.Dot(Vector2.Abs(across), (high - low) / 2 + half);
    }

    private static (float Distance, Vector2 Point, Vector2 Normal)? Find(in Hull2D shape, in Hull2D piece, Vector2 direction, float distance)
    {
        var isStill = direction == Vector2.Zero;
        if (piece.Distance(shape) == 0) return (isStill ? piece.Distance(shape.Middle) : 0, piece.Closest(shape.Middle), -direction);
        var (point, normal) = (Vector2.Zero, Vector2.Zero);
        return !isStill && shape.Meets(piece, direction, ref distance, ref normal, ref point) ? (distance, point, normal) : null;
    }

    /// <summary>Adds a hit. Of several pieces of a collider only the nearest counts.</summary>
    private static void Add(in Hit2D hit, List<Hit2D> hits)
    {
        for (var i = 0; i < hits.Count; i++)
        {
            if (hits[i].Collider != hit.Collider) continue;
            if (hit.Distance < hits[i].Distance) hits[i] = hit;
            return;
        }

        hits.Add(hit);
    }
}
