namespace Engine;

/// <summary>Triangles with a colour each, for small flat-lit bodies.</summary>
public sealed class Mesh(IReadOnlyList<Vector3> vertices, IReadOnlyList<int> triangles, IReadOnlyList<Color> triangleColors)
{
    public IReadOnlyList<Vector3> Vertices { get; } = vertices;

    /// <summary>Three vertices a triangle, clockwise as seen from outside.</summary>
    public IReadOnlyList<int> Triangles { get; } = triangles;

    public IReadOnlyList<Color> TriangleColors { get; } = triangleColors;
}
