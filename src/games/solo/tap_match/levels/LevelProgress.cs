namespace Corvane.Lumira.TapMatch;

/// <summary>How often a level was played since the program started.</summary>
public sealed class LevelProgress
{
    private static readonly Dictionary<int, LevelProgress> ByLevelNumber = [];

    private LevelProgress(int levelNumber) => this.levelNumber = levelNumber;

    /// <summary>Whether a level was lost up to the one that comes next.</summary>
    public static bool hasLostBefore => FindAll().Any(progress => progress.lostCount > 0);

    public int levelNumber { get; }
    public int startedCount { get; set; }
    public int playedCount { get; private set; }
    public int solvedCount { get; private set; }
    public int lostCount { get; private set; }

    public static LevelProgress FindOrInitializeByLevelNumber(int levelNumber)
    {
        if (!ByLevelNumber.TryGetValue(levelNumber, out var progress)) ByLevelNumber[levelNumber] = progress = new LevelProgress(levelNumber);
        return progress;
    }

    /// <summary>From level 1 to the one that comes next.</summary>
    public static IEnumerable<LevelProgress> FindAll() =>
        Enumerable.Range(1, TapMatchUser.instance.currentLevelNumberCapped).Select(FindOrInitializeByLevelNumber);

    public void LevelFinished(Level level)
    {
        playedCount++;
        if (level.finishReason == Level.FinishReason.Success) solvedCount++;
        else lostCount++;
    }
}
