/// <summary>Lets games use a wide window's shape.</summary>
public static class WideSpots
{
    /// <summary>
    /// In a wide window the object stands that far to the right of its parent's place and above it, upright also where the
    /// playfield lies on its side. For people, signs and buttons: what bodies hit and rules measure stays where it is.
    /// </summary>
    public static SceneObject InWideWindow(this SceneObject item, float x, float y)
    {
        item.Add<StaysUpright>();
        item.Add<WideSpot>(spot => spot.Place = new Vector2(x, y));
        return item;
    }
}
