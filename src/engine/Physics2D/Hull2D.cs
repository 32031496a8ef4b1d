using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// A convex piece of a collider in the world: a point, a line or a counter-clockwise polygon, and how far its
/// surface lies outside that. Every question to the physics world comes down to these.
/// </summary>
internal readonly ref struct Hull2D(ReadOnlySpan<Vector2> points, float radius)
{
    public const int MostPoints = 8;

    public readonly ReadOnlySpan<Vector2> Points = points;
    public readonly float Radius = radius;

    /// <summary>A piece of a fixture; chains have one for each line. It may be looked at as if it stood elsewhere.</summary>
    public static Hull2D Of(Fixture fixture, int piece, Span<Vector2> buffer, Vector2 offset = default)
    {
        var pose = fixture.Body.GetTransform();
        pose.p += offset.ToSolver();
        switch (fixture.Shape)
        {
            case CircleShape circle:
                buffer[0] = circle.Position.ToEngine();
                return Place(buffer[..1], circle.Radius, pose);
            case ChainShape chain:
                buffer[0] = chain.Vertices[piece].ToEngine();
                buffer[1] = chain.Vertices[piece + 1].ToEngine();
                return Place(buffer[..2], chain.Radius, pose);
            default:
                var polygon = (PolygonShape)fixture.Shape;
                var corners = MemoryMarshal.Cast<nkast.Aether.Physics2D.Common.Vector2, Vector2>(CollectionsMarshal.AsSpan(polygon.Vertices));
                corners.CopyTo(buffer);
                return Place(buffer[..corners.Length], polygon.Radius, pose);
        }
    }

    public Vector2 Middle
    {
        get
        {
            var sum = Vector2.Zero;
            foreach (var point in Points) sum += point;
            return sum / Points.Length;
        }
    }

    public Vector2 Min
    {
        get
        {
            var min = Points[0];
            foreach (var point in Points) min = Vector2.Min(min, point);
            return min - new Vector2(Radius);
        }
    }

    public Vector2 Max
    {
        get
        {
            var max = Points[0];
            foreach (var point in Points) max = Vector2.Max(max, point);
            return max + new Vector2(Radius);
        }
    }

    /// <summary>The nearest point of the piece: the given one itself when it lies inside.</summary>
    public Vector2 Closest(Vector2 point)
    {
        var core = ClosestOfCore(point);
        var distance = Vector2.Distance(core, point);
        return distance <= Radius ? point : core + (point - core) * (Radius / distance);
    }

    /// <summary>How far a point is away; 0 inside.</summary>
    public float Distance(Vector2 point) => MathF.Max(Vector2.Distance(ClosestOfCore(point), point) - Radius, 0);

    public float Distance(in Hull2D other)
    {
        if (other.Points.Length == 1) return MathF.Max(Distance(other.Points[0]) - other.Radius, 0);
        if (Crosses(other)) return 0;
        var nearest = float.PositiveInfinity;
        foreach (var point in other.Points) nearest = MathF.Min(nearest, Vector2.Distance(ClosestOfCore(point), point));
        foreach (var point in Points) nearest = MathF.Min(nearest, Vector2.Distance(other.ClosestOfCore(point), point));
        return MathF.Max(nearest - Radius - other.Radius, 0);
    }

    /// <summary>Where a circle that starts outside and moves along a unit direction meets the piece.</summary>
    public bool MeetsCircle(Vector2 center, float circleRadius, Vector2 direction, ref float distance, ref Vector2 normal)
    {
        var reach = Radius + circleRadius;
        var isHit = false;
        for (var i = 0; i < Points.Length; i++)
        {
            var start = Points[i];
            isHit |= MeetsCorner(center - start, reach, direction, ref distance, ref normal);
            if (Points.Length == 1) break;

            var side = Points[(i + 1) % Points.Length] - start;
            var length = side.Length();
            if (length == 0) continue;
            side /= length;
            var outward = new Vector2(side.Y, -side.X);
            var approach = -Vector2.Dot(direction, outward);
            if (approach <= 1e-6f) continue;
            var way = (Vector2.Dot(center - start, outward) - reach) / approach;
            var along = Vector2.Dot(center + direction * way - start, side);
            if (way < 0 || way >= distance || along < 0 || along > length) continue;
            (distance, normal, isHit) = (way, outward, true);
        }

        return isHit;
    }

    /// <summary>Where this piece, moving along a unit direction, meets another that it does not touch yet.</summary>
    public bool Meets(in Hull2D other, Vector2 direction, ref float distance, ref Vector2 normal, ref Vector2 point)
    {
        var isHit = false;
        foreach (var corner in Points)
        {
            if (!other.MeetsCircle(corner, Radius, direction, ref distance, ref normal)) continue;
            point = corner + direction * distance - normal * Radius;
            isHit = true;
        }

        foreach (var corner in other.Points)
        {
            var ownNormal = Vector2.Zero;
            if (!MeetsCircle(corner, other.Radius, -direction, ref distance, ref ownNormal)) continue;
            normal = -ownNormal;
            point = corner + normal * other.Radius;
            isHit = true;
        }

        return isHit;
    }

    private static Hull2D Place(Span<Vector2> points, float radius, nkast.Aether.Physics2D.Common.Transform pose)
    {
        var (position, cos, sin) = (pose.p.ToEngine(), pose.q.R, pose.q.i);
        foreach (ref var point in points)
        {
            point = position + new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
        }

        return new Hull2D(points, radius);
    }

    private static bool MeetsCorner(Vector2 offset, float reach, Vector2 direction, ref float distance, ref Vector2 normal)
    {
        if (reach <= 0) return false;
        var half = Vector2.Dot(offset, direction);
        var root = half * half - offset.LengthSquared() + reach * reach;
        if (root < 0 || half >= 0) return false;
        var way = -half - MathF.Sqrt(root);
        if (way < 0 || way >= distance) return false;
        (distance, normal) = (way, (offset + direction * way) / reach);
        return true;
    }

    private Vector2 ClosestOfCore(Vector2 point)
    {
        var closest = Points[0];
        var isInside = Points.Length > 2;
        for (var i = 0; i < Points.Length; i++)
        {
            var (start, end) = (Points[i], Points[(i + 1) % Points.Length]);
            var side = end - start;
            isInside &= Vector2.Cross(side, point - start) >= 0;
            var share = side == default ? 0 : Math.Clamp(Vector2.Dot(point - start, side) / side.LengthSquared(), 0, 1);
            var candidate = start + side * share;
            if (Vector2.DistanceSquared(candidate, point) < Vector2.DistanceSquared(closest, point)) closest = candidate;
        }

        return isInside ? point : closest;
    }

    /// <summary>Whether lines of both cross, or one lies inside the other.</summary>
    private bool Crosses(in Hull2D other)
    {
        if (ClosestOfCore(other.Points[0]) == other.Points[0] || other.ClosestOfCore(Points[0]) == Points[0]) return true;
        for (var i = 0; i < Points.Length; i++)
        {
            var (a, b) = (Points[i], Points[(i + 1) % Points.Length]);
            for (var j = 0; j < other.Points.Length; j++)
            {
                var (c, d) = (other.Points[j], other.Points[(j + 1) % other.Points.Length]);
                var isSplit = Vector2.Cross(b - a, c - a) * Vector2.Cross(b - a, d - a) < 0;
                if (isSplit && Vector2.Cross(d - c, a - c) * Vector2.Cross(d - c, b - c) < 0) return true;
            }
        }

        return false;
    }
}
