using SkiaSharp;

namespace Engine;

/// <summary>The mark around the element that the keys have reached, to be seen on light and dark alike.</summary>
internal static class FocusRing
{
    private const float Gap = 7;
    private const float Thickness = 6;

    /// <summary>What is lower stands in a text, which has room for half a ring between its words.</summary>
    private const float LeastHeight = 40;

    private static readonly SKPaint Outer = Stroke(WidgetColors.White);
    private static readonly SKPaint Inner = Stroke(WidgetColors.Ink);

    public static void Draw(SKCanvas canvas, Selectable element)
    {
        var image = element.Get<Image>();
        var lip = image?.LipHeight ?? 0;
        var area = element.FocusedArea;
        var share = area.Height < LeastHeight ? 0.5f : 1;
        var rect = area.Grown(Gap * share);
        rect = rect with { Y = rect.Y - lip, Height = rect.Height + lip };
        var radius = ((image?.CornerRadius ?? 20) + Gap) * share;
        Inner.StrokeWidth = Thickness * share;
        Outer.StrokeWidth = 2 * Inner.StrokeWidth;
        canvas.Save();
        canvas.Concat(element.Rect().LocalToPlane.ToSkia());
        canvas.DrawRoundRect(rect.ToSkia(), radius, radius, Outer);
        canvas.DrawRoundRect(rect.ToSkia(), radius, radius, Inner);
        canvas.Restore();
    }

    private static SKPaint Stroke(Color color) => new() { IsAntialias = true, IsStroke = true, ColorF = color.ToSkia() };
}
