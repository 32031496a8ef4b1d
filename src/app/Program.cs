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

using var window = new GameWindow("Wide Awake", Palette.Floors.Shell.Base);
Services.Connect();
SoundOutput.Open();
Scenes.Load("Loader");
window.Run();
SoundOutput.Close();
