namespace Engine;

/// <summary>What concerns an object and all below it.</summary>
public static class Hierarchies
{
    public static void SetLayerOnHierarchy(this SceneObject item, int layer)
    {
        item.Layer = layer;
        foreach (var child in item.Transform.Children) child.Owner.SetLayerOnHierarchy(layer);
    }
}
