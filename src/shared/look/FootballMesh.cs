/// <summary>A football: twelve dark pentagons on a light sphere.</summary>
public static class FootballMesh
{
    private const float Golden = 1.618034f;

    public static Mesh Create(float radius)
    {
        var (vertices, colors) = (new List<Vector3>(), new List<Color>());
        foreach (var (a, b, c) in Icosahedron())
        {
            // Each face has a dark tip at its corners and a hexagon between them.
            Vector3[] rim = [Third(a, b), Third(b, a), Third(b, c), Third(c, b), Third(c, a), Third(a, c)];
            Add(a, rim[0], rim[5], Palette.Plum.Base);
            Add(b, rim[2], rim[1], Palette.Plum.Base);
            Add(c, rim[4], rim[3], Palette.Plum.Base);
            for (var i = 0; i < rim.Length; i++) Add((a + b + c) / 3, rim[i], rim[(i + 1) % rim.Length], Palette.Shell.Base);
        }

        return new Mesh(vertices, [.. Enumerable.Range(0, vertices.Count)], colors);

        void Add(Vector3 a, Vector3 b, Vector3 c, Color color)
        {
            var (ab, bc, ca) = ((a + b) / 2, (b + c) / 2, (c + a) / 2);
            foreach (var corner in new[] { a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca }) vertices.Add(Vector3.Normalize(corner) * radius);
            colors.AddRange([color, color, color, color]);
        }
    }

    private static Vector3 Third(Vector3 from, Vector3 to) => Vector3.Lerp(from, to, 1 / 3f);

    /// <summary>Its faces, clockwise as seen from outside.</summary>
    private static IEnumerable<(Vector3 A, Vector3 B, Vector3 C)> Icosahedron()
    {
        var corners = new List<Vector3>();
        foreach (var (x, y) in new[] { (1, Golden), (1, -Golden), (-1, Golden), (-1, -Golden) })
        {
            corners.AddRange([new(0, x, y), new(x, y, 0), new(y, 0, x)]);
        }

        return from a in corners
            from b in corners
            from c in corners
            where corners.IndexOf(a) < corners.IndexOf(b) && corners.IndexOf(a) < corners.IndexOf(c)
            where AreNeighbours(a, b) && AreNeighbours(b, c) && AreNeighbours(c, a)
            where Vector3.Dot(Vector3.Cross(b - a, c - a), a) > 0
            select (a, b, c);
    }

    private static bool AreNeighbours(Vector3 a, Vector3 b) => MathF.Abs(Vector3.Distance(a, b) - 2) < 0.01f;
}
