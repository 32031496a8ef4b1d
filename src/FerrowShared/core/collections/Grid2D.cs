using System.Collections;

namespace Corvane.FerrowShared;

/// <summary>Cells in columns (x) and rows (y). Up is the next row.</summary>
public sealed class Grid2D<T>(int w, int h) : IEnumerable<Grid2D<T>.CellInf> where T : new()
{
    public T[,] grid = new T[h, w];

    private static readonly Vector2Int8[] nonDiagonalDirs = [Vector2Int8.up, Vector2Int8.down, Vector2Int8.left, Vector2Int8.right];

    public Grid2D() : this(0, 0)
    {
    }

    public int width => grid.GetLength(1);

    public int height => grid.GetLength(0);

    /// <summary>Row by row.</summary>
    public IEnumerable<CellInf> AllCells
    {
        get
        {
            for (var y = 0; y < height; y++)
            {
                for (var x = 0; x < width; x++) yield return CellAt(x, y);
            }
        }
    }

    /// <summary>A copy of the storage; objects are shared.</summary>
    public T[,] CloneGrid() => (T[,])grid.Clone();

    public Grid2D<T> Clone() => new() { grid = CloneGrid() };

    /// <summary>Columns become rows.</summary>
    public Grid2D<T> CloneWithFlippedXY()
    {
        var flipped = new Grid2D<T>(height, width);
        foreach (var (cell, x, y) in AllCells) flipped.Set(y, x, cell);
        return flipped;
    }

    public void FlipVertical()
    {
        for (var y = 0; y < height / 2; y++)
        {
            for (var x = 0; x < width; x++) Exchange(x, y, x, height - 1 - y);
        }
    }

    public void FlipHorizontal()
    {
        for (var x = 0; x < width / 2; x++)
        {
            for (var y = 0; y < height; y++) Exchange(x, y, width - 1 - x, y);
        }
    }

    public T Get(int x, int y) => grid[y, x];

    public T Get(Vector2Int pos) => Get(pos.X, pos.Y);

    public T Get(Vector2Int8 pos) => Get(pos.x, pos.y);

    public void Set(int x, int y, T v) => grid[y, x] = v;

    public void Set(Vector2Int pos, T v) => Set(pos.X, pos.Y, v);

    public void Set(Vector2Int8 pos, T v) => Set(pos.x, pos.y, v);

    public void Set(CellInf ci) => Set(ci.x, ci.y, ci.cell);

    public bool IsValid(int x, int y) => x >= 0 && y >= 0 && x < width && y < height;

    public bool IsValid(Vector2Int pos) => IsValid(pos.X, pos.Y);

    public bool IsValid(Vector2Int8 pos) => IsValid(pos.x, pos.y);

    public bool InBounds(int x, int y) => IsValid(x, y);

    public bool InBounds(Vector2Int pos) => IsValid(pos);

    public T? GetOrDefault(int x, int y) => IsValid(x, y) ? Get(x, y) : default;

    public T? GetOrDefault(Vector2Int pos) => GetOrDefault(pos.X, pos.Y);

    /// <summary>Outside the grid, a new one that it does not keep.</summary>
    public T GetOrNew(int x, int y) => IsValid(x, y) ? Get(x, y) : new T();

    public T GetOrNew(Vector2Int pos) => GetOrNew(pos.X, pos.Y);

    /// <summary>Up to eight, from the row below to the row above.</summary>
    public IEnumerable<CellInf> AllNeighbours(int x, int y)
    {
        for (var dy = -1; dy <= 1; dy++)
        {
            for (var dx = -1; dx <= 1; dx++)
            {
                if ((dx, dy) != (0, 0) && IsValid(x + dx, y + dy)) yield return CellAt(x + dx, y + dy);
            }
        }
    }

    public IEnumerable<CellInf> AllNeighbours(Vector2Int v) => AllNeighbours(v.X, v.Y);

    /// <summary>Above, below, left and right, in this order.</summary>
    public IEnumerable<CellInf> AllNonDiagonalNeighbours(Vector2Int v) =>
        nonDiagonalDirs.Select(step => v + Vector2Int8.ToVector(step)).Where(IsValid).Select(p => CellAt(p.X, p.Y));

    public IEnumerable<CellInf> AllNonDiagonalNeighbours8(Vector2Int8 v) =>
        nonDiagonalDirs.Select(step => v + step).Where(IsValid).Select(p => CellAt(p.x, p.y));

    /// <summary>The lowest and the highest column and row of the cells that pass; (999999, 999999) and (-9999, -9999) when none does.</summary>
    public (Vector2Int Min, Vector2Int Max) GetBounds(Func<T, bool> condition)
    {
        var (min, max) = (new Vector2Int(999999, 999999), new Vector2Int(-9999, -9999));
        foreach (var (cell, x, y) in AllCells)
        {
            if (!condition(cell)) continue;
            min = new Vector2Int(Math.Min(min.X, x), Math.Min(min.Y, y));
            max = new Vector2Int(Math.Max(max.X, x), Math.Max(max.Y, y));
        }

        return (min, max);
    }

    public IEnumerator<CellInf> GetEnumerator() => AllCells.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private CellInf CellAt(int x, int y) => new(Get(x, y), x, y);

    private void Exchange(int x1, int y1, int x2, int y2) => (grid[y1, x1], grid[y2, x2]) = (grid[y2, x2], grid[y1, x1]);

    /// <summary>A cell's value and its place.</summary>
    public sealed record CellInf(T cell, int x, int y)
    {
        public T cell { get; set; } = cell;

        public int x { get; set; } = x;

        public int y { get; set; } = y;
    }
}
