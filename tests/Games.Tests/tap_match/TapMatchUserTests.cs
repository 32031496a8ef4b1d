using Corvane.Lumira.TapMatch;

public sealed class TapMatchUserTests : IDisposable
{
    private const string LevelNumber = "GameUser.64_TAPMATCH.levelNumber";

    private readonly LevelConfigs levelsBefore = LevelLoader.levelConfigs;

    private static TapMatchUser User => TapMatchUser.instance;

    public void Dispose() => LevelLoader.levelConfigs = levelsBefore;

    [Theory]
    [InlineData(0, 1)]
    [InlineData(520, 520)]
    [InlineData(521, 51)]
    [InlineData(990, 520)]
    [InlineData(991, 51)]
    public void AfterTheLastLevelPlayGoesOnBehindTheFirstFifty(int reached, int played)
    {
        Preferences.SetInt(LevelNumber, reached);
        Assert.Equal(played, User.currentLevelNumberCapped);
    }

    [Fact]
    public void AShortListOfLevelsIsPlayedAgain()
    {
        LevelLoader.levelConfigs = new LevelConfigs();
        LevelLoader.levelConfigs.ReplaceAtPosition(1, 1, "a");
        LevelLoader.levelConfigs.ReplaceAtPosition(2, 1, "b");
        Preferences.SetInt(LevelNumber, 2);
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
        Assert.Equal(expected, User.hasEverLost);
        User.hasEverLost = !expected;
        User.Save();
        Assert.Equal(expected ? 0 : 1, Preferences.GetInt("TapMatch.TapMatchUser.hasEverLost"));
    }
}
