using System.Reflection;

// The first vector picture takes far longer than any other, so it is drawn while the window opens.
_ = Task.Run(() =>
{
    var icon = AppIcon.Draw();
    MainThread.Post(() => GameWindow.Current?.SetIcon(icon));
});

// Scenes and templates are found in loaded assemblies only.
Assembly.Load("Shell");
Assembly.Load("Games");

using var window = OpenWindow();
if (window is null) return 1;
Services.Connect();
SoundOutput.Open();
Scenes.Load("Loader");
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
        return null;
    }
}
