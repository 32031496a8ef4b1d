using Corvane.Lumira.TapMatch;

public sealed class LevelConfigsTests
{
    [Fact]
    public void LevelsAreCountedWithoutGapsAndUpToTheEndOfTheirChapter()
    {
        var entries = Enumerable.Range(1, 12).Select(position => ("Chapter01", position, $"1-{position}"))
            .Append(("Chapter02", 3, "2-3")).Append(("Chapter02", 1, "2-1")).Append(("Chapter3", 1, "3-1")).Append(("Chapter14", 1, "14-1"));
        var configs = Read(entries);
        Assert.Equal([.. Enumerable.Range(1, 10).Select(position => $"1-{position}"), "2-1", "2-3"], configs.linearLevelConfigs.Select(config => config.path));
        Assert.Equal(("2-1", 12, 2, "02-03"), (configs.GetLevelPath(11), configs.GetLevelNumber("2-3"), configs.GetChapterNumber("2-3"), configs.GetTrackingName("2-3")));
        Assert.True(configs.FindOrInitialize(2, 2).isEmpty);
        Assert.Equal((2, 2), (configs.FindOrInitializeFirstAvailable()!.chapterNumber, configs.FindOrInitializeFirstAvailable()!.position));
        Assert.Equal("Invalid level number: 13", Assert.Throws<InvalidOperationException>(() => configs.GetLevelPath(13)).Message);
    }

    [Theory]
    [InlineData(1, "d", "dabc")]
    [InlineData(2, "a", "bac")]
    [InlineData(2, "c", "acb")]
    [InlineData(5, "d", "abcd")]
    public void ALevelIsInserted(int position, string path, string order)
    {
        var configs = Read([("Chapter01", 1, "a"), ("Chapter01", 2, "b"), ("Chapter01", 3, "c")]);
        configs.InsertAtPosition(1, position, path);
        Assert.Equal(order, string.Concat(configs.ToJson().levels.Select(level => level.path)));
        Assert.Equal(Enumerable.Range(1, configs.FindAllByChapter(1).Count), configs.FindAllByChapter(1).Select(config => config.position));
    }

    private static LevelConfigs Read(IEnumerable<(string Chapter, int Position, string Path)> entries) =>
        LevelLoader.ReadLevelConfigs(System.Text.Json.JsonSerializer.Serialize(new LevelsJson
        {
            levels = [.. entries.Select(entry => new LevelsLevelJson { chapter = entry.Chapter, position = entry.Position, path = entry.Path })],
        }));
}
