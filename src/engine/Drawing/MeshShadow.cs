namespace Engine;

/// <summary>The flat shadow that a body casts on the ground below it.</summary>
internal static class MeshShadow
{
    /// <summary>The outline is drawn through the points that lie farthest in this many directions.</summary>
    private const int Corners = 48;

    /// <summary>How far the light carries it aside, for each unit that the body is above the ground.</summary>
    private const float Slant = 0.2f;

    public static void Draw(TriangleBatch batch, MeshRenderer renderer, in Projection projection, Vector3 light)
    {
        if (renderer.Ground is not { } ground || renderer.Mesh is not { } mesh) return;
        var color = Tones.ToSkia(renderer.ShadowColor);
        Span<Vector2> outline = stackalloc Vector2[Corners];
        Span<float> reach = stackalloc float[Corners];
        reach.Fill(float.NegativeInfinity);
        var toWorld = renderer.Transform.LocalToWorld;
        foreach (var vertex in mesh.Hull)
        {
            var point = Vector3.Transform(vertex, toWorld);
            var place = projection.Project(PlaceOf(point, ground, light));
            for (var i = 0; i < Corners; i++)
            {
                var distance = place.X * Directions[i].X + place.Y * Directions[i].Y;
                if (distance <= reach[i]) continue;
                reach[i] = distance;
                outline[i] = place.AsVector2();
            }
        }

        for (var i = 0; i < Corners; i++)
        {
            var (start, end) = (outline[i], outline[(i + 1) % Corners]);
            if (start == end) continue;
            batch.Add(outline[0], start, end, color);
            var along = Vector2.Normalize(end - start);
            batch.AddSeam(start, end, new Vector2(along.Y, -along.X), color);
        }
    }

    /// <summary>Where the shadow of a point falls.</summary>
    public static Vector3 PlaceOf(Vector3 point, Plane ground, Vector3 light)
    {
        var fall = ground.Normal + Slant * (light - ground.Normal * Vector3.Dot(light, ground.Normal));
        return point - fall * Plane.DotCoordinate(ground, point);
    }

    private static readonly Vector2[] Directions = [.. Enumerable.Range(0, Corners).Select(i => Rotations.Direction(i * 360f / Corners))];
}
