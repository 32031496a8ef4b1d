/// <summary>For games in which each side has its own hero to follow, or its own place to act.</summary>
public static class SplitScreens
{
    private const float BandWidth = 12;

    /// <summary>Beyond the edges of the widest window, in playfields.</summary>
    private const float BandReach = 4;

    private const string SceneryLayer = "Scenery";

    /// <summary>
    /// Takes the place of <see cref="Playfield.AddCamera"/>: a view for each side, with a band between them. Each shows what
    /// is on the layers that are named for it.
    /// </summary>
    /// <param name="height">Units of the world from a view's lower edge to its upper one.</param>
    /// <param name="isCentred">Whoever a view follows sees as far in a wide window as the other side. Off: what both show stands side by side.</param>
    public static SplitScreen AddSplitScreen(
        this SceneObject root, FloorColors floor, Color band, float height, ulong redLayers, ulong blueLayers, bool isCentred = true)
    {
        var screen = root.AddViews(floor, height, redLayers, blueLayers);
        screen.Red.IsCentred = screen.Blue.IsCentred = isCentred;
        AddBand(root, band);
        return screen;
    }

    /// <summary>
    /// Takes the place of <see cref="Playfield.AddCamera"/>: a scenery in which each side does the same at a place of its own.
    /// </summary>
    /// <param name="band">Between the views where one is above the other.</param>
    /// <param name="height">Units of the world from a view's lower edge to its upper one.</param>
    public static TwoPlaces AddTwoPlaces(this SceneObject root, FloorColors floor, Color band, float height)
    {
        var all = Layers.Mask([SceneryLayer, .. Enum.GetNames<Side>()]);
        var scenery = new SceneObject("Scenery", root) { Layer = Layers.Get(SceneryLayer) };
        return root.Add<TwoPlaces>(places =>
        {
            places.Views = root.AddViews(floor, height, all, all);
            places.Scenery = scenery;
            places.Band = AddBand(root, band);

            // As far apart as the middles of the views where these stand beside each other.
            places.Distance = height * Screen.Height / 2 / Screen.Width;
            places.Red = AddPlace(places, Side.Red);
            places.Blue = AddPlace(places, Side.Blue);
        });
    }

    private static SceneObject AddPlace(TwoPlaces places, Side side)
    {
        var place = places.Scenery.AddItem(-side.Forward * places.Distance / 2, 0);
        place.Layer = Layers.Get($"{side}");
        places.Views[side].Transform.Position = place.Transform.Position;
        return place;
    }

    private static SplitScreen AddViews(this SceneObject root, FloorColors floor, float height, ulong redLayers, ulong blueLayers)
    {
        var front = root.AddCamera(floor, 2 * height);
        front.Order = 1;
        front.ClearsBackground = false;
        front.LiesDown = true;
        front.LayerMask = ~(redLayers | blueLayers);
        return root.Add<SplitScreen>(screen =>
        {
            screen.Front = front;
            screen.Red = AddView(root, floor, height, redLayers, bottom: 0);
            screen.Blue = AddView(root, floor, height, blueLayers, bottom: 0.5f);
        });
    }

    private static Camera AddView(SceneObject root, FloorColors floor, float height, ulong layers, float bottom) =>
        new SceneObject("View", root).Add<Camera>(camera =>
        {
            camera.Size = height / 2;
            camera.Background = floor.Base;
            camera.LayerMask = layers;
            camera.StaysUpright = true;
            camera.Viewport = new Rect(0, bottom, 1, 0.5f);
        });

    private static LineRenderer AddBand(SceneObject root, Color color) => new SceneObject("Band", root).Add<LineRenderer>(band =>
    {
        var reach = BandReach * Screen.Width / root.PixelsPerUnit();
        band.SetPoints(new Vector3(-reach, 0, 0), new Vector3(reach, 0, 0));
        band.StartWidth = band.EndWidth = BandWidth / root.PixelsPerUnit();
        band.StartColor = band.EndColor = color;
    });
}
