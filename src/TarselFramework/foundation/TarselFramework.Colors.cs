public static partial class TarselFramework
{
    public static Color SetAlpha(this Color color, float alpha) => color.WithAlpha(alpha);

    public static void SetAlpha(Graphic graphic, float alpha) => graphic.Color = graphic.Color.WithAlpha(alpha);

    public static void SetAlpha(Renderer renderer, float alpha) => renderer.Color = renderer.Color.WithAlpha(alpha);

    public static void SetAlpha(CanvasGroup group, float alpha) => group.Alpha = alpha;

    public static void SetColore(SpriteRenderer spriteRenderer, Color color) => spriteRenderer.Color = color;

    /// <summary>Lightens or darkens; the alpha stays.</summary>
    public static Color CambiaLuminosita(this Color color, float factor) =>
        new(color.R * factor, color.G * factor, color.B * factor, color.A);

    public static Color ToColor(byte red, byte green, byte blue, byte alpha = 255) =>
        new(red / 255f, green / 255f, blue / 255f, alpha / 255f);
}
