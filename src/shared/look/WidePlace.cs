/// <summary>Gives a part of a screen another place while the window is wide.</summary>
public sealed class WidePlace : Component
{
    /// <summary>From 5 : 4 on. There, 800 units lie on either side of the window's middle.</summary>
    private const float LeastShape = 1.25f;

    private Vector2 arrangedFor;
    private (Vector2 Place, Vector2 Size)? usual;

    public static bool IsWindowWide => Display.WindowSize.X >= LeastShape * Display.WindowSize.Y;

    /// <summary>Distance from the middle of its parent, or of the window's edge.</summary>
    public Vector2 Place { get; set; }

    /// <summary>Without one it keeps its own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>The window's edge to which it keeps its distance: -1 for the left one, 1 for the right one.</summary>
    public int Edge { get; set; }

    protected override void OnEnabled() => Arrange();

    protected override void OnLateFrame() => Arrange();

    private void Arrange()
    {
        var window = Display.WindowSize;
        if (window == arrangedFor) return;
        arrangedFor = window;
        var part = this.Rect();
        usual ??= (part.AnchoredPosition, part.SizeDelta);
        var edge = Edge * Screen.Height / 2 * window.X / window.Y;
        part.AnchoredPosition = IsWindowWide ? Place + new Vector2(edge, 0) : usual.Value.Place;
        part.SizeDelta = IsWindowWide ? Size ?? usual.Value.Size : usual.Value.Size;
    }
}
