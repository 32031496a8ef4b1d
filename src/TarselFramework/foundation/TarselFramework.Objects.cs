public static partial class TarselFramework
{
    public static bool Contains<T>(T[] array, T? element) => element is not null && Array.IndexOf(array, element) >= 0;

    public static void Ordina<T>(List<T> list, Comparison<T> comparison) => list.Sort(comparison);

    /// <summary>The direct children, in order.</summary>
    public static SceneObject[] PrendiChildren(SceneObject item) => [.. item.Transform.Children.Select(child => child.Owner)];

    public static SceneObject[] PrendiChildrenExtension(this SceneObject item) => PrendiChildren(item);

    public static void DestroyChildren(SceneObject item)
    {
        var children = PrendiChildren(item);
        for (var i = children.Length - 1; i >= 0; i--) children[i].Destroy();
    }
}
