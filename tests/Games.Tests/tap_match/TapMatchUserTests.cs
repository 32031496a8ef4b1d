using Corvane.Lumira.TapMatch;

public sealed class TapMatchUserTests : IDisposable
{
    private const string LevelNumber = "GameUser.64_TAPMATCH.levelNumber";

    private static readonly TapMatchUser User = TapMatchUser.instance;
    private readonly int levelNumberBefore = User.currentLevelNumberUncapped;
    private readonly LevelConfigs levelsBefore = LevelLoader.levelConfigs;

    public void Dispose()
    {
        StartFrom(levelNumberBefore);
        LevelLoader.levelConfigs = levelsBefore;
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(520, 520)]
    [InlineData(521, 51)]
    [InlineData(990, 520)]
    [InlineData(991, 51)]
    public void AfterTheLastLevelPlayGoesOnBehindTheFirstFifty(int reached, int played)
    {
        StartFrom(reached);
        Assert.Equal(played, User.currentLevelNumberCapped);
    }

    [Fact]
    public void AShortListOfLevelsIsPlayedAgain()
    {
        LevelLoader.levelConfigs = new LevelConfigs();
        LevelLoader.levelConfigs.ReplaceAtPosition(1, 1, "a");
        LevelLoader.levelConfigs.ReplaceAtPosition(2, 1, "b");
        StartFrom(2);
        Assert.Equal((2, 2), (User.currentLevelNumberCapped, User.currentChapterNumber));
        User.IncreaseLevelNumber();
        Assert.Equal((1, 1), (User.currentLevelNumberCapped, User.currentChapterNumber));
        Assert.Equal(3, Preferences.GetInt(LevelNumber));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void AFirstLossIsRemembered(int stored, bool expected)
    {
        Preferences.SetInt("TapMatch.TapMatchUser.hasEverLost", stored);
        User.Load();
        Assert.Equal(expected, User.hasEverLost);
        User.hasEverLost = !expected;
        User.Save();
        Assert.Equal(expected ? 0 : 1, Preferences.GetInt("TapMatch.TapMatchUser.hasEverLost"));
    }

    private static void StartFrom(int levelNumber)
    {
        Preferences.SetInt(LevelNumber, levelNumber);
        GameUser.FindOrInitialize(TapMatchUser.GAME_ID).Load();
    }
}
