/// <summary>Gives a part of a screen another place while the window is wide.</summary>
public sealed class WideMenuPlace : Component
{
    private Vector2 arrangedFor;
    private (Vector2 Place, Vector2 Size, float TextSize)? usual;

    /// <summary>Distance from the middle of its parent.</summary>
    public Vector2 Place { get; set; }

    /// <summary>Without one it keeps its own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Size of the text in it; without one it stays as it is.</summary>
    public float? TextSize { get; set; }

    /// <summary>Moves it on by this share of the way to the window's right edge, or to the left one when negative.</summary>
    public float TowardsEdge { get; set; }

    protected override void OnEnabled() => Arrange();

    protected override void OnLateFrame() => Arrange();

    private void Arrange()
    {
        var window = Display.WindowSize;
        if (window == arrangedFor) return;
        arrangedFor = window;
        var part = this.Rect();
        var text = TextSize is null ? null : GetInChildren<Label>(includeInactive: true);
        usual ??= (part.AnchoredPosition, part.SizeDelta, text?.Size ?? 0);
        var (place, size, textSize) = usual.Value;
        if (Display.IsWideForMenus)
        {
            var toEdge = Screen.Height / 2 * window.X / window.Y;
            (place, size, textSize) = (Place + new Vector2(TowardsEdge * toEdge, 0), Size ?? size, TextSize ?? 0);
        }

        part.AnchoredPosition = place;
        part.SizeDelta = size;
        if (text is not null) text.Size = textSize;
    }
}
