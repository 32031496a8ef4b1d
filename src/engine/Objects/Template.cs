namespace Engine;

/// <summary>A stored object, or prefab: builds a fresh copy of its tree each time it is asked.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name { get; } = name;

    /// <summary>
    /// Makes a copy. Its hooks run when the whole tree stands; <paramref name="configure"/> may still
    /// change values before that.
    /// </summary>
    public SceneObject Instantiate(SceneObject? parent = null, Action<SceneObject>? configure = null) => Construction.Build(() =>
    {
        var root = new SceneObject(Name, parent) { Template = this };
        build(root);
        configure?.Invoke(root);
        return root;
    });

    /// <summary>Makes a copy at a position of the world.</summary>
    public SceneObject Instantiate(Vector3 position, SceneObject? parent = null) =>
        Instantiate(parent, item => item.Transform.Position = position);
}
