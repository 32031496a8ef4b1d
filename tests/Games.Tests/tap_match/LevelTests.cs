using Corvane.Lumira.TapMatch;

public sealed class LevelTests
{
    [Fact]
    public void ACellSaysWhereATileLiesAndWhatItShows()
    {
        var level = Load(["_ _ 01t", "s _\t t7"]);
        Assert.Equal(["Tile_L0_Y21_X4:Tile(0)", "Tile_L0_Y18_X0:Tile(0)", "Tile_L0_Y18_X4:Tile(7)"], level.allTiles.Select(tile => tile.ToString()));
        Assert.Equal((20, 5), (level.levelJson.iconsCount, level.levelJson.initializeStackSize));
    }

    [Theory]
    [InlineData("t  ", "Wrong tile format: ")]
    [InlineData("?", "Wrong tile format: ?")]
    [InlineData("x", "Unknown shortType: x")]
    [InlineData("t 90t _ _ _ t", "Layer 0 already has a tile at 11/20: Tile_L0_Y20_X11 (Tile_L0_Y20_X10 wants to go there)")]
    [InlineData("_ _ _ _ _ _ _ _ _ _ _ 10t", "Invalid tile position: layer:0  x:23  y:20")]
    public void AMalformedRowIsRefused(string row, string message) =>
        Assert.Equal(message, Assert.ThrowsAny<Exception>(() => Load([row])).Message);

    [Fact]
    public void AnEmptyLayerLetsTheNextOneTakeItsPlace()
    {
        Assert.Equal([1, 1], Load(["t"], ["_ _"], ["_ t"]).layers.Select(layer => layer.allTiles.Count));
        Assert.Equal([0, 1], Load(["_"], ["t"]).layers.Select(layer => layer.allTiles.Count));
    }

    [Fact]
    public void ATileIsFreeWhenNothingLiesOnIt()
    {
        var level = Load(["_ t"], ["11t"], ["_ 11t"]);
        var (bottom, left, right) = (level.GetTileAtPosition(2, 20)!, level.GetTileAtPosition(2, 22)!, level.GetTileAtPosition(4, 22)!);
        Assert.Equal((false, false), (bottom.isAccessible, bottom.isFullyCovered));

        var updates = 0;
        bottom.OnUpdated += () => updates++;
        left.removed = true;
        Assert.Throws<InvalidOperationException>(() => bottom.isAccessible);
        level.Validate();
        Assert.False(bottom.isAccessible);
        right.layer = null;
        right.removed = true;
        level.allTiles.Remove(right);
        level.Validate();
        Assert.Equal((true, 1, 1), (bottom.isAccessible, updates, level.remainingTiles.Count));

        right.PutBack(2);
        Assert.Equal((false, 2, 2), (bottom.isAccessible, updates, level.remainingTiles.Count));
    }

    [Fact]
    public void OneLayerAloneHidesATile()
    {
        Assert.False(Load(["_ t"], ["11t 11t"]).GetTileAtPosition(2, 20)!.isFullyCovered);
        Assert.False(Load(["_", "_ t"], ["_", "11t 11t"], ["_", "_", "11t 11t"]).GetTileAtPosition(2, 18)!.isFullyCovered);
        var hidden = Load(["_", "_ t"], ["_", "11t 11t", "11t 11t"]);
        Assert.True(hidden.allTiles.First().isFullyCovered);
    }

    [Fact]
    public void ALevelEndsOnceUntilItGoesOn()
    {
        var reasons = new List<Level.FinishReason>();
        void Note(Level level) => reasons.Add(level.finishReason);
        Level.OnFinished += Note;
        var level = Load(["t1 t2 t3 t4 t5 t6 t7 t8"]);
        foreach (var tile in level.allTiles.Take(7).ToArray()) level.Take(tile);
        level.CheckFinished();
        level.CheckFinished();
        level.Continue();
        level.remainingTiles.Single().removed = true;
        level.Validate();
        level.CheckFinished();
        Level.OnFinished -= Note;
        Assert.Equal([Level.FinishReason.StackIsFull, Level.FinishReason.Success], reasons);
        Assert.Equal(1, level.continuedCount);
    }

    private static Level Load(params string[][] layers) =>
        LevelLoader.LoadLevel(new LevelJson { layers = [.. layers.Select(rows => new LayerJson { rows = rows })] }, null);
}
