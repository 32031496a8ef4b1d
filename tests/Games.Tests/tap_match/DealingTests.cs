using Corvane.Lumira.TapMatch;

public sealed class DealingTests
{
    private static readonly string[] Row = [string.Join(' ', Enumerable.Repeat("t", 6))];

    [Fact]
    public void HalfOfThePicturesComeOnlyOnce()
    {
        Randomness.Seed(1);
        var initializer = new GameLevelInitializer(Icons(20));
        var level = Load(initializer, 6, [.. Enumerable.Repeat(Row[0], 5)]);
        Assert.Equal(initializer.iconNumbersToUse.Take(2).Order(), initializer.singleIconNumbers.Order());
        Assert.Equal([3, 3, 6, 6, 6, 6], level.allTiles.CountBy(tile => tile.iconNumber).Select(icon => icon.Value).Order());
    }

    [Fact]
    public void MandatoryPicturesComeFirst()
    {
        var tileSet = new TileSet { mandatoryIconNumbers = [3, 9], otherIconNumbers = [1, 2] };
        var level = Load(new GameLevelInitializer(tileSet), 3, [.. Row, .. Row]);
        var icons = level.allTiles.Select(tile => tile.iconNumber).Distinct().ToArray();
        Assert.Equal(3, icons.Length);
        Assert.Contains(3, icons);
        Assert.Contains(9, icons);
    }

    [Fact]
    public void AFixedTripleIsNoneOfThePicturesDealt()
    {
        var level = Load(new GameLevelInitializer(Icons(4)), 4, "t2 t2 t2 t t t", "t t t t t t");
        Assert.Equal(3, level.allTiles.Count(tile => tile.iconNumber == 2));
    }

    [Theory]
    [InlineData("t", "All tiles are blocked: 0")]
    [InlineData("t1 t1 t1 t2 t2 t2", "Stack isn't empty after initialize: ")]
    public void ALevelThatCannotBeDealtIsRefused(string end, string message)
    {
        var exception = Assert.Throws<InvalidOperationException>(() => Load(new GameLevelInitializer(Icons(20)), 6, [.. Row, .. Row, end]));
        Assert.StartsWith(message, exception.Message);
    }

    [Fact]
    public void ReshufflingKeepsTheTrayCompletable()
    {
        for (var seed = 0; seed < 20; seed++)
        {
            Randomness.Seed(seed);
            var level = LevelLoader.LoadLevel(40 + seed, new GameLevelInitializer(Icons(20)));
            for (var taken = 0; taken < 5; taken++) level.Take(level.accessibleTiles[Randomness.Range(0, level.accessibleTiles.Count)]);
            var tray = level.stack.tiles.Where(tile => !tile.solved).ToArray();

            level.levelInitializer!.Reshuffle();
            Assert.All(level.allTiles.Concat(tray).CountBy(tile => tile.iconNumber), icon => Assert.Equal(0, icon.Value % 3));
            foreach (var tile in level.allTiles.OrderByDescending(tile => tile.initialzeIndex).ToArray()) level.Take(tile);
            level.CheckFinished();
            Assert.Equal((true, Level.FinishReason.Success), (level.finished, level.finishReason));
        }
    }

    private static TileSet Icons(int count) => new() { otherIconNumbers = [.. Enumerable.Range(1, count)] };

    private static Level Load(LevelInitializer initializer, int iconsCount, params string[] rows) =>
        LevelLoader.LoadLevel(new LevelJson { iconsCount = iconsCount, layers = [new LayerJson { rows = rows }] }, initializer);
}
