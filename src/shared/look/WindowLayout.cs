/// <summary>Tells a game or a menu how to lay itself out, at once and whenever the window becomes wide or upright.</summary>
internal sealed class WindowLayout : Component
{
    private bool? arrangedFor;

    /// <summary>Wide enough for it.</summary>
    public Func<bool> IsWide { get; set; } = null!;

    /// <summary>Told whether the window is wide.</summary>
    public Action<bool> Arrange { get; set; } = null!;

    protected override void OnCreated() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        var isWide = IsWide();
        if (arrangedFor == isWide) return;
        arrangedFor = isWide;
        Arrange(isWide);
    }
}
