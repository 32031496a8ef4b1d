using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Finds the closed outlines of everything solid in a raster, to the pixel, though it looks only at every few of
/// them, and where something changed later only at those. What is solid lies to the left, so outlines run
/// counter-clockwise and holes clockwise.
/// </summary>
/// <remarks>
/// Its long loops are compiled in full at once: otherwise that would happen while the first changes are traced, and those
/// frames would be late. That is also why it simplifies outlines itself, though the solver's library could.
/// </remarks>
internal sealed class OutlineTracer
{
    /// <summary>Pixels between two looks; smaller things may be missed.</summary>
    private const int Cell = 4;

    private const float Tolerance = 1;

    private static readonly (int X, int Y)[] Corners = [(0, 0), (1, 0), (1, 1), (0, 1)];

    private readonly int width;
    private readonly int height;
    private readonly Func<int, int, bool> isSolid;
    private readonly bool[,] solid;

    /// <summary>Each cell's pieces of outlines, one after the other, for cells that have any.</summary>
    private readonly Dictionary<(int X, int Y), List<(Vector2 From, Vector2 To)>> lines = [];

    public OutlineTracer(int width, int height, Func<int, int, bool> isSolid)
    {
        this.width = width;
        this.height = height;
        this.isSolid = isSolid;
        solid = new bool[(width + Cell - 1) / Cell + 2, (height + Cell - 1) / Cell + 2];
        Look(0, 0, width - 1, height - 1);
    }

    /// <summary>Takes over what changed from one pixel to another, both included.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Look(int left, int bottom, int right, int top)
    {
        var (fromX, toX) = (NodeOf(left, width), NodeOf(right, width));
        var (fromY, toY) = (NodeOf(bottom, height), NodeOf(top, height));
        for (var x = fromX; x <= toX; x++)
        {
            for (var y = fromY; y <= toY; y++) solid[x, y] = IsSolid(PixelOf(x), PixelOf(y));
        }

        for (var x = fromX - 1; x <= toX; x++)
        {
            for (var y = fromY - 1; y <= toY; y++) FindLines(x, y);
        }
    }

    /// <summary>The outlines in pixels from the lower left corner.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public List<Vector2[]> Trace()
    {
        var next = new Dictionary<Vector2, Vector2>();
        foreach (var cell in lines.Values)
        {
            foreach (var (from, to) in cell) next[from] = to;
        }

        var outlines = new List<Vector2[]>();
        foreach (var start in next.Keys.ToList())
        {
            if (!next.ContainsKey(start)) continue;
            var outline = Simplify(TakeLoop(next, start));
            if (outline.Length > 2) outlines.Add(outline);
        }

        return outlines;
    }

    private static int PixelOf(int node) => (node - 1) * Cell;

    /// <summary>The last one that does not lie beyond a pixel, or beyond the raster's end.</summary>
    private static int NodeOf(int pixel, int end) => Math.Clamp(pixel, 0, end - 1) / Cell + 1;

    /// <summary>Begins at its leftmost point, wherever it was found first.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vector2[] TakeLoop(Dictionary<Vector2, Vector2> next, Vector2 start)
    {
        var loop = new List<Vector2>();
        var first = 0;
        for (var at = start; next.Remove(at, out var following); at = following)
        {
            if (loop.Count > 0 && (at.X, at.Y).CompareTo((loop[first].X, loop[first].Y)) < 0) first = loop.Count;
            loop.Add(at);
        }

        return [.. loop[first..], .. loop[..first]];
    }

    /// <summary>Douglas-Peucker: leaves out the points that hardly lie beside the line between others.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vector2[] Simplify(Vector2[] loop)
    {
        var stays = new bool[loop.Length];
        stays[0] = stays[^1] = true;
        var parts = new Stack<(int First, int Last)>();
        parts.Push((0, loop.Length - 1));
        while (parts.TryPop(out var part))
        {
            var line = loop[part.Last] - loop[part.First];
            var (farthest, distance) = (0, Tolerance * line.Length());
            for (var i = part.First + 1; i < part.Last; i++)
            {
                var beside = MathF.Abs(Vector2.Cross(line, loop[i] - loop[part.First]));
                if (beside > distance) (farthest, distance) = (i, beside);
            }

            if (farthest == 0) continue;
            stays[farthest] = true;
            parts.Push((part.First, farthest));
            parts.Push((farthest, part.Last));
        }

        return [.. loop.Where((_, i) => stays[i])];
    }

    /// <summary>Marching squares: cuts the solid corners of a cell off from the empty ones.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void FindLines(int x, int y)
    {
        lines.Remove((x, y));
        for (var i = 4; i < 8; i++)
        {
            if (!IsCorner(i) || IsCorner(i + 1)) continue;
            var first = i;
            while (IsCorner(first - 1)) first--;
            if (!lines.TryGetValue((x, y), out var found)) lines[(x, y)] = found = [];
            found.Add((FindBorder(x, y, i, i + 1), FindBorder(x, y, first, first - 1)));
        }

        bool IsCorner(int i) => solid[x + Corners[i % 4].X, y + Corners[i % 4].Y];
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
