using System.Diagnostics;
using System.Reflection;

const float InPlay = 8;
const float Hour = 3600;

Assembly.Load("Shell");
Assembly.Load("Games");
// The log would tear the table apart.
Console.SetError(TextWriter.Null);
UserData.Folder = Directory.CreateTempSubdirectory("wide-awake-benchmark-").FullName;

// Every scene is a method below; one more line adds a scene.
Dictionary<string, Action> scenes = new()
{
    ["pictures"] = TurningPictures.Build,
    ["texts"] = ChangingTexts.Build,
    ["bodies"] = Bodies.Build,
    ["emitters"] = () => Emitters.Build(10),
    ["all together"] = () =>
    {
        TurningPictures.Build();
        Bodies.Build();
        Emitters.Build(5);
    },
};

Vector2[] windows = [Screen.Size, new(1920, 1080)];

Console.WriteLine(Measurement.Header);
foreach (var (name, build) in scenes)
{
    if (!IsWanted(name)) continue;
    EngineLoop.Reset();
    new SceneObject("camera").Add<Camera>(camera => camera.Size = 6.4f);
    build();
    var measurement = new Measurement(name);
    measurement.Take(EngineLoop.PlayFrame, isOver: () => false);
    Console.WriteLine(measurement);
}

var catalogue = new ShellCatalogue();
foreach (var game in catalogue.Games)
{
    if (!IsWanted(game.Id)) continue;
    foreach (var window in windows)
    {
        Display.WindowSize = window;
        Console.WriteLine(MeasureMatches(game, game.Id, movePeople: null));
    }

    Console.WriteLine(MeasureMatches(game, "  nobody moves", movePeople: () => { }));
    Display.WindowSize = Screen.Size;
}

if (IsWanted("catalogue")) LongCatalogue.Measure();

if (IsWanted("hour"))
{
    catalogue.StartMatch(catalogue.Games.First(game => game.Modes.Contains(StageMode.Two)), StageMode.Two, StageDifficulty.Medium);
    var start = Stopwatch.GetTimestamp();
    for (var end = Clock.RealNowExact + Hour; Clock.RealNowExact < end;) EngineLoop.PlayFrame();
    Console.WriteLine(FormattableString.Invariant(
        $"An hour of a match that nobody plays takes {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s."));
}

if (IsWanted("memory")) Console.WriteLine(Memory.Measure(catalogue));

Directory.Delete(UserData.Folder, recursive: true);

// One match may be too short.
Measurement MeasureMatches(StageGame game, string name, Action? movePeople)
{
    var measurement = new Measurement(name);
    for (var seed = 1; !measurement.IsComplete; seed++)
    {
        using var match = new StagedMatch(catalogue, game, StageOptions.Parse([game.Id, "--seed", $"{seed}"]), movePeople);
        match.PlayUntil(InPlay);
        measurement.Take(match.PlayFrame, isOver: () => match.Ending is not null);
    }

    return measurement;
}

bool IsWanted(string name) => args.Length == 0 || args.Contains(name);
