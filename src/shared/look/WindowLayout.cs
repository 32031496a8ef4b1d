/// <summary>Tells a game or a menu how to lay itself out, at once and whenever a changed window calls for another layout.</summary>
internal sealed class WindowLayout<T> : Component
{
    private bool isArranged;
    private T? layout;

    /// <summary>What the layout depends on, such as whether the window is wide.</summary>
    public Func<T> Ask { get; set; } = null!;

    public Action<T> Arrange { get; set; } = null!;

    protected override void OnCreated() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        var next = Ask();
        if (isArranged && EqualityComparer<T>.Default.Equals(next, layout)) return;
        (isArranged, layout) = (true, next);
        Arrange(next);
    }
}
