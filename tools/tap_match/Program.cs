using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using Corvane.Lumira.TapMatch.Making;

// Makes all levels anew, always the same ones, and says for each chapter how hard they are.
const int Seed = 64;
const int LevelsOfLetter = 20;
const int DealsToSolve = 5;
const int DealsToPlay = 40;

var folder = args is [var given] ? given : "src/games/solo/tap_match/64_TAPMATCH/Levels";
var format = new JsonSerializerOptions
{
    WriteIndented = true,
    DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
    Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
};

Randomness.Seed(Seed);
foreach (var old in Directory.EnumerateFiles(folder, "*.json")) File.Delete(old);
var shapes = Shape.ReadAll();
var queue = new ShapeQueue(shapes);
var designer = new Designer();
var list = new LevelConfigs();
for (var number = 1; number <= Chapter.CHAPTERS_COUNT; number++)
{
    var chapter = Chapter.FindByNumber(number);
    var levels = new List<LevelJson>();
    for (var position = 1; position <= chapter.levelsCount; position++)
    {
        var levelNumber = chapter.firstLevelNumber + position - 1;
        var goal = Goal.Of(chapter, position);
        var level = levelNumber == 1 ? designer.DesignFirst(shapes[0])
            : designer.Design(levelNumber % LevelsOfLetter == 0 ? queue.NextLetter() : queue.Next(goal), goal);
        levels.Add(level);
        list.ReplaceAtPosition(number, position, $"{number:00}-{position:00}.json");
        Write(list.FindOrInitialize(number, position).path, level);
    }

    Report(chapter, levels);
}

Write(LevelConfigs.LEVELS_JSON_FILENAME, list.ToJson());

void Write<T>(string name, T content) => File.WriteAllText(Path.Combine(folder, name), JsonSerializer.Serialize(content, format) + "\n");

static void Report(Chapter chapter, List<LevelJson> levels)
{
    var tiles = levels.ConvertAll(level => Trial.Deal(level).allTiles.Count);
    var solved = levels.Sum(level => Enumerable.Range(0, DealsToSolve).Count(_ => Solver.Solve(new Board(Trial.Deal(level))) is not null));
    var waves = levels.Select(level => Trial.Losses(level, DealsToPlay)).Chunk(Goal.LevelsOfWave);
    Console.WriteLine($"""
        chapter {chapter.number}: {levels.Count} levels of {tiles.Min()} to {tiles.Max()} tiles and {levels.Min(level => level.iconsCount)} to {levels.Max(level => level.iconsCount)} pictures
          solved {solved} of {levels.Count * DealsToSolve} deals; a casual player loses, in %:
          {string.Join(" | ", waves.Select(wave => string.Join(' ', wave.Select(losses => $"{100 * losses:0}"))))}
        """);
}
