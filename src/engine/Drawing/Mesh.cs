namespace Engine;

/// <summary>
/// Triangles with a colour each, for small bodies in space. It is drawn like everything else in the collection: flat
/// tones, one light from the upper left. Edges that bend less than <see cref="SharpAngle"/> look round.
/// </summary>
public sealed class Mesh
{
    private const float SharpAngle = 50;

    public Mesh(IReadOnlyList<Vector3> vertices, IReadOnlyList<int> triangles, IReadOnlyList<Color> triangleColors)
    {
        Points = [.. vertices];
        Corners = [.. triangles];
        TriangleColors = triangleColors;
        Palette = [.. triangleColors.Distinct()];
        Paints = [.. triangleColors.Select(color => Array.IndexOf(Palette, color))];
        Normals = new Vector3[triangles.Count];
        Neighbours = new int[triangles.Count];
        Continues = new bool[triangles.Count];

        var welded = Weld();
        var faces = FindFaces();
        BendNormals(welded, faces);
        FindNeighbours(welded, faces);
    }

    public IReadOnlyList<Vector3> Vertices => Points;

    /// <summary>Three vertices a triangle, clockwise as seen from outside.</summary>
    public IReadOnlyList<int> Triangles => Corners;

    public IReadOnlyList<Color> TriangleColors { get; }

    internal Vector3[] Points { get; }

    internal int[] Corners { get; }

    internal Color[] Palette { get; }

    /// <summary>Each triangle's place in the palette.</summary>
    internal int[] Paints { get; }

    /// <summary>The few points that give the outline of the whole. Only what is drawn needs them.</summary>
    internal Vector3[] Hull => field ??= FindHull();

    /// <summary>Where the surface faces at each triangle's corners.</summary>
    internal Vector3[] Normals { get; }

    /// <summary>The triangle on the other side of the edge that starts at each corner, or -1.</summary>
    internal int[] Neighbours { get; }

    /// <summary>Whether the surface goes on over that edge: neither bends sharply nor changes its colour.</summary>
    internal bool[] Continues { get; }

    /// <summary>One mesh out of several.</summary>
    public static Mesh Join(params ReadOnlySpan<Mesh> parts)
    {
        var (vertices, triangles, colors) = (new List<Vector3>(), new List<int>(), new List<Color>());
        foreach (var part in parts)
        {
            var start = vertices.Count;
            vertices.AddRange(part.Vertices);
            triangles.AddRange(part.Triangles.Select(vertex => start + vertex));
            colors.AddRange(part.TriangleColors);
        }

        return new Mesh(vertices, triangles, colors);
    }

    /// <summary>A copy that is moved, turned or stretched.</summary>
    public Mesh Moved(Matrix4x4 matrix) =>
        new([.. Vertices.Select(vertex => Vector3.Transform(vertex, matrix))], Triangles, TriangleColors);

    public Mesh Moved(float x, float y, float z) => Moved(Matrix4x4.CreateTranslation(x, y, z));

    /// <summary>Takes the farthest point in each of many directions, spread evenly in a spiral.</summary>
    private Vector3[] FindHull()
    {
        const int directions = 300;
        var hull = new HashSet<Vector3>();
        for (var i = 0; i < directions; i++)
        {
            var height = 1 - (i + 0.5f) * 2 / directions;
            var around = Rotations.Direction(i * 137.508f) * MathF.Sqrt(1 - height * height);
            var direction = new Vector3(around.X, height, around.Y);
            hull.Add(FindFarthest(direction));
        }

        return [.. hull];
    }

    private Vector3 FindFarthest(Vector3 direction)
    {
        var (farthest, reach) = (Vector3.Zero, float.NegativeInfinity);
        foreach (var point in Points)
        {
            var distance = Vector3.Dot(point, direction);
            if (distance > reach) (farthest, reach) = (point, distance);
        }

        return farthest;
    }

    /// <summary>Gives vertices at the same place the same number.</summary>
    private int[] Weld()
    {
        var numbers = new Dictionary<Vector3, int>();
        var fineness = 1e4f / MathF.Max(1e-6f, Points.Max(vertex => vertex.Length()));
        var welded = new int[Corners.Length];
        for (var i = 0; i < welded.Length; i++)
        {
            var vertex = Points[Corners[i]] * fineness;
            var place = new Vector3(MathF.Round(vertex.X), MathF.Round(vertex.Y), MathF.Round(vertex.Z));
            if (!numbers.TryGetValue(place, out welded[i])) numbers[place] = welded[i] = numbers.Count;
        }

        return welded;
    }

    /// <summary>Each triangle's outward normal, as long as twice its area.</summary>
    private Vector3[] FindFaces()
    {
        var faces = new Vector3[Paints.Length];
        for (var i = 0; i < faces.Length; i++)
        {
            var (a, b, c) = (Points[Corners[3 * i]], Points[Corners[3 * i + 1]], Points[Corners[3 * i + 2]]);
            faces[i] = Vector3.Cross(b - a, c - a);
        }

        return faces;
    }

    private void BendNormals(int[] welded, Vector3[] faces)
    {
        var around = Enumerable.Range(0, welded.Length).ToLookup(corner => welded[corner], corner => corner / 3);
        for (var corner = 0; corner < welded.Length; corner++)
        {
            var own = faces[corner / 3];
            var sum = Vector3.Zero;
            foreach (var face in around[welded[corner]])
            {
                if (AreBlunt(own, faces[face])) sum += faces[face];
            }

            Normals[corner] = Vector3.Normalize(sum == Vector3.Zero ? own : sum);
        }
    }

    private void FindNeighbours(int[] welded, Vector3[] faces)
    {
        var edges = new Dictionary<(int, int), int>();
        for (var corner = 0; corner < welded.Length; corner++) edges[(welded[corner], welded[Next(corner)])] = corner / 3;
        for (var corner = 0; corner < welded.Length; corner++)
        {
            var (face, other) = (corner / 3, edges.GetValueOrDefault((welded[Next(corner)], welded[corner]), -1));
            Neighbours[corner] = other;
            Continues[corner] = other >= 0 && Paints[face] == Paints[other] && AreBlunt(faces[face], faces[other]);
        }
    }

    private static int Next(int corner) => corner % 3 == 2 ? corner - 2 : corner + 1;

    private static bool AreBlunt(Vector3 a, Vector3 b) =>
        Vector3.Dot(a, b) > MathF.Cos(float.DegreesToRadians(SharpAngle)) * a.Length() * b.Length();
}
