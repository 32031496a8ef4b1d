namespace Corvane.Shared;

/// <summary>The hub of this collection's own events: matches.</summary>
public sealed class Tracking : TrackingBase
{
    private Tracking()
    {
    }

    public delegate void LevelBeginHandler(
        string levelName, string levelPlayType, string levelDifficulty, int levelNumber, float menuTime);

    public delegate void LevelQuitHandler(
        string levelName, string levelPlayType, string levelDifficulty, int levelNumber, float levelTime);

    public delegate void LevelFinishedHandler(
        string levelName, string levelPlayType, string levelDifficulty, int levelNumber, float levelTime, string levelWinner);

    public static event LevelBeginHandler? OnLevelBegin;

    public static event LevelQuitHandler? OnLevelQuit;

    public static event LevelFinishedHandler? OnLevelFinished;

    /// <summary>Milliseconds a move, and how many moves ahead.</summary>
    public static event Action<float, float>? OnChess2BotStats;

    public static Tracking instance { get; } = new();

    public void TrackLevelBegin(
        string levelName, string levelPlayType, string levelDifficulty, int levelNumber, float menuTime) =>
        Track(OnLevelBegin, levelName, levelPlayType, levelDifficulty, levelNumber, menuTime);

    public void TrackLevelQuit(
        string levelName, string levelPlayType, string levelDifficulty, int levelNumber, float levelTime) =>
        Track(OnLevelQuit, levelName, levelPlayType, levelDifficulty, levelNumber, levelTime);

    public void TrackLevelFinished(
        string levelName, string levelPlayType, string levelDifficulty, int levelNumber, float levelTime, string levelWinner) =>
        Track(OnLevelFinished, levelName, levelPlayType, levelDifficulty, levelNumber, levelTime, levelWinner);

    public void TrackChess2BotStats(float avgTime, float avgDepth) => Track(OnChess2BotStats, avgTime, avgDepth);
}
