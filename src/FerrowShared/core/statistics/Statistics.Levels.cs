namespace Corvane.FerrowShared;

/// <content>The level that a player reached, in one language or in all.</content>
public sealed partial class Statistics
{
    private const int NoLevel = -1;

    public static void NoteLevel(string gameId, Difficulty difficulty, int level, Language? language = null)
    {
        if (language is { } spoken)
        {
            model.SetInt(LanguageKey(gameId), (int)spoken);
            model.SetInt(LevelKey(gameId, difficulty, (int)spoken), level);
        }
        else
        {
            model.SetInt(LevelKey(gameId, difficulty), level);
        }
    }

    /// <summary>-1 when none was noted.</summary>
    public static int GetLevel(string gameId, Difficulty difficulty) => model.GetInt(LevelKey(gameId, difficulty), NoLevel);

    /// <summary>In the language of the last level; -1 when none was noted with one.</summary>
    public static int GetLevelForGameWithLanguage(string gameId, Difficulty difficulty)
    {
        var language = model.GetInt(LanguageKey(gameId), NoLevel);
        return language == NoLevel ? NoLevel : model.GetInt(LevelKey(gameId, difficulty, language), NoLevel);
    }

    public static void ClearLevel(string gameId, Difficulty difficulty) => model.Remove(LevelKey(gameId, difficulty));

    private static string LanguageKey(string gameId) => $"stats_language_{gameId}";

    private static string LevelKey(string gameId, Difficulty difficulty) => $"stats_level_{gameId}_{difficulty}";

    private static string LevelKey(string gameId, Difficulty difficulty, int language) => $"stats_level_for_lang_{gameId}_{difficulty}_{language}";
}
