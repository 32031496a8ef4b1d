/// <summary>Lets what scrolls out of a list's upper end fade into the floor instead of being cut off.</summary>
public sealed class ScrollEdge : Component
{
    public ScrollView List { get; set; } = null!;

    /// <summary>Lies over the end, in the floor's colour.</summary>
    public Image Fade { get; set; } = null!;

    protected override void OnEnabled() => Show();

    protected override void OnLateFrame() => Show();

    private void Show()
    {
        var scrolled = List.Content.AnchoredPosition.Y / Fade.Rect().Size.Y;
        Fade.Color = Fade.Color.WithAlpha(Math.Clamp(scrolled, 0, 1));
    }
}
