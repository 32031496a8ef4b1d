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

Console.WriteLine(Measurement.Header);
foreach (var (name, build) in scenes)
{
    if (!IsWanted(name)) continue;
    EngineLoop.Reset();
    new SceneObject("camera").Add<Camera>(camera => camera.Size = 6.4f);
    build();
    Console.WriteLine($"{name,-24}{Measurement.Take(EngineLoop.PlayFrame, isOver: () => false)}");
}

var catalogue = new ShellCatalogue();
foreach (var game in catalogue.Games)
{
    if (!IsWanted(game.Id)) continue;
    using var match = new StagedMatch(catalogue, game, new StageOptions());
    match.PlayUntil(InPlay);
    Console.WriteLine($"{game.Id,-24}{Measurement.Take(match.PlayFrame, isOver: () => match.Ending is not null)}");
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

bool IsWanted(string name) => args.Length == 0 || args.Contains(name);
