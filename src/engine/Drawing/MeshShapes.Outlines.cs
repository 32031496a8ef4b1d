namespace Engine;

public static partial class MeshShapes
{
    /// <summary>Gives a flat outline a thickness, such as a star's; the viewer looks onto it.</summary>
    /// <param name="rounding">Radius of its rims; its corners become round, too.</param>
    public static Mesh Extrude(IReadOnlyList<Vector2> outline, float depth, Color color, float rounding = 0)
    {
        var builder = new MeshBuilder();
        var clockwise = RoundCorners(Area(outline) < 0 ? [.. outline] : outline.Reverse().ToArray(), rounding);
        // Half circles from the back to the front; without rounding they are single points.
        var steps = rounding == 0 ? [] : Enumerable.Range(0, BendSteps + 1).Select(i => rounding * Rotations.Direction(i * 90f / BendSteps)).ToArray();
        var layers = new List<(Vector2[] Outline, float Z)>();
        if (rounding == 0) layers.AddRange([(clockwise, depth / 2), (clockwise, -depth / 2)]);
        foreach (var step in steps.Reverse()) layers.Add((Shrink(clockwise, rounding - step.X), depth / 2 - rounding + step.Y));
        foreach (var step in steps) layers.Add((Shrink(clockwise, rounding - step.X), rounding - depth / 2 - step.Y));

        for (var layer = 1; layer < layers.Count; layer++)
        {
            var (back, front) = (layers[layer - 1], layers[layer]);
            for (var i = 0; i < clockwise.Length; i++)
            {
                var next = (i + 1) % clockwise.Length;
                builder.Add(color, At(front, i), At(back, i), At(back, next), At(front, next));
            }
        }

        foreach (var triangle in ConvexCutter.Triangulate([[.. layers[^1].Outline]]))
        {
            var (a, b, c) = (triangle[0], triangle[1], triangle[2]);
            builder.Add(color, new Vector3(a, -depth / 2), new Vector3(c, -depth / 2), new Vector3(b, -depth / 2));
            builder.Add(color, new Vector3(a, depth / 2), new Vector3(b, depth / 2), new Vector3(c, depth / 2));
        }

        return builder.Build();

        static Vector3 At((Vector2[] Outline, float Z) layer, int corner) => new(layer.Outline[corner], layer.Z);
    }

    private static float Area(IReadOnlyList<Vector2> outline)
    {
        var area = 0f;
        for (var i = 0; i < outline.Count; i++) area += Planar.Cross(outline[i], outline[(i + 1) % outline.Count]);
        return area / 2;
    }

    /// <summary>Bends the outline where it turns by more than a little.</summary>
    private static Vector2[] RoundCorners(Vector2[] outline, float radius)
    {
        if (radius == 0) return outline;
        var rounded = new List<Vector2>();
        for (var i = 0; i < outline.Length; i++)
        {
            var corner = outline[i];
            var (before, after) = (outline[(i + outline.Length - 1) % outline.Length] - corner, outline[(i + 1) % outline.Length] - corner);
            var turn = Vector2.Dot(Vector2.Normalize(before), Vector2.Normalize(after));
            if (turn < -0.9f)
            {
                rounded.Add(corner);
                continue;
            }

            var (start, end) = (corner + before * Share(before), corner + after * Share(after));
            for (var step = 0; step <= BendSteps; step++)
            {
                var t = step / (float)BendSteps;
                rounded.Add(Vector2.Lerp(Vector2.Lerp(start, corner, t), Vector2.Lerp(corner, end, t), t));
            }
        }

        return [.. rounded];

        float Share(Vector2 edge) => MathF.Min(0.45f, 2 * radius / edge.Length());
    }

    /// <summary>Moves every edge of a clockwise outline inwards.</summary>
    private static Vector2[] Shrink(Vector2[] outline, float distance)
    {
        var smaller = new Vector2[outline.Length];
        for (var i = 0; i < outline.Length; i++)
        {
            var arriving = Vector2.Normalize(outline[i] - outline[(i + outline.Length - 1) % outline.Length]);
            var leaving = Vector2.Normalize(outline[(i + 1) % outline.Length] - outline[i]);
            var inward = new Vector2(arriving.Y + leaving.Y, -arriving.X - leaving.X);
            smaller[i] = outline[i] + inward * (distance / MathF.Max(0.5f, 1 + Vector2.Dot(arriving, leaving)));
        }

        return smaller;
    }
}
