namespace Engine;

/// <summary>Makes the usual bodies, around the origin.</summary>
public static partial class MeshShapes
{
    public static Mesh Sphere(float radius, Color color)
    {
        const int steps = 22;
        var profile = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++) profile[i] = radius * Rotations.Direction(180f * i / steps - 90);
        // Its poles lie on the axis exactly.
        profile[0].X = profile[steps].X = 0;
        return Lathe(profile, color);
    }

    /// <summary>A ball with a pattern.</summary>
    /// <param name="paint">The colour of a field, by its belt from the lower pole and its slice around the axis.</param>
    /// <param name="twist">Degrees by which the slices wind around the ball on their way from pole to pole.</param>
    public static Mesh Ball(float radius, int belts, int slices, Func<int, int, Color> paint, float twist = 0)
    {
        var builder = new MeshBuilder();
        for (var belt = 0; belt < belts; belt++)
        {
            for (var slice = 0; slice < slices; slice++)
            {
                builder.Add(paint(belt, slice), At(belt, slice), At(belt + 1, slice), At(belt + 1, slice + 1), At(belt, slice + 1));
            }
        }

        return builder.Build();

        Vector3 At(int belt, int slice)
        {
            var share = belt / (float)belts;
            var profile = Rotations.Direction(180 * share - 90) * radius;
            var around = Rotations.Direction(slice % slices * 360f / slices + twist * share) * profile.X;
            return new Vector3(around.X, profile.Y, around.Y);
        }
    }

    /// <summary>
    /// Turns a profile about the y axis. Its points are distances from the axis and heights, up along the outside;
    /// hollow bodies go down again along the inside.
    /// </summary>
    public static Mesh Lathe(ReadOnlySpan<Vector2> profile, Color color) => Lathe(profile, [color]);

    /// <param name="colors">One for each stretch between two points; the last one goes on to the end.</param>
    /// <param name="steps">From 2 on, the profile bends through its points; one that is given twice stays a corner.</param>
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
}
