/// <summary>Lets games that are seen from above use a wide window's shape.</summary>
public static class LyingPlaces
{
    /// <summary>
    /// While the playfield lies on its side, the object stands upright, that far to the right of its parent's place and above
    /// it. For people, signs and buttons: what bodies hit and rules measure stays where it is.
    /// </summary>
    public static SceneObject WhenLying(this SceneObject item, float x, float y)
    {
        item.Add<StaysUpright>();
        item.Add<LyingPlace>(lying => lying.Place = new Vector2(x, y));
        return item;
    }
}
