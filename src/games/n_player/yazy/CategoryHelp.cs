namespace Corvane.NPlayers.Yazy;

/// <summary>Explains a category in a bubble beside its row, while everything else is darkened.</summary>
public sealed class CategoryHelp : Component
{
    private const float Shade = 0.55f;
    private const float Distance = 40;

    /// <summary>How far the bubble's middle keeps from the row's, so that it stays in the window.</summary>
    private const float Reach = 230;

    /// <summary>In front of everything else on the table.</summary>
    private const int OpenOrder = 20;

    private Row? focused;
    private int closedOrder;
    private int ownIndex;
    private bool isFading;

    public Canvas Sheet { get; set; } = null!;

    /// <summary>Lies over the sheet and takes the taps.</summary>
    public Image overlay { get; set; } = null!;

    public CanvasGroup tutorialCanvasGroup { get; set; } = null!;

    public Label tutorialText { get; set; } = null!;

    /// <summary>The bubble's corner that points to the row.</summary>
    public RectTransform Tail { get; set; } = null!;

    public float overlayDuration { get; set; } = 0.2f;

    public bool IsOpen => focused is not null;

    public void Focus(Row row)
    {
        focused = row;
        (closedOrder, Sheet.Order) = (Sheet.Order, OpenOrder);
        tutorialText.Text = row.tutorialMessage;
        ownIndex = row.Transform.SiblingIndex;
        row.Transform.SiblingIndex = overlay.Transform.SiblingIndex;
        overlay.Owner.Active = tutorialCanvasGroup.Owner.Active = true;
        Fade(0, 1, () => isFading = false);
    }

    /// <summary>Closes the bubble, once it is fully there.</summary>
    public void Unfocus()
    {
        if (!isFading) Fade(1, 0, Close);
    }

    /// <summary>The rows change places with the window's shape.</summary>
    protected override void OnLateFrame()
    {
        if (focused is not null) PointTo(focused.Rect());
    }

    private void PointTo(RectTransform row)
    {
        var place = row.AnchoredPosition;
        var tail = new Vector2(Math.Clamp(place.X, -Reach, Reach), (place.Y < 0 ? -1 : 1) * tutorialCanvasGroup.Rect().Size.Y / 2);
        var edge = MathF.Sign(tail.Y) * (row.Size.Y / 2 + Distance);
        Tail.AnchoredPosition = tail;
        tutorialCanvasGroup.Rect().AnchoredPosition = place - tail - new Vector2(0, edge);
    }

    private void Fade(float from, float to, Action done)
    {
        isFading = true;
        Show(from);
        TarselTween.Valore(Owner, from, to, overlayDuration).SetOnUpdate(Show).SetOnComplete(done);
    }

    private void Show(float share)
    {
        tutorialCanvasGroup.Alpha = share;
        overlay.Color = Palette.Ink.WithAlpha(Shade * share);
    }

    private void Close()
    {
        Sheet.Order = closedOrder;
        focused!.Transform.SiblingIndex = ownIndex;
        focused = null;
        overlay.Owner.Active = tutorialCanvasGroup.Owner.Active = false;
    }
}
