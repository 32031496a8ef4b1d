/// <summary>For games in which each side follows its own hero.</summary>
public static class SplitScreens
{
    private const float BandWidth = 12;

    /// <summary>Beyond the edges of the widest window, in playfields.</summary>
    private const float BandReach = 4;

    /// <summary>
    /// Takes the place of <see cref="Playfield.AddCamera"/>: a view for each side, with a band between them. Each shows what
    /// is on the layers that are named for it.
    /// </summary>
    /// <param name="height">Units of the world from a view's lower edge to its upper one.</param>
    public static SplitScreen AddSplitScreen(
        this SceneObject root, FloorColors floor, Color band, float height, ulong redLayers, ulong blueLayers)
    {
        var front = root.AddCamera(floor, 2 * height);
        front.Order = 1;
        front.ClearsBackground = false;
        front.LiesDown = true;
        front.LayerMask = ~(redLayers | blueLayers);
        AddBand(root, band);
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
            camera.IsUpright = true;
            camera.Viewport = new Rect(0, bottom, 1, 0.5f);
        });

    private static void AddBand(SceneObject root, Color color) => new SceneObject("Band", root).Add<LineRenderer>(band =>
    {
        var reach = BandReach * Screen.Width / root.PixelsPerUnit();
        band.SetPoints(new Vector3(-reach, 0, 0), new Vector3(reach, 0, 0));
        band.StartWidth = band.EndWidth = BandWidth / root.PixelsPerUnit();
        band.StartColor = band.EndColor = color;
    });
}
