namespace Corvane.Lumira.FlappyDunk;

internal static class ExtensionMethods
{
    public static void SetLayerOnHierarchy(this SceneObject item, int layer)
    {
        item.Layer = layer;
        foreach (var child in item.Transform.Children) child.Owner.SetLayerOnHierarchy(layer);
    }
}
