/// <summary>Gives the catalogue as many columns as fit into the window.</summary>
public sealed class CatalogueLayout : Component
{
    public const float ColumnGap = 18;
    public const float RowGap = 26;

    private const float Margin = 30;

    /// <summary>For the mark that keys leave around a button at the top.</summary>
    private const float RingRoom = 10;

    private Vector2 arrangedFor;

    public RectTransform TopBar { get; set; } = null!;

    public RectTransform Content { get; set; } = null!;

    protected override void OnEnabled() => Arrange();

    protected override void OnLateFrame() => Arrange();

    private void Arrange()
    {
        var window = Screen.Window.Size;
        if (window == arrangedFor) return;
        arrangedFor = window;
        const float Column = GameTile.Width + ColumnGap;
        var columns = (int)((window.X - 2 * Margin + ColumnGap + 0.5f) / Column);
        var width = columns * Column - ColumnGap;
        TopBar.SizeDelta = TopBar.SizeDelta with { X = width };
        Content.Owner.Get<LayoutGroup>()!.Padding = ((window.X - width) / 2, Margin, 0, RingRoom);
        foreach (var part in Content.Children) part.Owner.Rect().SizeDelta = part.Owner.Rect().SizeDelta with { X = width };
    }
}
