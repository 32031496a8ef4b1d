namespace Engine;

/// <summary>The plain pieces that screens are built of.</summary>
public static class Parts
{
    /// <summary>An empty element; its middle lies that far from its parent's.</summary>
    public static SceneObject AddPart(this SceneObject parent, string name, float x, float y, float width, float height)
    {
        var part = new SceneObject(name, parent);
        part.Rect().AnchoredPosition = new Vector2(x, y);
        part.Rect().SizeDelta = new Vector2(width, height);
        return part;
    }

    /// <summary>A rounded plate, with a lip if it has one.</summary>
    public static Image AddPlate(this SceneObject part, Color color, float radius, Color? lip = null, float lipHeight = 8) =>
        part.Add<Image>(image =>
        {
            image.Color = color;
            image.CornerRadius = radius;
            if (lip is { } lipColor)
            {
                image.LipColor = lipColor;
                image.LipHeight = lipHeight;
            }
        });

    /// <summary>A picture that lets fingers through. It may be chosen later, before it is seen.</summary>
    public static Image AddPicture(this SceneObject part, Sprite? picture = null) =>
        part.Add<Image>(image =>
        {
            image.Sprite = picture;
            image.IsTouchTarget = false;
        });

    /// <summary>A picture that comes alive, and lets fingers through.</summary>
    public static FilmView AddFilm(this SceneObject part, float cornerRadius, Sprite? picture = null) =>
        part.Add<FilmView>(film =>
        {
            film.Picture = picture;
            film.CornerRadius = cornerRadius;
            film.IsTouchTarget = false;
        });
}
