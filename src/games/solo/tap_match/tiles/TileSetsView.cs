using System.Text.RegularExpressions;

namespace Corvane.Lumira.TapMatch;

/// <summary>All tile sets: one for each chapter, and those that a single level has for itself.</summary>
public sealed partial class TileSetsView : SingletonBaseView<TileSetsView>
{
    private readonly Dictionary<string, TileSetView> tileSetViewsByLevelPosition = [];

    public TileSetView GetTileSetView(string levelPath)
    {
        var level = LevelLoader.levelConfigs.GetLevelConfig(levelPath)!;
        var chapterName = $"Chapter{level.chapterNumber:00}";
        return tileSetViewsByLevelPosition.GetValueOrDefault($"{chapterName}-Level{level.position:00}") ?? tileSetViewsByLevelPosition[chapterName];
    }

    public TileSetView GetFirstChapterTileSetView() => tileSetViewsByLevelPosition["Chapter01"];

    public TileSetView GetLastChapterTileSetView() => tileSetViewsByLevelPosition[$"Chapter{Chapter.CHAPTERS_COUNT:00}"];

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var set in Owner.GetAllInChildren<TileSetView>())
        {
            if (!SetName().IsMatch(set.Owner.Name)) throw new InvalidOperationException($"Invalid name: {set.Owner.Name}");
            tileSetViewsByLevelPosition.Add(set.Owner.Name, set);
        }
    }

    [GeneratedRegex(@"^Chapter\d\d(-Level\d\d)?$")]
    private static partial Regex SetName();
}
