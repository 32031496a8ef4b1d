/// <summary>For games in which what leaves the field at one edge comes in at the opposite one.</summary>
public static class FieldCameras
{
    /// <summary>Shows only the field, which lies around the world's middle, over what other cameras have drawn.</summary>
    public static Camera AddFieldCamera(this SceneObject root, Vector2 size, int order, ulong layers) =>
        root.AddFieldCamera(size, order, layers, Vector2.Zero);

    /// <summary>Shows what has left the field, or a part of it, at the edge where it comes in.</summary>
    public static void AddEdgeCameras(this SceneObject root, Vector2 size, int order, ulong layers)
    {
        for (var x = -1; x <= 1; x++)
        {
            for (var y = -1; y <= 1; y++)
            {
                if (x != 0 || y != 0) root.AddFieldCamera(size, order, layers, new Vector2(x, y) * size);
            }
        }
    }

    private static Camera AddFieldCamera(this SceneObject root, Vector2 size, int order, ulong layers, Vector2 place) =>
        root.AddItem(place.X, place.Y).Add<Camera>(camera =>
        {
            camera.Order = order;
            camera.LayerMask = layers;
            camera.ClearsBackground = false;
            camera.Size = size.Y / 2;
            camera.Viewport = Rect.Around(new Vector2(0.5f), size * root.PixelsPerUnit() / Screen.Size);
        });
}
