/// <summary>The figures above the field, with the cup between them. Lengths are a canvas's units.</summary>
/// <param name="Line">How far below the window's upper edge everything stands.</param>
/// <param name="ToLamp">From a figure to its first lamp.</param>
/// <param name="ToCup">From the last lamp to the cup.</param>
/// <param name="FewestLamps">Fewer leave as much room as this many: the keys are shown over them.</param>
internal sealed record HudRow(
    Stand Exit,
    float Line,
    float Figure,
    float FigureInTurn,
    float Height,
    float ToLamp,
    float Gap,
    float ToCup,
    float Lamp,
    float Cup,
    int FewestLamps)
{
    private const float FigureWidth = 200;
    private const float ExitWidth = 96;
    private const float KeysWidth = 400;
    private const float KeysHeight = 200;

    /// <summary>The smallest share of their size at which keys can be read.</summary>
    private const float LeastKeys = 0.48f;

    private const float Margin = 12;

    private static readonly HudRow Wide = new(new Stand(new Vector2(76, 76), 1.18f), 92, 0.74f, 0.53f, 62, 94, 47, 100, 1.7f, 1.08f, 1);
    private static readonly HudRow Upright = new(new Stand(new Vector2(46, 54), 0.8f), 68, 0.56f, 0.37f, 38, 60, 21, 53, 0.9f, 0.7f, 4);

    public static HudLayout Arrange(Vector2 window, int lamps) =>
        (window.X >= window.Y ? Wide : Upright).ArrangeIn(window, lamps);

    private HudLayout ArrangeIn(Vector2 window, int lamps)
    {
        var (left, top) = (-window.X / 2, window.Y / 2);
        var free = left + Exit.Place.X + Exit.Scale * ExitWidth / 2 + Margin;
        var half = ToLamp + (Math.Max(FewestLamps, lamps) - 1) * Gap + ToCup + Figure * FigureWidth / 2;

        // The row stays in the middle: what the exit takes at one end is left free at the other.
        var scale = MathF.Min(1, -free / half);
        var middle = new Vector2(0, top - Line);
        var toFigure = new Vector2((half - Figure * FigureWidth / 2) * scale, 0);
        var cup = new Stand(middle - new Vector2(0, 50 * Cup * scale), Cup * scale);
        var red = new SideLayout(
            middle - toFigure,
            new Stand(middle - toFigure, Figure * scale),
            new Stand(middle - toFigure, FigureInTurn * scale),
            cup,
            [.. PlaceKeys(left, free, middle, toFigure.X, half * scale)]);
        var exit = Exit with { Place = new Vector2(left + Exit.Place.X, top - Exit.Place.Y) };
        var blue = red.Across(0);
        if (this == Upright)
        {
            // Red plays below, blue above.
            red = red with { Keys = [.. AtBothEdges(red.Keys[^1], red.Keys[^2]), red.Keys[0]] };
            blue = blue with { Keys = AtBothEdges(blue.Keys[..^2]) };
        }

        return new HudLayout(
            exit,
            red,
            blue,
            new Stand(new Vector2(-left - Figure * FigureWidth / 2 - 2 * Margin, top - Line), Figure),
            new PlankMeasures(0, toFigure.X + 30 * scale, Height * scale, ToLamp * scale, Gap * scale, Lamp * scale));
    }

    private static Stand[] AtBothEdges(params Stand[] stands) => [.. stands.SelectMany(stand => new[] { stand, stand.Across(0) })];

    /// <summary>
    /// Between the exit and the figure if there is room, or else below the figure, or in the window's lower corner. An upright
    /// window has none to spare: there it may be anywhere along the edge, from top to bottom.
    /// </summary>
    private IEnumerable<Stand> PlaceKeys(float left, float free, Vector2 middle, float toFigure, float half)
    {
        var (end, most) = (-half, 0.75f * Figure / Wide.Figure);
        if (end - free > LeastKeys * KeysWidth) yield return new Stand(new Vector2((free + end) / 2, middle.Y), MathF.Min(most, (end - free) / KeysWidth));
        var size = most * new Vector2(KeysWidth, KeysHeight);
        var (edge, upper, lower) = (left + Margin + size.X / 2, middle.Y - 0.8f * Line - size.Y / 2, Margin + size.Y / 2 - middle.Y - Line);
        yield return new Stand(new Vector2(this == Upright ? edge : MathF.Max(edge, -toFigure), upper), most);
        if (this == Upright)
        {
            yield return new Stand(new Vector2(edge, upper / 2), most);
            yield return new Stand(new Vector2(edge, lower / 2), most);
        }

        yield return new Stand(new Vector2(edge, lower), most);
    }
}
