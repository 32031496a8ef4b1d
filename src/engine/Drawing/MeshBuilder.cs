namespace Engine;

/// <summary>Puts a <see cref="Mesh"/> together from polygons.</summary>
public sealed class MeshBuilder
{
    private readonly List<Vector3> vertices = [];
    private readonly List<int> triangles = [];
    private readonly List<Color> colors = [];

    /// <summary>Adds a polygon without dents, clockwise as seen from outside.</summary>
    public void Add(Color color, params ReadOnlySpan<Vector3> outline)
    {
        var start = vertices.Count;
        vertices.AddRange(outline);
        for (var i = 2; i < outline.Length; i++)
        {
            if (IsFlat(outline[0], outline[i - 1], outline[i])) continue;
            triangles.AddRange([start, start + i - 1, start + i]);
            colors.Add(color);
        }
    }

    public Mesh Build() => new(vertices, triangles, colors);

    private static bool IsFlat(Vector3 a, Vector3 b, Vector3 c) => a == b || b == c || a == c;
}
