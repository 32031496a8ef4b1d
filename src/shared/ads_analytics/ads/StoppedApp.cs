namespace Corvane.Shared.Ads;

/// <summary>The program standing still behind an ad: no camera or canvas draws, no sound plays, no game time passes.</summary>
internal sealed class StoppedApp
{
    private readonly List<Component> hidden = [.. Scenes.FindAll<Camera>(), .. Scenes.FindAll<Canvas>()];

    public StoppedApp()
    {
        hidden.RemoveAll(component => !component.Enabled);
        foreach (var component in hidden) component.Enabled = false;
        Sound.Paused = true;
        Clock.StandsStill = true;
    }

    /// <summary>Brings back what ran before and still exists. A match may rest by now: then its sounds do, too.</summary>
    public void Restore()
    {
        Clock.StandsStill = false;
        Sound.Paused = Intermission.IsOn;
        foreach (var component in hidden.Where(component => component.Exists())) component.Enabled = true;
    }
}
