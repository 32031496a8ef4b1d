using SkiaSharp;

namespace Engine;

/// <summary>The mark around the element that the keys have reached, to be seen on light and dark alike.</summary>
internal static class FocusRing
{
    private const float Gap = 7;

    private static readonly SKPaint Outer = Stroke(WidgetColors.White, 12);
    private static readonly SKPaint Inner = Stroke(WidgetColors.Ink, 6);

    public static void Draw(SKCanvas canvas, Selectable element)
    {
        var image = element.Get<Image>();
        var lip = image?.LipHeight ?? 0;
        var rect = element.Rect().Rect.Grown(Gap);
        rect = rect with { Y = rect.Y - lip, Height = rect.Height + lip };
        var radius = (image?.CornerRadius ?? 20) + Gap;
        canvas.Save();
        canvas.Concat(element.Rect().LocalToPlane.ToSkia());
        canvas.DrawRoundRect(rect.ToSkia(), radius, radius, Outer);
        canvas.DrawRoundRect(rect.ToSkia(), radius, radius, Inner);
        canvas.Restore();
    }

    private static SKPaint Stroke(Color color, float width) =>
        new() { IsAntialias = true, IsStroke = true, StrokeWidth = width, ColorF = color.ToSkia() };
}
