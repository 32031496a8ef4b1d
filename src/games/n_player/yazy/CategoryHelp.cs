namespace Corvane.NPlayers.Yazy;

/// <summary>Explains a category in a bubble beside its row, while everything else is darkened.</summary>
public sealed class CategoryHelp : Component
{
    private const float Shade = 0.55f;

    private Row? focused;
    private int ownIndex;
    private bool isFading;

    /// <summary>Lies over the sheet and takes the taps.</summary>
    public Image overlay { get; set; } = null!;

    public CanvasGroup tutorialCanvasGroup { get; set; } = null!;

    public Label tutorialText { get; set; } = null!;

    /// <summary>The bubble's corner that points to the row.</summary>
    public RectTransform Tail { get; set; } = null!;

    /// <summary>From the row's middle to the bubble's.</summary>
    public float Distance { get; set; }

    public float overlayDuration { get; set; } = 0.2f;

    public void Focus(Row row)
    {
        if (focused is not null) return;
        focused = row;
        tutorialText.Text = row.tutorialMessage;
        ownIndex = row.Transform.SiblingIndex;
        row.Transform.SiblingIndex = overlay.Transform.SiblingIndex;
        var place = row.Transform.LocalPosition;
        var side = place.Y > 0 ? 1 : -1;
        tutorialCanvasGroup.Transform.LocalPosition = new Vector3(0, place.Y - side * Distance, 0);
        Tail.LocalPosition = new Vector3(place.X, side * tutorialCanvasGroup.Rect().Size.Y / 2, 0);
        overlay.Owner.Active = tutorialCanvasGroup.Owner.Active = true;
        Fade(0, 1, () => isFading = false);
    }

    /// <summary>Closes the bubble, once it is fully there.</summary>
    public void Unfocus()
    {
        if (!isFading) Fade(1, 0, Close);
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
        focused!.Transform.SiblingIndex = ownIndex;
        focused = null;
        overlay.Owner.Active = tutorialCanvasGroup.Owner.Active = false;
    }
}
