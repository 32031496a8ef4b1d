namespace Corvane.Lumira.Cornhole;

/// <summary>The mown lawn and the floor around it: plain shapes, which stay cheap to draw while the view comes nearer.</summary>
internal static class Lawn
{
    private const int FloorOrder = -20;
    private const int LawnOrder = -19;
    private const int PatternOrder = -18;
    private const float Corner = 4.7f;
    private const float LipHeight = 0.6f;

    private static readonly Rect Area = Rect.Between(new Vector2(-13, -22.8f), new Vector2(13, 24.3f));

    /// <summary>Places and diameters of what is seen of the floor.</summary>
    private static readonly Vector3[] Spots = [new(-18, 19.5f, 23), new(18.7f, -18.4f, 18), new(-38, -10.5f, 16), new(37.5f, 8.6f, 20)];

    private static readonly Vector2[] Daisies = [new(-9.2f, 12.9f), new(-10.5f, 11.5f), new(9.5f, 17.3f), new(8.8f, -5), new(-9.8f, -12.9f)];

    /// <param name="line">Height of the line at which a bag leaves the hand.</param>
    public static void Build(SceneObject root, float line)
    {
        foreach (var spot in Spots)
        {
            var area = Rect.Around(new Vector2(spot.X, spot.Y), new Vector2(spot.Z));
            AddPlate(root, area, spot.Z / 2, Color.White.WithAlpha(0.28f), FloorOrder);
        }

        AddPlate(root, Area with { Y = Area.Y - LipHeight }, Corner, Palette.Floors.Mint.Lip, LawnOrder);
        AddPlate(root, Area, Corner, Palette.Floors.Mint.Base, LawnOrder);
        var mown = Color.Lerp(Palette.Floors.Mint.Base, Palette.Floors.Mint.Pattern, 0.4f);
        foreach (var y in (float[])[7.2f, -9.7f]) AddPlate(root, new Rect(Area.X, y, Area.Width, 8.45f), 0, mown, PatternOrder);
        foreach (var place in Daisies) root.AddItem(place.X, place.Y).AddPicture("cornhole/daisy", PatternOrder);
        new SceneObject("Line", root).Add<LineRenderer>(mark =>
        {
            mark.SetPoints(new Vector3(-7.4f, line, 0), new Vector3(7.4f, line, 0));
            mark.StartWidth = mark.EndWidth = 0.42f;
            mark.Color = Color.White.WithAlpha(0.85f);
            mark.SortingOrder = PatternOrder;
        });
    }

    /// <summary>A rectangle with round corners, which its own edge makes.</summary>
    private static void AddPlate(SceneObject root, Rect area, float corner, Color color, int order)
    {
        var core = area.Grown(-corner * 0.999f);
        new SceneObject("Plate", root).Add<PolygonRenderer>(plate =>
        {
            plate.Outlines = [[new(core.X, core.Y), new(core.Right, core.Y), new(core.Right, core.Top), new(core.X, core.Top)]];
            plate.EdgeWidth = 2 * corner;
            plate.EdgeColor = plate.Color = color;
            plate.SortingOrder = order;
        });
    }
}
