/// <summary>
/// Gives the catalogue as many columns as fit into the window. In a wide one, today's pick stands beside the first games
/// instead of lying over them.
/// </summary>
public sealed class CatalogueLayout : Component
{
    public const float ColumnGap = 18;
    public const float RowGap = 26;

    private const float Margin = 30;
    private const float PickColumns = 3;
    private const int LeastColumnsBeside = 2;

    private Vector2 arrangedFor;

    public RectTransform TopBar { get; set; } = null!;

    public RectTransform Content { get; set; } = null!;

    public RectTransform Pick { get; set; } = null!;

    /// <summary>The two forms of today's pick.</summary>
    public RectTransform LyingCard { get; set; } = null!;

    public RectTransform StandingCard { get; set; } = null!;

    /// <summary>The heading of the first games.</summary>
    public RectTransform FirstTitle { get; set; } = null!;

    public LayoutGroup FirstGames { get; set; } = null!;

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
        Content.Owner.Get<LayoutGroup>()!.Padding = ((window.X - width) / 2, Margin, 0, 6);
        foreach (var part in Content.Children) part.Owner.Rect().SizeDelta = part.Owner.Rect().SizeDelta with { X = width };
        PlacePick(width, columns >= PickColumns + LeastColumnsBeside ? PickColumns * Column : 0);
    }

    /// <param name="roomBeside">Width that it takes from the first games; 0 when it lies over them.</param>
    private void PlacePick(float width, float roomBeside)
    {
        var stands = roomBeside > 0;
        LyingCard.Owner.Active = !stands;
        StandingCard.Owner.Active = stands;
        var scale = width / LyingCard.Size.X;
        LyingCard.LocalScale = new Vector3(scale);
        Pick.SizeDelta = new Vector2(width, stands ? 0 : LyingCard.Size.Y * scale);
        FirstTitle.Stretch(left: 8 + roomBeside);
        FirstGames.FreeCorner = new Vector2(roomBeside, stands ? 2 * (GameTile.Height + RowGap) - RowGap : 0);
    }
}
