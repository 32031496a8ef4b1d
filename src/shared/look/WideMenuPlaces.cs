/// <summary>Lets screens use a wide window's width.</summary>
public static class WideMenuPlaces
{
    /// <summary>In a wide window, the part's middle lies that far from its parent's, and it may have another size.</summary>
    public static SceneObject WhenWide(this SceneObject part, float x, float y, Vector2? size = null)
    {
        part.Add<WideMenuPlace>(wide =>
        {
            wide.Place = new Vector2(x, y);
            wide.Size = size;
        });
        return part;
    }

    /// <summary>Puts a text elsewhere in a wide window, with the area that it has there.</summary>
    public static Label WhenWide(this Label text, float x, float y, Vector2 area, float size)
    {
        text.Transform.Parent!.Owner.Add<WideMenuPlace>(wide =>
        {
            wide.Place = new Vector2(x, y);
            wide.Size = area;
            wide.TextSize = size;
        });
        return text;
    }

    /// <summary>In a wide window, the part keeps that distance from its left (-1) or right (1) edge.</summary>
    public static SceneObject AtEdgeWhenWide(this SceneObject part, int edge, float distance)
    {
        part.Add<WideMenuPlace>(wide =>
        {
            wide.TowardsEdge = edge;
            wide.Place = new Vector2(-edge * distance, part.Rect().AnchoredPosition.Y);
        });
        return part;
    }

    /// <summary>For a part that lays itself out otherwise in a wide window: says at once, and whenever it changes, whether it is one.</summary>
    public static void LayOutMenu(this SceneObject part, Action<bool> arrange) =>
        part.LayOut(() => Display.IsWideForMenus, arrange);
}
