namespace Engine;

/// <summary>Makes the usual bodies, around the origin.</summary>
public static partial class MeshShapes
{
    public static Mesh Sphere(float radius, Color color) => Lathe(Arc(Vector2.Zero, radius, -90, 90, 22), color);

    /// <summary>Stands along the y axis.</summary>
    /// <param name="rounding">Radius of its rims.</param>
    public static Mesh Cylinder(float radius, float height, Color color, float rounding = 0)
    {
        var (x, y) = (radius - rounding, height / 2 - rounding);
        return Lathe(
            [new(0, -height / 2), .. Arc(new(x, -y), rounding, -90, 0, 4), .. Arc(new(x, y), rounding, 0, 90, 4), new(0, height / 2)],
            color);
    }

    public static Mesh Cone(float radius, float height, Color color) =>
        Lathe([new(0, -height / 2), new(radius, -height / 2), new(0, height / 2)], color);

    /// <summary>Lies around the y axis.</summary>
    /// <param name="radius">To the middle of the tube.</param>
    public static Mesh Ring(float radius, float thickness, Color color) =>
        Lathe(Arc(new(radius, 0), thickness / 2, -180, 180, 14), color);

    /// <summary>
    /// Turns a profile about the y axis. Its points are distances from the axis and heights, up along the outside;
    /// hollow bodies go down again along the inside.
    /// </summary>
    /// <param name="steps">From 2 on, the profile bends through its points; one that is given twice stays a corner.</param>
    public static Mesh Lathe(ReadOnlySpan<Vector2> profile, Color color, int steps = 1) => Lathe(profile, [color], steps);

    /// <param name="colors">One for each stretch between two points; the last one goes on to the end.</param>
    /// <param name="slices">How many sides it has around the axis; without it as many as a large body needs.</param>
    public static Mesh Lathe(ReadOnlySpan<Vector2> profile, ReadOnlySpan<Color> colors, int steps = 1, int? slices = null)
    {
        var builder = new MeshBuilder();
        var sides = slices ?? CountSlices(profile);
        for (var i = 1; i < profile.Length; i++)
        {
            var (from, to) = (profile[i - 1], profile[i]);
            if (from == to) continue;
            var (leaving, arriving) = ((to - profile[Math.Max(i - 2, 0)]) / 2, (profile[Math.Min(i + 1, profile.Length - 1)] - from) / 2);
            for (var step = 0; step < steps; step++)
            {
                var lower = Bend(from, leaving, to, arriving, step / (float)steps);
                var upper = Bend(from, leaving, to, arriving, (step + 1) / (float)steps);
                AddBelt(builder, lower, upper, colors[Math.Min(i, colors.Length) - 1], sides);
            }
        }

        return builder.Build();
    }

    /// <summary>The wider a body is, the more of its roundness is seen.</summary>
    private static int CountSlices(ReadOnlySpan<Vector2> profile)
    {
        var (radius, lowest, highest) = (0f, float.PositiveInfinity, float.NegativeInfinity);
        foreach (var point in profile)
        {
            radius = MathF.Max(radius, point.X);
            lowest = MathF.Min(lowest, point.Y);
            highest = MathF.Max(highest, point.Y);
        }

        return 20 + (int)(24 * MathF.Min(1, 2 * radius / MathF.Max(highest - lowest, 1e-6f)));
    }

    private static void AddBelt(MeshBuilder builder, Vector2 lower, Vector2 upper, Color color, int slices)
    {
        for (var slice = 0; slice < slices; slice++)
        {
            builder.Add(color, Turn(lower, slice, slices), Turn(upper, slice, slices), Turn(upper, slice + 1, slices), Turn(lower, slice + 1, slices));
        }
    }

    private static Vector3 Turn(Vector2 point, int slice, int slices)
    {
        var direction = Rotations.Direction(slice % slices * 360f / slices);
        return new Vector3(point.X * direction.X, point.Y, point.X * direction.Y);
    }

    private static Vector2 Bend(Vector2 from, Vector2 leaving, Vector2 to, Vector2 arriving, float t)
    {
        if (t is 0 or 1) return t == 0 ? from : to;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * from + (t3 - 2 * t2 + t) * leaving + (3 * t2 - 2 * t3) * to + (t3 - t2) * arriving;
    }

    private static Vector2[] Arc(Vector2 center, float radius, float from, float to, int steps)
    {
        if (radius == 0) return [center];
        var points = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++) points[i] = center + radius * Rotations.Direction(from + (to - from) * i / steps);
        // The ends of a half circle lie on the axis exactly.
        for (var i = 0; i <= steps; i++) points[i].X = MathF.Abs(points[i].X) < radius * 1e-5f ? 0 : points[i].X;
        return points;
    }
}
