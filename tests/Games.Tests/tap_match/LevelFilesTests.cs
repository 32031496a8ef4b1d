using Corvane.Lumira.TapMatch;
using Corvane.Lumira.TapMatch.Making;

public sealed class LevelFilesTests
{
    private static readonly LevelConfigs Levels = LevelLoader.levelConfigs;

    [Fact]
    public void EveryLevelKeepsItsPromises()
    {
        Assert.Equal(520, Levels.linearLevelConfigs.Count);
        var layouts = new HashSet<string>();
        foreach (var config in Levels.linearLevelConfigs)
        {
            var json = LevelLoader.LoadLevelJson(config.path)!;
            var level = Trial.Deal(json);
            Assert.InRange(level.allTiles.Count, 18, 72);
            Assert.InRange(json.iconsCount, 2, Level.ICON_NUMBERS_COUNT);
            Assert.All(level.allTiles.CountBy(tile => tile.iconNumber), icon => Assert.Equal(0, icon.Value % 3));

            var layout = new Layout([.. level.layers.Select(layer => layer.allTiles.Select(tile => new Vector2Int(tile.x, tile.y)).ToHashSet())]);
            Assert.True(layouts.Add(layout.Fingerprint()), $"{config} repeats another level.");
            Assert.Equal(json.layers.SelectMany(layer => layer.rows), layout.ToJson(json.iconsCount, PresetIcon(json)).layers.SelectMany(layer => layer.rows));
        }
    }

    [Fact]
    public void TheFirstLevelShowsATripleFromTheStart()
    {
        var level = LevelLoader.LoadLevel(1, null);
        Assert.Equal(3, level.accessibleTiles.Count(tile => tile.iconNumber == 1));
    }

    [Fact]
    public void ASolverClearsLevelsOfEveryChapter()
    {
        Randomness.Seed(7);
        for (var number = 1; number <= Levels.linearLevelConfigs.Count; number += 12)
        {
            var level = Trial.Deal(LevelLoader.LoadLevelJson(Levels.GetLevelPath(number))!);
            Tile[] tiles = [.. level.allTiles];
            foreach (var tile in Corvane.Lumira.TapMatch.Making.Solver.Solve(new Board(level))!) level.Take(tiles[tile]);
            level.CheckFinished();
            Assert.Equal((true, Level.FinishReason.Success), (level.finished, level.finishReason));
        }
    }

    private static int PresetIcon(LevelJson json) => json.layers[^1].rows.Any(row => row.Contains("t1")) ? 1 : 0;
}
