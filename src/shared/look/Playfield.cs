/// <summary>What every game's scene begins with, and pictures that appear on the playfield as large as they are drawn.</summary>
public static class Playfield
{
    private const float UsualHeight = 10;
    private const int FloorOrder = -20;

    /// <summary>A camera that sees the whole playfield. Add it before the pictures: it gives them their scale.</summary>
    /// <param name="height">Units of the world from the playfield's lower edge to its upper one.</param>
    public static Camera AddCamera(this SceneObject root, FloorColors floor, float height = UsualHeight)
    {
        root.Add<PictureScale>(scale => scale.PixelsPerUnit = Screen.Height / height);
        return new SceneObject("Camera", root).Add<Camera>(camera =>
        {
            camera.Size = height / 2;
            camera.Background = floor.Base;
        });
    }

    /// <summary>The picture below everything, which also fills a wide window.</summary>
    public static SpriteRenderer AddFloor(this SceneObject root, string picture) =>
        new SceneObject("Floor", root).AddPicture(picture, FloorOrder);

    /// <summary>An object may have several pictures.</summary>
    public static SpriteRenderer AddPicture(this SceneObject item, string name, int order, Vector2? pivot = null) =>
        item.AddSprite(item.LoadPicture(name, pivot), order);

    /// <summary>
    /// The picture of something thick that is seen from above. What is drawn as its "-lip", the same outline in a darker
    /// colour, hangs below it together with its shadow, whichever way the playfield lies.
    /// </summary>
    public static SpriteRenderer AddThickPicture(this SceneObject item, string name, int order, float thickness)
    {
        var top = item.AddPicture(name, order);
        item.AddPicture($"{name}-lip", order - 1).Hang = thickness;
        var shadow = item.AddPicture($"{name}-lip", order - 2);
        (shadow.Color, shadow.Hang) = (Palette.Shadow, 2 * thickness);
        return top;
    }

    /// <summary>Plates, labels and buttons that lie in the world, but are laid out in the playfield's pixels.</summary>
    public static SceneObject AddInterface(this SceneObject item, string name, int order)
    {
        var canvas = UiObject.Create(name, item);
        canvas.Transform.LocalScale = new Vector3(1 / item.PixelsPerUnit());
        canvas.Add<Canvas>(c =>
        {
            c.Space = CanvasSpace.World;
            c.Order = order;
        });
        return canvas;
    }

    /// <summary>A picture in the scale of the game that the object belongs to, to be shown later.</summary>
    public static Sprite LoadPicture(this SceneObject item, string name, Vector2? pivot = null) =>
        Sprite.Load(name, item.PixelsPerUnit(), pivot);

    /// <summary>Pictures on the object and below it are drawn smaller or larger than elsewhere.</summary>
    /// <param name="pixelsPerUnit">Pixels of a picture that make a unit of the world.</param>
    public static SceneObject WithPictures(this SceneObject item, float pixelsPerUnit)
    {
        item.Add<PictureScale>(scale => scale.PixelsPerUnit = pixelsPerUnit);
        return item;
    }

    /// <summary>The playfield's pixels in a unit of the world that the object belongs to.</summary>
    public static float PixelsPerUnit(this SceneObject item) =>
        item.GetInParents<PictureScale>()?.PixelsPerUnit ?? Screen.Height / UsualHeight;
}
