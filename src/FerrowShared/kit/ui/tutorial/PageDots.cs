namespace Corvane.FerrowShared;

/// <summary>A dot for each page, one of which stands out.</summary>
public sealed class PageDots : Component
{
    private static readonly Template Dot = new("Dot", dot =>
    {
        dot.Rect().SizeDelta = new Vector2(20);
        dot.AddPlate(Color.White, 10);
    });

    private List<Image> dots = [];

    public Color selectedDotColor { get; set; } = Palette.Tangerine.Base;

    public Color unselectedDotColor { get; set; } = Palette.Shell.Shade;

    public void SetCount(int pages) => dots = Utils.SetNumChildren<Image>(this, pages, Dot);

    public void Select(int page)
    {
        for (var i = 0; i < dots.Count; i++) dots[i].Color = i == page ? selectedDotColor : unselectedDotColor;
    }
}
