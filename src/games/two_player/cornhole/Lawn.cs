namespace Corvane.Lumira.Cornhole;

/// <summary>The lawn, as wide as any window: plain shapes, which stay cheap to draw while the view comes nearer.</summary>
internal static class Lawn
{
    private const int PatternOrder = -19;
    private const float HalfSize = 120;
    private const float Stripe = 8;

    private static readonly Vector2[] Daisies =
    [
        new(-4.2f, -24.1f), new(5.1f, -23), new(-6.6f, -10.5f), new(4.4f, -11.3f), new(5.6f, -10.1f), new(8, -1.8f), new(-8.8f, -4), new(-5.6f, 15.1f),
    ];

    /// <param name="line">Height of the line up to which a bag can be carried.</param>
    public static void Build(SceneObject root, float line)
    {
        var mown = Color.White.WithAlpha(0.12f);
        for (var y = line - 8 * Stripe; y < HalfSize; y += 2 * Stripe) AddPlate(root, new Rect(-HalfSize, y, 2 * HalfSize, Stripe), mown, PatternOrder);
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
