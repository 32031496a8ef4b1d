namespace Engine;

/// <summary>A smooth way through points (a Catmull-Rom spline), closed to a ring or open. Positions on it run from 0 to 1.</summary>
public sealed class SplinePath
{
    private const int StepsPerSegment = 32;

    private readonly Vector3[] points;
    private readonly float[] spans;
    private readonly Vector3[] speeds;
    private readonly Vector3[] places;
    private readonly float[] distances;

    public SplinePath(IEnumerable<Vector3> points, bool closed = false)
    {
        this.points = [.. points];
        Closed = closed;
        if (this.points.Length < 2) throw new ArgumentException("A path needs two points.");

        // Spans that grow with the root of the distance keep the path from looping between near points.
        spans = [.. this.points.Select((point, i) => MathF.Sqrt(MathF.Max(Vector3.Distance(point, Neighbour(i, 1)), 1e-6f)))];
        speeds = [.. this.points.Select((_, i) => SpeedAt(i))];
        places = [.. Enumerable.Range(0, SegmentCount * StepsPerSegment + 1).Select(i => Point((float)i / (SegmentCount * StepsPerSegment)))];
        distances = Measure();
    }

    public bool Closed { get; }

    public float Length => distances[^1];

    private int SegmentCount => Closed ? points.Length : points.Length - 1;

    /// <summary>The place at a parameter, which takes the same share for the way between any two points.</summary>
    public Vector3 Point(float parameter)
    {
        var (segment, t) = Locate(parameter);
        var next = (segment + 1) % points.Length;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * points[segment] + (3 * t2 - 2 * t3) * points[next]
            + spans[segment] * ((t3 - 2 * t2 + t) * speeds[segment] + (t3 - t2) * speeds[next]);
    }

    /// <summary>The direction at a parameter, of length 1.</summary>
    public Vector3 Tangent(float parameter)
    {
        var (segment, t) = Locate(parameter);
        var next = (segment + 1) % points.Length;
        var t2 = t * t;
        return Vector3.Normalize((6 * t2 - 6 * t) * (points[segment] - points[next])
            + spans[segment] * ((3 * t2 - 4 * t + 1) * speeds[segment] + (3 * t2 - 2 * t) * speeds[next]));
    }

    /// <summary>The place after a share of the path's length: even steps are equally far apart.</summary>
    public Vector3 PointAlong(float share) => Point(ParameterAt(share));

    public Vector3 TangentAlong(float share) => Tangent(ParameterAt(share));

    /// <summary>The place beside the path after a share of its length: left of it by a distance, or right of it when that is negative.</summary>
    public Vector3 Beside(float share, float distance)
    {
        var tangent = TangentAlong(share);
        return PointAlong(share) + distance * Vector3.Normalize(new Vector3(-tangent.Y, tangent.X, 0));
    }

    /// <summary>The share of the path's length at which it comes nearest to a point.</summary>
    public float NearestTo(Vector3 point)
    {
        var (nearest, least) = (0f, float.PositiveInfinity);
        for (var i = 1; i < places.Length; i++)
        {
            var way = places[i] - places[i - 1];
            var part = Math.Clamp(Vector3.Dot(point - places[i - 1], way) / MathF.Max(way.LengthSquared(), 1e-12f), 0, 1);
            var distance = Vector3.DistanceSquared(point, places[i - 1] + part * way);
            if (distance >= least) continue;
            (nearest, least) = (float.Lerp(distances[i - 1], distances[i], part), distance);
        }

        return nearest / Length;
    }

    /// <summary>The parameter that belongs to a share of the length.</summary>
    public float ParameterAt(float share)
    {
        var distance = Fit(share) * Length;
        var next = Array.BinarySearch(distances, distance);
        if (next < 0) next = ~next;
        next = Math.Clamp(next, 1, distances.Length - 1);
        var part = (distance - distances[next - 1]) / MathF.Max(distances[next] - distances[next - 1], 1e-9f);
        return (next - 1 + part) / (distances.Length - 1);
    }

    private Vector3 SpeedAt(int index)
    {
        var (last, here, next) = (Neighbour(index, -1), points[index], Neighbour(index, 1));
        if (!Closed && index == 0) return (next - here) / spans[0];
        var before = spans[(index + spans.Length - 1) % spans.Length];
        if (!Closed && index == points.Length - 1) return (here - last) / before;
        var after = spans[index];
        return (here - last) / before + (next - here) / after - (next - last) / (before + after);
    }

    private float[] Measure()
    {
        var sums = new float[places.Length];
        for (var i = 1; i < sums.Length; i++) sums[i] = sums[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        return sums;
    }

    private Vector3 Neighbour(int index, int offset)
    {
        var at = index + offset;
        return points[Closed ? (at + points.Length) % points.Length : Math.Clamp(at, 0, points.Length - 1)];
    }

    private (int Segment, float Part) Locate(float parameter)
    {
        var at = Fit(parameter) * SegmentCount;
        var segment = Math.Min((int)at, SegmentCount - 1);
        return (segment, at - segment);
    }

    /// <summary>A ring goes on from its start; an open path ends.</summary>
    private float Fit(float position) => Closed ? position - MathF.Floor(position) : Math.Clamp(position, 0, 1);
}
