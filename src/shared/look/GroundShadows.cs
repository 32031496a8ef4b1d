public static class GroundShadows
{
    private const float PictureWidth = 200;

    /// <summary>A shadow on the ground for something that is seen from the side, however it flies and turns.</summary>
    public static void AddGroundShadow(this SceneObject item, float ground, float width, int order)
    {
        var shadow = new SceneObject("Shadow", item);
        shadow.AddPicture("people/shadow", order);
        shadow.Add<GroundShadow>(s =>
        {
            s.Ground = ground;
            s.Size = width * item.PixelsPerUnit() / PictureWidth;
        });
    }
}
