using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.PolygonManipulation;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>
/// Finds the closed outlines of everything solid in a raster, to the pixel, though it looks only at every few of
/// them. What is solid lies to the left, so outlines run counter-clockwise and holes clockwise.
/// </summary>
internal sealed class OutlineTracer(int width, int height, Func<int, int, bool> isSolid)
{
    /// <summary>Pixels between two looks; smaller things may be missed.</summary>
    private const int Cell = 4;

    private const float Tolerance = 1;

    private static readonly (int X, int Y)[] Corners = [(0, 0), (1, 0), (1, 1), (0, 1)];

    private readonly int columns = (width + Cell - 1) / Cell + 2;
    private readonly int rows = (height + Cell - 1) / Cell + 2;

    /// <summary>The outlines in pixels from the lower left corner.</summary>
    public List<Vector2[]> Trace()
    {
        var solid = new bool[columns, rows];
        for (var x = 1; x < columns - 1; x++)
        {
            for (var y = 1; y < rows - 1; y++) solid[x, y] = IsSolid(PixelOf(x), PixelOf(y));
        }

        var lines = new Dictionary<Vector2, Vector2>();
        for (var x = 0; x < columns - 1; x++)
        {
            for (var y = 0; y < rows - 1; y++) AddLines(solid, x, y, lines);
        }

        var outlines = new List<Vector2[]>();
        while (lines.Count > 0)
        {
            var outline = SimplifyTools.DouglasPeuckerSimplify(TakeLoop(lines), Tolerance);
            if (outline.Count > 2) outlines.Add([.. outline.Select(Planar.ToEngine)]);
        }

        return outlines;
    }

    private static int PixelOf(int node) => (node - 1) * Cell;

    private static Vertices TakeLoop(Dictionary<Vector2, Vector2> lines)
    {
        var loop = new Vertices();
        var at = lines.Keys.First();
        while (lines.Remove(at, out var next))
        {
            loop.Add(at.ToSolver());
            at = next;
        }

        return loop;
    }

    /// <summary>Cuts the solid corners of a cell off from the others.</summary>
    private void AddLines(bool[,] solid, int x, int y, Dictionary<Vector2, Vector2> lines)
    {
        bool IsCorner(int i) => solid[x + Corners[i % 4].X, y + Corners[i % 4].Y];
        for (var i = 4; i < 8; i++)
        {
            if (!IsCorner(i) || IsCorner(i + 1)) continue;
            var first = i;
            while (IsCorner(first - 1)) first--;
            lines[FindBorder(x, y, i, i + 1)] = FindBorder(x, y, first, first - 1);
        }
    }

    /// <summary>The point between a solid corner of a cell and an empty one where the solid ends.</summary>
    private Vector2 FindBorder(int x, int y, int solidCorner, int emptyCorner)
    {
        var (from, to) = (Corners[solidCorner % 4], Corners[emptyCorner % 4]);
        var (startX, startY) = (PixelOf(x + from.X), PixelOf(y + from.Y));
        var (stepX, stepY) = (to.X - from.X, to.Y - from.Y);
        var length = 1;
        while (length < Cell && IsSolid(startX + stepX * length, startY + stepY * length)) length++;
        return new Vector2(startX + 0.5f + stepX * (length - 0.5f), startY + 0.5f + stepY * (length - 0.5f));
    }

    private bool IsSolid(int x, int y) => x >= 0 && y >= 0 && x < width && y < height && isSolid(x, y);
}
