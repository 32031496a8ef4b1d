/// <summary>Lets games use a wide window's shape.</summary>
public static class WideGamePlaces
{
    /// <summary>
    /// In a wide window the object stands that far to the right of its parent's place and above it, upright also where the
    /// playfield lies on its side. For people, signs and buttons: what bodies hit and rules measure stays where it is.
    /// </summary>
    public static SceneObject InWideWindow(this SceneObject item, float x, float y)
    {
        item.Add<StaysUpright>();
        item.Add<WideGamePlace>(spot => spot.Place = new Vector2(x, y));
        return item;
    }

    /// <summary>For a game that lays itself out otherwise in a wide window: says at once, and whenever it changes, whether it is one.</summary>
    public static void LayOut(this SceneObject root, Action<bool> arrange) => root.LayOut(() => Display.IsWideForGames, arrange);

    /// <summary>The same for a game that asks something else of the window: what it has room for, or how much of the game it shows.</summary>
    public static void LayOut<T>(this SceneObject root, Func<T> ask, Action<T> arrange) =>
        root.Add<WindowLayout<T>>(layout => (layout.Ask, layout.Arrange) = (ask, arrange));
}
