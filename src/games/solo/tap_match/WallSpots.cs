namespace Corvane.Lumira.TapMatch;

internal static class WallSpots
{
    /// <param name="x">In units of the world, as y is.</param>
    /// <param name="edge">−1 and 1 count x from the window's left and right edge, 0 from its middle.</param>
    /// <returns>The object, which has that place and size while the window is wide.</returns>
    public static SceneObject OnWideWall(this SceneObject item, float x, float y, float size, int edge = 0)
    {
        item.Add<WallSpot>(spot => (spot.Place, spot.Size, spot.Edge) = (new Vector2(x, y), size, edge));
        return item;
    }
}
