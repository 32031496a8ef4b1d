namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Builds levels on a shape until one is as hard as it should be.</summary>
internal sealed class Designer
{
    private const int FewestTiles = 18;
    private const int MostTiles = 72;
    private const int TilesOfFirst = 30;
    private const int MostLayers = 6;
    private const int FewestIcons = 5;
    private const int Attempts = 8;
    private const float GoodEnough = 0.05f;

    private readonly HashSet<string> known = [];

    public LevelJson Design(Shape shape, Goal goal)
    {
        var best = (Layout: default(Layout)!, Icons: 0, Error: float.MaxValue);
        for (var attempt = 0; attempt < Attempts && best.Error > GoodEnough; attempt++)
        {
            var layout = DrawNew(shape, goal.Tiles);
            var (icons, error) = ChooseIcons(layout, goal.Losses);
            if (error < best.Error) best = (layout, icons, error);
        }

        known.Add(best.Layout.Fingerprint());
        return best.Layout.ToJson(best.Icons);
    }

    /// <summary>A small one on which three tiles alike lie on top.</summary>
    public LevelJson DesignFirst(Shape shape)
    {
        Layout layout;
        do layout = Draw(shape);
        while (!IsNew(layout) || layout.Count > TilesOfFirst || layout.Layers[^1].Count != 3);
        known.Add(layout.Fingerprint());
        return layout.ToJson(FewestIcons, topIcon: 1);
    }

    /// <summary>As near to the number of tiles as the shape comes in some tries.</summary>
    private Layout DrawNew(Shape shape, int tiles)
    {
        const int Tries = 80;
        Layout? best = null;
        for (var i = 0; i < Tries || best is null; i++)
        {
            var layout = Draw(shape);
            if (!IsNew(layout)) continue;
            if (best is null || Math.Abs(layout.Count - tiles) < Math.Abs(best.Count - tiles)) best = layout;
        }

        return best;
    }

    private bool IsNew(Layout layout) =>
        layout.Count % 3 == 0 && layout.Count is >= FewestTiles and <= MostTiles && !known.Contains(layout.Fingerprint());

    private static Layout Draw(Shape shape)
    {
        var layers = new List<HashSet<Vector2Int>> { shape.Tiles.ToHashSet() };
        for (var count = Randomness.Range(2, MostLayers + 1); layers.Count < count;)
        {
            HashSet<Vector2Int> next = [.. Stacking.Ways[Randomness.Range(0, Stacking.Ways.Length)](layers[^1])];
            if (next.Count > 0) layers.Add(next);
            else if (layers.Count > 1) break;
        }

        return new Layout(layers);
    }

    /// <summary>The more pictures, the harder.</summary>
    private static (int Icons, float Error) ChooseIcons(Layout layout, float losses)
    {
        var (few, many) = (FewestIcons, Math.Min(Level.ICON_NUMBERS_COUNT, layout.Count / 3));
        var best = (Icons: few, Error: float.MaxValue);
        while (few <= many)
        {
            var icons = (few + many) / 2;
            var difference = Trial.Losses(layout.ToJson(icons), deals: 20) - losses;
            if (Math.Abs(difference) < best.Error) best = (icons, Math.Abs(difference));
            if (best.Error < GoodEnough) break;
            if (difference < 0) few = icons + 1;
            else many = icons - 1;
        }

        return best;
    }
}
