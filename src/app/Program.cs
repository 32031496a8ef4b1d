using System.Reflection;
using Corvane.Shared;

// Scenes, templates and pictures are found in loaded assemblies only.
Assembly.Load("Shell");
Assembly.Load("Games");
if (args is ["--prepare", var file])
{
    PreparedDrawings.Write(file);
    return 0;
}

var game = args.Length == 0 ? null : Catalogue.All.FirstOrDefault(game => game.id == args[0]);
if (args.Length > 0 && game is null)
{
    Console.Error.WriteLine($"There is no game {args[0]}. ./stage --list names them all.");
    return 2;
}

var modes = game?.Modes.ToDictionary(mode => mode.ToString().ToLowerInvariant()) ?? [];
var mode = args.ElementAtOrDefault(1) ?? modes.Keys.FirstOrDefault("");
if (game is not null && !modes.ContainsKey(mode))
{
    Console.Error.WriteLine($"{game.id} has no mode {mode}. It has: {string.Join(", ", modes.Keys)}.");
    return 2;
}

using var claim = DataClaim.TryTake(wanted: GameWindow.Raise, SilentProgram.MayEnd);
if (claim is null) return 0;

using var window = OpenWindow();
if (window is null) return 1;
window.Raised += claim.Answer;
window.SetIcon(AppIcon.Draw());
Services.Connect();

// A network for ads, a cloud or analytics are given here.
new OutsideServices().Connect();
SoundOutput.Open();
Scenes.Load("Loader");
if (game is not null) new SceneObject("First match").Add<FirstMatch>(match => (match.Game, match.Mode) = (game, modes[mode]));
window.Run();
SoundOutput.Close();
return 0;

static GameWindow? OpenWindow()
{
    try
    {
        return new GameWindow("Wide Awake", Palette.Floors.Shell.Base);
    }
    catch (InvalidOperationException failure)
    {
        Console.Error.WriteLine(failure.Message);
        MessageWindow.Tell(Texts.Name, Texts.NoWindow);
        return null;
    }
}
