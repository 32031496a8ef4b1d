/// <summary>
/// The figures at both sides of the field, on planks that grow out of the window's sides. Each side has its cup. Lengths are
/// those of a column as wide as beside a chess board in a usual window; in others all of it grows or shrinks.
/// </summary>
internal static class HudColumns
{
    private const float UsualWidth = 640;

    /// <summary>How far a figure's middle is above what it stands on, with and without its lamps.</summary>
    private const float Feet = 84;
    private const float PlateFeet = 121;

    private const float Figure = 1.7f;
    private const float Lamp = 2.6f;
    private const float LampGap = 76;
    private const float ToCup = 108;
    private const float CupSize = 1.25f;
    private const float ToKeys = 150;

    public static HudLayout Arrange(Vector2 window, Rect field, int lamps)
    {
        var (edge, top) = (window.X / 2, window.Y / 2);
        var width = edge + field.X;
        var scale = Math.Clamp(width / UsualWidth, 0.4f, 1.2f);
        var (height, line) = lamps > 0 ? (78 * scale, -80f) : (48 * scale, -250f);
        var end = width - 40 * scale;
        var cup = end - 74 * scale;
        var lastLamp = cup - ToCup * scale;
        var gap = MathF.Min(LampGap * scale, (lastLamp - 50 * scale) / Math.Max(1, lamps - 1));

        // A figure stands in its column's middle, or makes room for the cup.
        var place = lamps > 0 ? MathF.Min(width / 2, (cup - 50 * scale) / 2 + 10) : width / 2;
        var size = MathF.Min(Figure * scale, (place - 10) / 117);
        var red = new SideLayout(
            new Vector2(-edge, line),
            StandOnPlank(place, Feet, size),
            StandOnPlank(place, PlateFeet, size),
            StandOnPlank(cup, 0, CupSize * scale),
            new Stand(new Vector2(width / 2 - edge, line - ToKeys * scale), scale),
            new Stand(new Vector2(width / 2 - edge, ToKeys * scale - top), scale));
        var exit = new Stand(new Vector2(76 - edge, top - 76), 1.18f);
        return new HudLayout(
            exit,
            red,
            red.Across(0),
            StandOnPlank(width / 2, Feet, size),
            new PlankMeasures(-height, end, height, lastLamp - (lamps - 1) * gap, gap, Lamp * scale));

        Stand StandOnPlank(float x, float feet, float size) => new(new Vector2(x - edge, line + height / 2 + feet * size), size);
    }
}
