namespace Engine;

/// <summary>
/// What the cameras see of the playfield, by their bounds alone: it is the same for every window, and when
/// nothing is drawn.
/// </summary>
internal static class Views
{
    /// <summary>The object's own picture is seen, or else the first one below it, or else its position.</summary>
    public static bool Contain(SceneObject item)
    {
        var bounds = item.GetInChildren<Renderer>() is { } renderer ? renderer.Bounds : Rect.Around(item.Transform.Position2D, Vector2.Zero);
        var cameras = Camera.All;
        for (var i = 0; i < cameras.Count; i++)
        {
            if (Layers.Contains(cameras[i].LayerMask, item.Layer) && cameras[i].UsualView.Overlaps(bounds)) return true;
        }

        return false;
    }
}
