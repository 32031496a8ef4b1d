namespace Corvane.Shared.Ads;

/// <summary>The program standing still behind an ad: no camera or canvas draws, no sound plays, no game time passes.</summary>
internal sealed class StoppedApp
{
    private readonly List<Component> hidden = [.. Scenes.FindAll<Camera>(), .. Scenes.FindAll<Canvas>()];
    private readonly float timeScale = Clock.TimeScale;

    public StoppedApp()
    {
        hidden.RemoveAll(component => !component.Enabled);
        foreach (var component in hidden) component.Enabled = false;
        Sound.Paused = true;
        Clock.TimeScale = 0;
    }

    /// <summary>Brings back what ran before and still exists.</summary>
    public void Restore()
    {
        Clock.TimeScale = timeScale;
        Sound.Paused = false;
        foreach (var component in hidden.Where(component => component.Exists())) component.Enabled = true;
    }
}
