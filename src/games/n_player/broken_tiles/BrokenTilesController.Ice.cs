namespace Corvane.NPlayers.BrokenTiles;

/// <content>The ice: cubes a unit apart, around the middle of the jug.</content>
public sealed partial class BrokenTilesController
{
    private const float HalfTile = 0.5f;

    private readonly Dictionary<Vector2Int, BrokenTilesTile> grid = [];

    /// <summary>A cube broke.</summary>
    public event Action<Vector2Int> OnTileBroken = delegate { };

    /// <summary>Columns and rows.</summary>
    public Vector2Int gridSize { get; set; }

    public SceneObject gridParent { get; set; } = null!;

    public Template tilePrefab { get; set; } = null!;

    /// <summary>A cube carries whoever stands no farther beside it. Whoever stands on several cracks them all.</summary>
    public float radiusGroundValue { get; set; }

    /// <summary>None outside the ice.</summary>
    public BrokenTilesTile? GetTile(Vector2Int cell) => grid.GetValueOrDefault(cell);

    public Vector2 GetPlace(Vector2Int cell) => gridParent.Transform.Position2D + cell - (gridSize - Vector2.One) / 2;

    public Vector2Int FindPlayerTileIndex(Vector2 playerPosition)
    {
        var way = playerPosition - GetPlace(Vector2Int.Zero);
        return new Vector2Int((int)MathF.Round(way.X), (int)MathF.Round(way.Y));
    }

    public bool HasGround(Vector2 playerPosition) => GetUnderlyingTiles(playerPosition).Any();

    /// <summary>The cubes that carry somebody.</summary>
    public IEnumerable<BrokenTilesTile> GetUnderlyingTiles(Vector2 playerPosition)
    {
        var middle = FindPlayerTileIndex(playerPosition);
        if (!grid.ContainsKey(middle)) yield break;
        for (var column = -1; column <= 1; column++)
        {
            for (var row = -1; row <= 1; row++)
            {
                var cell = middle + new Vector2Int(column, row);
                if (GetTile(cell) is not { isBroken: false } tile) continue;
                var way = Vector2.Abs(GetPlace(cell) - playerPosition);
                if (MathF.Max(way.X, way.Y) <= HalfTile + radiusGroundValue) yield return tile;
            }
        }
    }

    private void GenerateGrid()
    {
        foreach (var tile in grid.Values) tile.Owner.Destroy();
        grid.Clear();
        for (var column = 0; column < gridSize.X; column++)
        {
            for (var row = 0; row < gridSize.Y; row++)
            {
                var cell = new Vector2Int(column, row);
                var tile = tilePrefab.Instantiate(GetPlace(cell).ToVector3(), gridParent).Get<BrokenTilesTile>()!;
                tile.Broke = () => OnTileBroken(cell);
                grid[cell] = tile;
            }
        }
    }
}
