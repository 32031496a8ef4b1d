using Corvane.Lumira.TapMatch;

public sealed class LevelFilesTests
{
    private static readonly TileSet AllIcons = new() { otherIconNumbers = [.. Enumerable.Range(1, 20)] };

    [Fact]
    public void EveryLevelIsDealt()
    {
        for (var number = 1; number <= LevelLoader.levelConfigs.linearLevelConfigs.Count; number++)
        {
            var level = LevelLoader.LoadLevel(number, new GameLevelInitializer(AllIcons));
            Assert.All(level.allTiles.CountBy(tile => tile.iconNumber), icon => Assert.Equal(0, icon.Value % 3));
        }
    }
}
