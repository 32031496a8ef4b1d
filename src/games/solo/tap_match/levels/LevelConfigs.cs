namespace Corvane.Lumira.TapMatch;

/// <summary>The list of levels: which chapter and position each one has, and their numbers from first to last.</summary>
public sealed partial class LevelConfigs
{
    public const string LEVELS_JSON_FILENAME = "Levels.json";

    private List<LevelConfig>? linear;
    private Dictionary<string, int>? numbers;

    /// <summary>A level's place, or its presence, has changed.</summary>
    public event Action<string> OnChanged = delegate { };

    public Dictionary<Chapter, List<LevelConfig>> levelConfigsByChapter { get; } = [];
    public Dictionary<string, LevelConfig> levelConfigsByPath { get; } = [];

    /// <summary>The levels as they are played. Later changes of the list don't change it.</summary>
    public List<LevelConfig> linearLevelConfigs => linear ??= [.. PlayedLevels()];

    public Dictionary<string, int> levelNumbersByPath =>
        numbers ??= linearLevelConfigs.Index().ToDictionary(entry => entry.Item.path, entry => entry.Index + 1);

    public string GetLevelPath(int levelNumber)
    {
        _ = levelNumbersByPath;
        return levelNumber >= 1 && levelNumber <= linearLevelConfigs.Count
            ? linearLevelConfigs[levelNumber - 1].path
            : throw new InvalidOperationException($"Invalid level number: {levelNumber}");
    }

    public int GetLevelNumber(string path)
    {
        if (levelNumbersByPath.TryGetValue(path, out var number)) return number;
        Log.Warning($"{path} is not part of linear levels.");
        return 0;
    }

    public LevelConfig? GetLevelConfig(string path) => levelConfigsByPath.GetValueOrDefault(path);

    public LevelConfig? FindByPath(string path) => GetLevelConfig(path);

    public int GetChapterNumber(string path) => GetLevelConfig(path)?.chapterNumber ?? 0;

    public string GetTrackingName(string path) => GetLevelConfig(path)?.trackingId ?? "N/A";

    /// <summary>Fills the chapter with free places as far as it takes.</summary>
    public LevelConfig FindOrInitialize(int chapterNumber, int position)
    {
        var configs = FindAllByChapter(chapterNumber);
        while (configs.Count < position) configs.Add(new LevelConfig { chapterNumber = chapterNumber, position = configs.Count + 1 });
        return configs[position - 1];
    }

    public List<LevelConfig> GetLevelConfigsByChapter(Chapter chapter)
    {
        if (!levelConfigsByChapter.TryGetValue(chapter, out var configs)) levelConfigsByChapter[chapter] = configs = [];
        return configs;
    }

    public List<LevelConfig> FindAllByChapter(int chapterNumber) => GetLevelConfigsByChapter(Chapter.FindByNumber(chapterNumber));

    public IEnumerable<LevelConfig> GetAllSorted()
    {
        foreach (var configs in levelConfigsByChapter.Values)
        {
            SortByPosition(configs);
            foreach (var config in configs.Where(config => !config.isEmpty)) yield return config;
        }
    }

    /// <summary>The first free place of a chapter that isn't full.</summary>
    public LevelConfig? FindOrInitializeFirstAvailable() =>
        levelConfigsByChapter.Keys.ToArray()
            .Where(chapter => levelConfigsByChapter[chapter].Count != chapter.levelsCount)
            .SelectMany(chapter => Enumerable.Range(1, chapter.levelsCount).Select(position => FindOrInitialize(chapter.number, position)))
            .FirstOrDefault(config => config.isEmpty);

    private static void SortByPosition(List<LevelConfig> configs)
    {
        var sorted = configs.OrderBy(config => config.position).ToArray();
        configs.Clear();
        configs.AddRange(sorted);
    }

    private IEnumerable<LevelConfig> PlayedLevels() =>
        levelConfigsByChapter
            .Where(entry => entry.Key.number is >= 1 and <= Chapter.CHAPTERS_COUNT)
            .OrderBy(entry => entry.Key.number)
            .SelectMany(entry => entry.Value.Where(config => !config.isEmpty).OrderBy(config => config.position).Take(entry.Key.levelsCount));
}
