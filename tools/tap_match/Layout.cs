namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Where a level's tiles lie, layer by layer from the lowest.</summary>
internal sealed class Layout(IReadOnlyList<HashSet<Vector2Int>> layers)
{
    public IReadOnlyList<HashSet<Vector2Int>> Layers { get; } = layers;
    public int Count { get; } = layers.Sum(layer => layer.Count);

    /// <summary>A text that is the same for two layouts that lie elsewhere or mirror each other.</summary>
    public string Fingerprint()
    {
        var all = Layers.SelectMany(layer => layer).ToArray();
        var (left, right, bottom) = (all.Min(tile => tile.X), all.Max(tile => tile.X), all.Min(tile => tile.Y));
        var asIs = Write(tile => tile.X - left);
        var mirrored = Write(tile => right - tile.X);
        return string.CompareOrdinal(asIs, mirrored) < 0 ? asIs : mirrored;

        string Write(Func<Vector2Int, int> column) => string.Join('/', Layers.Select(layer =>
            string.Join(' ', layer.Select(tile => (tile.Y - bottom) * 100 + column(tile)).Order())));
    }

    /// <param name="topIcon">The picture of the tiles on the highest layer; 0 to deal them like the others.</param>
    public LevelJson ToJson(int iconsCount, int topIcon = 0) => new()
    {
        iconsCount = iconsCount,
        layers = [.. Layers.Select(layer => new LayerJson { rows = [.. Rows(layer, topIcon > 0 && layer == Layers[^1] ? $"t{topIcon}" : "t")] })],
    };

    private static IEnumerable<string> Rows(HashSet<Vector2Int> layer, string tileText)
    {
        var cells = layer.ToDictionary(tile => (tile.X / Level.TILE_SIZE, tile.Y / Level.TILE_SIZE));
        for (var row = Level.HEIGHT - 1; row >= cells.Keys.Min(cell => cell.Item2); row--)
        {
            var columns = cells.Keys.Where(cell => cell.Item2 == row).Select(cell => cell.Item1).DefaultIfEmpty().Max() + 1;
            yield return string.Join(' ', Enumerable.Range(0, columns).Select(column =>
                !cells.TryGetValue((column, row), out var tile) ? "_" : Offset(tile) + tileText));
        }
    }

    private static string Offset(Vector2Int tile)
    {
        var (x, y) = (tile.X % Level.TILE_SIZE, tile.Y % Level.TILE_SIZE);
        return x + y > 0 ? $"{x}{y}" : "";
    }
}
