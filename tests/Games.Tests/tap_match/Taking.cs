using Corvane.Lumira.TapMatch;

internal static class Taking
{
    /// <summary>Moves a free tile into the tray.</summary>
    public static void Take(this Level level, Tile tile)
    {
        Assert.True(tile.isAccessible);
        var layer = tile.layer!.index;
        tile.layer = null;
        tile.removed = true;
        level.allTiles.Remove(tile);
        level.Validate();
        level.stack.AddTileAndSolve(tile, layer, allowOverProvision: false);
    }
}
