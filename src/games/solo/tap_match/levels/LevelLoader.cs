using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Corvane.Lumira.TapMatch;

/// <summary>Reads the list of levels and the levels themselves. tools/tap_match makes their files.</summary>
public static partial class LevelLoader
{
    private const string Folder = "64_TAPMATCH/Levels/";
    private const int StandardInitializeStackSize = 5;

    private static LevelConfigs? configs;

    public static event Action<Level> OnLevelLoaded = delegate { };

    public static LevelConfigs levelConfigs
    {
        get => configs ??= ReadLevelConfigs(FileUtil.LoadTextFile(Folder + LevelConfigs.LEVELS_JSON_FILENAME));
        set => configs = value;
    }

    public static Level LoadLevel(string path, LevelInitializer? levelInitializer)
    {
        var levelJson = LoadLevelJson(path) ?? throw new FileNotFoundException($"There is no level {path}.");
        return Build(levelJson, levelInitializer, path);
    }

    public static Level LoadLevel(int levelNumber, LevelInitializer? levelInitializer) =>
        LoadLevel(levelConfigs.GetLevelPath(levelNumber), levelInitializer);

    public static Level LoadLevel(int chapterNumber, int position, LevelInitializer? levelInitializer) =>
        LoadLevel(levelConfigs.FindOrInitialize(chapterNumber, position).path, levelInitializer);

    public static Level LoadLevel(LevelJson levelJson, LevelInitializer? levelInitializer) => Build(levelJson, levelInitializer, "");

    public static LevelJson? LoadLevelJson(string path) => LoadLevelJsonString(FileUtil.LoadTextFile(Folder + path));

    public static LevelJson? LoadLevelJsonString(string? text) =>
        string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize(text, LevelFormat.Default.LevelJson);

    public static int GetLevelNumber(string path) => levelConfigs.GetLevelNumber(path);

    public static string GetTrackingName(string path) => levelConfigs.GetTrackingName(path);

    public static int GetChapterNumber(string path) => levelConfigs.GetChapterNumber(path);

    /// <summary>Lays the tiles of a row, whose height is counted in tiles.</summary>
    public static void SetRow(Layer layer, int y, string rowString)
    {
        foreach (var (column, cell) in WhiteSpace().Split(rowString).Index())
        {
            var match = Cell().Match(cell);
            if (!match.Success) throw new FormatException($"Wrong tile format: {cell}");
            var shortType = match.Groups[2].Value;
            if (shortType == "_") continue;

            var offset = match.Groups[1].Success ? match.Groups[1].Value : "00";
            var icon = match.Groups[3].Value;
            var tile = TileFactory.NewInstanceByShortType(shortType);
            tile.level = layer.level;
            tile.x = ParseNumber(offset[..1]) + Level.TILE_SIZE * column;
            tile.y = ParseNumber(offset[1..]) + Level.TILE_SIZE * y;
            tile.name = $"Tile_L{layer.index}_Y{tile.y}_X{tile.x}";
            if (icon.Length > 0) tile.iconNumber = ParseNumber(icon);
            tile.layer = layer;
            layer.level.allTiles.Add(tile);
        }
    }

    /// <summary>A tile from the name of its class, which may be followed by something in brackets.</summary>
    public static Tile InstantiateTile(Level level, string tileString)
    {
        var match = TileText().Match(tileString);
        if (!match.Success) throw new FormatException($"Cannot parse tile: {tileString}");
        var tile = TileFactory.NewInstance(match.Groups[1].Value);
        tile.level = level;
        return tile;
    }

    internal static LevelConfigs ReadLevelConfigs(string? text)
    {
        var read = new LevelConfigs();
        if (string.IsNullOrEmpty(text) || JsonSerializer.Deserialize(text, LevelFormat.Default.LevelsJson) is not { } list)
        {
            Log.Warning("No Levels.json!");
            return read;
        }

        foreach (var entry in list.levels)
        {
            var match = ChapterName().Match(entry.chapter);
            if (!match.Success) continue;
            var config = read.FindOrInitialize(ParseNumber(match.Groups[1].Value), entry.position);
            config.path = entry.path;
            read.levelConfigsByPath[entry.path] = config;
        }

        return read;
    }

    private static Level Build(LevelJson levelJson, LevelInitializer? levelInitializer, string path)
    {
        var level = new Level { path = path, levelJson = levelJson, levelInitializer = levelInitializer };
        if (levelJson.iconsCount == 0) levelJson.iconsCount = Level.ICON_NUMBERS_COUNT;
        if (levelJson.initializeStackSize == 0) levelJson.initializeStackSize = StandardInitializeStackSize;

        foreach (var layerJson in levelJson.layers)
        {
            var layer = level.GetFirstEmptyLayer();
            foreach (var (index, row) in layerJson.rows.Index()) SetRow(layer, Level.HEIGHT - 1 - index, row);
        }

        if (levelInitializer is not null) level.Initialize();
        level.Validate();
        OnLevelLoaded(level);
        return level;
    }

    private static int ParseNumber(string digits) => int.Parse(digits, NumberStyles.None, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\s+")]
    private static partial Regex WhiteSpace();

    [GeneratedRegex(@"^(\d\d)?(\w)(.*)?$")]
    private static partial Regex Cell();

    [GeneratedRegex(@"^(\w+)(\((.*)\))?$")]
    private static partial Regex TileText();

    [GeneratedRegex(@"^Chapter(\d\d)$")]
    private static partial Regex ChapterName();
}
