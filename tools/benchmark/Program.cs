using System.Diagnostics;
using System.Reflection;

const int WarmUpFrames = 120;
const int Frames = 600;
const float LongestMatch = 16;
const float Hour = 3600;
Vector2[] windows = [new(1920, 1080), Screen.Size];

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

Console.WriteLine($"{"milliseconds a frame",-34}{SceneCosts.Header}");
foreach (var (name, build) in scenes)
{
    Measure(name, costs =>
    {
        EngineLoop.Reset();
        new SceneObject("camera").Add<Camera>(camera => camera.Size = 6.4f);
        build();
        for (var frame = -WarmUpFrames; frame < Frames; frame++) costs.Run(EngineLoop.PlayFrame, counts: frame >= 0);
    });
}

var catalogue = new ShellCatalogue();
foreach (var game in catalogue.Games)
{
    Measure(game.Id, costs =>
    {
        // Short matches are played one after the other.
        for (var seed = 1; costs.Frames < Frames; seed++)
        {
            using var match = new StagedMatch(catalogue, game, StageOptions.Parse([game.Id, "--seed", $"{seed}"])) { Costs = costs };
            match.PlayUntil(LongestMatch);
        }
    });
}

if (IsWanted("catalogue")) LongCatalogue.Measure();

if (IsWanted("sounds")) Console.WriteLine(SlowestSound.Measure());

if (IsWanted("hour"))
{
    catalogue.StartMatch(catalogue.Games.First(game => game.Modes.Contains(PlayMode.Two)), PlayMode.Two, StageDifficulty.Medium);
    var start = Stopwatch.GetTimestamp();
    for (var end = Clock.RealNowExact + Hour; Clock.RealNowExact < end;) EngineLoop.PlayFrame();
    Console.WriteLine(FormattableString.Invariant(
        $"An hour of a match that nobody plays takes {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s."));
}

Display.WindowSize = windows[0];
if (IsWanted("memory")) Console.WriteLine(Memory.Measure(catalogue));

Directory.Delete(UserData.Folder, recursive: true);

void Measure(string name, Action<SceneCosts> play)
{
    if (!IsWanted(name)) return;
    foreach (var window in windows)
    {
        Display.WindowSize = window;
        using var costs = new SceneCosts();
        play(costs);
        Console.WriteLine($"{name,-24}{$"{window.X}x{window.Y}",-10}{costs}");
    }
}

bool IsWanted(string name) => args.Length == 0 || args.Contains(name);
