/// <summary>A ball with spots that lie evenly all around it.</summary>
public static class SpottedBallMesh
{
    private const float Golden = 1.618034f;

    /// <param name="hasManySpots">42 small ones, as the dimples of a golf ball, instead of 12.</param>
    public static Mesh Create(float radius, Color ground, Color spots, bool hasManySpots = false)
    {
        var builder = new MeshBuilder();
        foreach (var (a, b, c) in hasManySpots ? Icosahedron().SelectMany(Quarter) : Icosahedron())
        {
            // Each face has a part of a spot at its corners and a hexagon between them.
            Vector3[] rim = [Third(a, b), Third(b, a), Third(b, c), Third(c, b), Third(c, a), Third(a, c)];
            Add(a, rim[0], rim[5], spots);
            Add(b, rim[2], rim[1], spots);
            Add(c, rim[4], rim[3], spots);
            for (var i = 0; i < rim.Length; i++) Add((a + b + c) / 3, rim[i], rim[(i + 1) % rim.Length], ground);
        }

        return builder.Build();

        void Add(Vector3 a, Vector3 b, Vector3 c, Color color)
        {
            if (hasManySpots) AddRound((a, b, c), color);
            else foreach (var part in Quarter((a, b, c))) AddRound(part, color);
        }

        void AddRound((Vector3 A, Vector3 B, Vector3 C) part, Color color) =>
            builder.Add(color, Vector3.Normalize(part.A) * radius, Vector3.Normalize(part.B) * radius, Vector3.Normalize(part.C) * radius);
    }

    private static Vector3 Third(Vector3 from, Vector3 to) => Vector3.Lerp(from, to, 1 / 3f);

    private static IEnumerable<(Vector3 A, Vector3 B, Vector3 C)> Quarter((Vector3 A, Vector3 B, Vector3 C) face)
    {
        var (a, b, c) = face;
        var (ab, bc, ca) = ((a + b) / 2, (b + c) / 2, (c + a) / 2);
        return [(a, ab, ca), (ab, b, bc), (ca, bc, c), (ab, bc, ca)];
    }

    /// <summary>The faces of an icosahedron, clockwise as seen from outside.</summary>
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
