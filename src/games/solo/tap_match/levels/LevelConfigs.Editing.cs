namespace Corvane.Lumira.TapMatch;

public sealed partial class LevelConfigs
{
    public void Remove(string path)
    {
        if (!levelConfigsByPath.Remove(path, out var config)) return;
        var chapter = Chapter.FindByNumber(config.chapterNumber);
        GetLevelConfigsByChapter(chapter).Remove(config);
        FixPositions(chapter);
        OnChanged(path);
    }

    /// <summary>Counts the chapter's positions anew, in the order of its list.</summary>
    public void FixPositions(Chapter chapter)
    {
        foreach (var (index, config) in GetLevelConfigsByChapter(chapter).Index())
        {
            if (config.position == index + 1) continue;
            config.position = index + 1;
            if (!config.isEmpty) OnChanged(config.path);
        }
    }

    public void ReplaceAtPosition(int chapterNumber, int position, string path)
    {
        var config = FindOrInitialize(chapterNumber, position);
        if (config.path == path) return;
        Remove(path);
        if (!config.isEmpty)
        {
            levelConfigsByPath.Remove(config.path);
            OnChanged(config.path);
        }

        config.path = path;
        if (config.isEmpty) return;
        levelConfigsByPath[path] = config;
        OnChanged(path);
    }

    public void InsertAtPosition(int chapterNumber, int position, string path)
    {
        // The level leaves its former place, so that those behind it move up.
        if (FindByPath(path) is { } config && config.chapterNumber == chapterNumber && config.position < position) position++;
        var configs = FindAllByChapter(chapterNumber);
        if (position <= configs.Count) configs.Insert(position - 1, new LevelConfig { chapterNumber = chapterNumber });
        else FindOrInitialize(chapterNumber, position);
        FixPositions(Chapter.FindByNumber(chapterNumber));
        ReplaceAtPosition(chapterNumber, position, path);
    }

    public LevelsJson ToJson() => new()
    {
        levels =
        [
            .. levelConfigsByChapter.OrderBy(entry => entry.Key.number).SelectMany(entry =>
            {
                SortByPosition(entry.Value);
                return entry.Value.Where(config => !config.isEmpty).Select((config, index) => new LevelsLevelJson
                {
                    chapter = $"Chapter{entry.Key.number:00}",
                    position = index + 1,
                    path = config.path,
                });
            }),
        ],
    };
}
