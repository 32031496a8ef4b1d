/// <summary>Lets the window fill the screen, and follows when a key or the system does so.</summary>
public sealed class FullScreenSwitch : Component
{
    private bool isFullScreen;

    public Toggle toggle { get; set; } = null!;

    protected override void OnCreated() => toggle.Changed += on => Services.Desktop.IsFullScreen = on;

    protected override void OnFrame()
    {
        // The system takes its time to follow the switch.
        if (isFullScreen == Services.Desktop.IsFullScreen) return;
        isFullScreen = !isFullScreen;
        toggle.IsOn = isFullScreen;
    }
}
