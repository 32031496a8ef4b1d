namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Ways to lay tiles on a layer. Each keeps it symmetric when it was.</summary>
internal static class Stacking
{
    private static readonly Vector2Int Right = new(Level.TILE_SIZE, 0);
    private static readonly Vector2Int Up = new(0, Level.TILE_SIZE);
    private static readonly Vector2Int HalfRight = new(1, 0);
    private static readonly Vector2Int HalfUp = new(0, 1);

    public static readonly Func<HashSet<Vector2Int>, IEnumerable<Vector2Int>>[] Ways =
    [
        // On the corners of four, as a pyramid.
        layer => layer.Where(tile => layer.Contains(tile + Right) && layer.Contains(tile + Up) && layer.Contains(tile + Right + Up))
            .Select(tile => tile + HalfRight + HalfUp),

        // Between two side by side; between two one above the other.
        layer => layer.Where(tile => layer.Contains(tile + Right)).Select(tile => tile + HalfRight),
        layer => layer.Where(tile => layer.Contains(tile + Up)).Select(tile => tile + HalfUp),

        // On those with neighbours all around.
        layer => layer.Where(tile => layer.Contains(tile + Right) && layer.Contains(tile - Right) && layer.Contains(tile + Up) && layer.Contains(tile - Up)),

        // On every second row; on every second column, counted from the edges; on both.
        layer => layer.Where(tile => (Top(layer) - tile.Y) / Level.TILE_SIZE % 2 == 0),
        layer => layer.Where(tile => FromEdge(layer, tile) % 2 == 0),
        layer => layer.Where(tile => ((Top(layer) - tile.Y) / Level.TILE_SIZE + FromEdge(layer, tile)) % 2 == 0),
    ];

    private static int Top(HashSet<Vector2Int> layer) => layer.Max(tile => tile.Y);

    private static int FromEdge(HashSet<Vector2Int> layer, Vector2Int tile) =>
        Math.Min(tile.X - layer.Min(other => other.X), layer.Max(other => other.X) - tile.X) / Level.TILE_SIZE;
}
