namespace Corvane.Lumira.Cornhole;

/// <summary>
/// The lawn, as wide as any window: plain shapes, which stay cheap to draw while the view comes nearer. It begins at the line;
/// before that the floor shows whose turn it is.
/// </summary>
internal static class Lawn
{
    private const int LawnOrder = -20;
    private const int PatternOrder = -19;
    private const float HalfSize = 120;
    private const float Stripe = 8;

    private static readonly Vector2[] Daisies =
    [
        new(-6.6f, -7.9f), new(4.4f, -8.1f), new(5.6f, -6.9f), new(8, -1.8f), new(-8.8f, -4), new(-5.6f, 15.1f),
    ];

    /// <param name="line">Height of the line up to which a bag can be carried.</param>
    public static void Build(SceneObject root, float line)
    {
        AddPlate(root, new Rect(-HalfSize, line, 2 * HalfSize, HalfSize), Palette.Floors.Mint.Base, LawnOrder);
        var mown = Color.Lerp(Palette.Floors.Mint.Base, Palette.Floors.Mint.Pattern, 0.5f);
        for (var y = line; y < HalfSize; y += 2 * Stripe) AddPlate(root, new Rect(-HalfSize, y, 2 * HalfSize, Stripe), mown, PatternOrder);
        foreach (var place in Daisies) root.AddItem(place.X, place.Y).AddPicture("cornhole/daisy", PatternOrder);
        root.AddLine(0.42f, Color.White.WithAlpha(0.85f), PatternOrder, new Vector3(-5, line, 0), new Vector3(5, line, 0));
    }

    private static void AddPlate(SceneObject root, Rect area, Color color, int order) => new SceneObject("Plate", root).Add<PolygonRenderer>(plate =>
    {
        plate.Outlines = [[new(area.X, area.Y), new(area.Right, area.Y), new(area.Right, area.Top), new(area.X, area.Top)]];
        plate.Color = color;
        plate.SortingOrder = order;
    });
}
