/// <summary>Tells a game how to lay itself out, at once and whenever the window becomes wide or upright.</summary>
internal sealed class WindowLayout : Component
{
    private bool? arrangedFor;

    /// <summary>Told whether the window is wide.</summary>
    public Action<bool> Arrange { get; set; } = null!;

    protected override void OnCreated() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        if (arrangedFor == Display.IsWideForGames) return;
        arrangedFor = Display.IsWideForGames;
        Arrange(Display.IsWideForGames);
    }
}
