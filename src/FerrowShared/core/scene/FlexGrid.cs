namespace Corvane.FerrowShared;

/// <summary>
/// The objects below it as a grid of tiles: each layout group that places things side by side is a row, and what stands in
/// it are its tiles.
/// </summary>
public abstract class FlexGrid<TileType> : Component where TileType : Component
{
    private List<FlexGridRow> tiles = [];

    /// <summary>Columns, as asked for or, before that, as found.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    public IReadOnlyList<FlexGridRow> Rows => tiles;

    /// <summary>All tiles, also those beyond width and height that <see cref="FetchTiles"/> found.</summary>
    public IEnumerable<TileType> AllTiles => tiles.SelectMany(row => row.tiles);

    public IEnumerable<TileWithPos> AllTilesWithPos =>
        from y in Enumerable.Range(0, Height) from x in Enumerable.Range(0, Width) where InBounds(x, y) select new TileWithPos(GetTile(x, y), x, y);

    public TileType GetTile(int x, int y) => tiles[y].tiles[x];

    public TileType GetTile(Vector2Int pos) => GetTile(pos.X, pos.Y);

    public TileType GetTile(Vector2Int8 pos) => GetTile(pos.x, pos.y);

    /// <summary>There is a tile.</summary>
    public bool InBounds(int x, int y) =>
        x >= 0 && y >= 0 && x < Width && y < Height && y < tiles.Count && x < tiles[y].tiles.Length;

    public bool InBounds(Vector2Int pos) => InBounds(pos.X, pos.Y);

    public TileType? GetOrDefault(int x, int y) => InBounds(x, y) ? GetTile(x, y) : null;

    public TileType? GetOrDefault(Vector2Int pos) => GetOrDefault(pos.X, pos.Y);

    /// <summary>From the row before it to the row after it.</summary>
    public IEnumerable<TileWithPos> AllNeighbours(int x, int y, bool includeDiagonal)
    {
        for (var dy = -1; dy <= 1; dy++)
        {
            for (var dx = -1; dx <= 1; dx++)
            {
                var isNeighbour = includeDiagonal ? (dx, dy) != (0, 0) : Math.Abs(dx) + Math.Abs(dy) == 1;
                if (isNeighbour && InBounds(x + dx, y + dy)) yield return new TileWithPos(GetTile(x + dx, y + dy), x + dx, y + dy);
            }
        }
    }

    public IEnumerable<TileWithPos> AllNeighbours(Vector2Int pos) => AllNeighbours(pos.X, pos.Y, includeDiagonal: true);

    public IEnumerable<TileWithPos> AllNonDiagonalNeighbours(int x, int y) => AllNeighbours(x, y, includeDiagonal: false);

    public IEnumerable<TileWithPos> AllNonDiagonalNeighbours(Vector2Int pos) => AllNonDiagonalNeighbours(pos.X, pos.Y);

    /// <summary>Looks at the scene again.</summary>
    public void FetchTiles(bool includeInactive) =>
        tiles =
        [
            .. Owner.GetAllInChildren<LayoutGroup>(includeInactive).Where(static group => group.Columns != 1)
                .Select(row => new FlexGridRow(row, [.. Utils.GetChildrenOfType<TileType>(row.Transform, includeInactive)])),
        ];

    /// <summary>
    /// Shows that many rows and tiles. What is missing comes from the templates; without them it is a copy of the first row, or
    /// of the first tile in its row.
    /// </summary>
    public void SetNumTiles(int width, int height, bool removeInactive, Template? rowTemplate = null, Template? tileTemplate = null)
    {
        FetchTiles(includeInactive: true);
        Utils.MatchAmount(height, [.. tiles.Select(row => row.horizLayout)], this, rowTemplate);
        FetchTiles(includeInactive: true);
        foreach (var row in tiles)
        {
            var first = row.tiles.FirstOrDefault() ?? AllTiles.FirstOrDefault();
            Utils.MatchAmount(width, row.tiles, row.horizLayout, tileTemplate ?? first?.Owner.Template);
        }

        FetchTiles(includeInactive: !removeInactive);
        Width = width;
        Height = height;
    }

    public override string ToString() => tiles.AsString2();

    protected override void OnCreated()
    {
        FetchTiles(includeInactive: true);
        Width = tiles.Select(row => row.tiles.Length).DefaultIfEmpty().Max();
        Height = tiles.Count;
    }

    public sealed record FlexGridRow(LayoutGroup horizLayout, TileType[] tiles)
    {
        public override string ToString() => tiles.AsString2();
    }

    public sealed record TileWithPos(TileType tile, int x, int y);
}
