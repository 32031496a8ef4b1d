namespace Engine;

/// <summary>
/// The playfield, in its own pixels: always 720 × 1280, whatever the window measures. The origin is the
/// lower left corner. The game's background fills what the window has beside it.
/// </summary>
public static class Screen
{
    public const float Width = 720;
    public const float Height = 1280;

    public static Vector2 Size => new(Width, Height);

    /// <summary>All that the window shows, beside the playfield, too.</summary>
    public static Rect Window => new WindowFit(Display.WindowSize).Window;

    /// <summary>
    /// The playfield is drawn lying on its side, its top to the right, so that games whose pictures lie
    /// the other way read upright in the window's width. Fingers are turned with it.
    /// </summary>
    public static bool Turned { get; set => Display.Set(ref field, value); }

    /// <summary>Where the middle of an object is seen, by the camera that shows it unless another is named; none without a camera.</summary>
    public static Vector2? PlaceOf(SceneObject item, Camera? camera = null)
    {
        var place = item.Transform is RectTransform element
            ? element.ToWorld(new Vector3(element.Rect.Center, 0))
            : item.Transform.Position;
        if (Canvas.Of(item.Transform) is { Space: CanvasSpace.Screen }) return new Vector2(place.X, place.Y);
        return (camera.OrNone() ?? Camera.Showing(place, item.Layer))?.WorldToScreen(place);
    }
}
