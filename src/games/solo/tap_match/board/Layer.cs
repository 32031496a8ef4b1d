/*
 * Keeps one layer's tiles in a grid of fine cells, where a tile stands in four cells at once, and
 * answers what lies in a cell or an area. AddTileToMatrix and RemoveTileFromFineMatrix change the
 * grid alone and leave allTiles and valid as they are. A change in a layer can cover or free tiles
 * under it, so InvalidateLayerAndPreviousLayers clears valid from there downwards, and the next
 * Validate has the tiles of just those layers look again.
 */
namespace Corvane.Lumira.TapMatch;

/// <summary>Tiles side by side. Each takes two by two fine cells; x runs to the right, y upwards.</summary>
public sealed class Layer(Level level, int index)
{
    /// <summary>
    /// 9 by 11 tiles with an overscan of 3 make 30 columns and 34 rows, so x runs from −3 to 26 and
    /// y from −3 to 30.
    /// </summary>
    private const int Columns = (Level.WIDTH + 2 * Level.OVERSCAN) * Level.TILE_SIZE;
    private const int Rows = (Level.HEIGHT + 2 * Level.OVERSCAN) * Level.TILE_SIZE;
    private const int RightEnd = Level.WIDTH * Level.TILE_SIZE + 2 * Level.OVERSCAN;
    private const int TopEnd = Level.HEIGHT * Level.TILE_SIZE + 2 * Level.OVERSCAN;

    public int index { get; } = index;
    public Level level { get; } = level;

    /// <summary>Row by row from the lowest, each from the left; it begins as far outside the grid as tiles may lie.</summary>
    public Tile?[,] matrix { get; } = new Tile?[Rows, Columns];

    public HashSet<Tile> allTiles { get; } = [];

    /// <summary>Whether its tiles know what covers them.</summary>
    public bool valid { get; set; }

    /// <summary>
    /// Relies on index being the layer's place in level.layers, where 0 is the bottom.
    /// </summary>
    public Layer? GetPrevious() => index > 0 ? level.layers[index - 1] : null;

    public Layer? GetNext() => index + 1 < level.layers.Count ? level.layers[index + 1] : null;

    /// <summary>
    /// A removed tile counts as absent even while its cells still hold it, and a place outside the
    /// grid gives null instead of an error.
    /// </summary>
    public Tile? GetTileAtPosition(int x, int y) => IsInside(x, y) && CellAt(x, y) is { removed: false } tile ? tile : null;

    /// <summary>
    /// The set returns a tile once, though the area may meet it in up to four cells.
    /// </summary>
    public HashSet<Tile> GetTilesInArea(int startX, int startY, int width, int height) =>
        [.. Area(startX, startY, width, height).OfType<Tile>()];

    public bool IsAreaEmpty(int left, int top, int width, int height) => Area(left, top, width, height).All(tile => tile is null);

    /// <summary>
    /// Cells outside the grid count as empty, so an area that sticks out is never full. An area
    /// without size is both empty and full.
    /// </summary>
    public bool IsAreaFull(int left, int top, int width, int height) => Area(left, top, width, height).All(tile => tile is not null);

    public void AddTileToMatrix(Tile tile)
    {
        if (tile.x < -Level.OVERSCAN || tile.x + Level.TILE_SIZE > RightEnd || tile.y < -Level.OVERSCAN || tile.y + Level.TILE_SIZE > TopEnd)
        {
            throw new InvalidOperationException($"Invalid tile position: layer:{index}  x:{tile.x}  y:{tile.y}");
        }

        for (var x = tile.x; x < tile.x + Level.TILE_SIZE; x++)
        {
            for (var y = tile.y; y < tile.y + Level.TILE_SIZE; y++)
            {
                if (GetTileAtPosition(x, y) is { } other && other != tile)
                {
                    // Takes back the cells written before the clash, so that a refused tile leaves
                    // none of its own behind.
                    RemoveTileFromFineMatrix(tile);
                    throw new InvalidOperationException(
                        $"Layer {index} already has a tile at {x}/{y}: {other.name} ({tile.name} wants to go there)");
                }

                CellAt(x, y) = tile;
            }
        }
    }

    public void RemoveTileFromFineMatrix(Tile tile)
    {
        for (var x = tile.x; x < tile.x + Level.TILE_SIZE; x++)
        {
            for (var y = tile.y; y < tile.y + Level.TILE_SIZE; y++)
            {
                // A removed tile's cells may have gone to another tile since, so only those that
                // still hold this one are cleared.
                if (CellAt(x, y) == tile) CellAt(x, y) = null;
            }
        }
    }

    public void Validate()
    {
        if (valid) return;
        foreach (var tile in allTiles)
        {
            if (!tile.removed) tile.Validate();
        }

        valid = true;
    }

    public void InvalidateLayerAndPreviousLayers()
    {
        for (var layer = this; layer is not null; layer = layer.GetPrevious()) layer.valid = false;
    }

    private static bool IsInside(int x, int y) =>
        x >= -Level.OVERSCAN && x < Columns - Level.OVERSCAN && y >= -Level.OVERSCAN && y < Rows - Level.OVERSCAN;

    private ref Tile? CellAt(int x, int y) => ref matrix[y + Level.OVERSCAN, x + Level.OVERSCAN];

    /// <summary>
    /// Counts y upwards from top, which is therefore the lowest row of the area.
    /// </summary>
    private IEnumerable<Tile?> Area(int left, int top, int width, int height)
    {
        for (var x = left; x < left + width; x++)
        {
            for (var y = top; y < top + height; y++) yield return GetTileAtPosition(x, y);
        }
    }
}
