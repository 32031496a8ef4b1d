namespace Engine;

/// <summary>Places in a scene.</summary>
public static class Points
{
    /// <summary>An empty object there, to add things to.</summary>
    public static SceneObject AddItem(this SceneObject parent, float x, float y)
    {
        var item = new SceneObject("Item", parent);
        item.Transform.LocalPosition = new Vector3(x, y, 0);
        return item;
    }

    /// <summary>A place that the scene only marks.</summary>
    public static Transform AddPoint(this SceneObject parent, float x, float y) => parent.AddItem(x, y).Transform;
}
