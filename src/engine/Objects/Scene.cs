namespace Engine;

/// <summary>A set of root objects that are loaded and unloaded together.</summary>
public sealed class Scene(string name)
{
    private readonly List<SceneObject> roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>Whatever stops time stops its objects, too: they play no frame, no step and no tween.</summary>
    public bool StopsWithTime { get; init; }

    internal List<SceneObject> Order => roots;

    internal void Add(SceneObject item)
    {
        roots.Add(item);
        item.RootOf = this;
    }

    internal void Drop(SceneObject item)
    {
        roots.Remove(item);
        item.RootOf = null;
    }

    internal void Unload()
    {
        while (roots.Count > 0) roots[^1].Destroy();
    }
}
