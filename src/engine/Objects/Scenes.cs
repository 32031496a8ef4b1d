namespace Engine;

/// <summary>The loaded scenes. Objects made without a parent go to the active one.</summary>
public static class Scenes
{
    private static readonly MarkedMethods<SceneAttribute, Action> Methods = new(mark => mark.Name);
    private static readonly List<Scene> Opened = [];
    private static readonly Scene Lasting = new("Lasting");

    /// <summary>Every loaded scene; the objects that outlive them stand in the last one.</summary>
    public static IEnumerable<Scene> Loaded => Opened.Append(Lasting);

    public static Scene Active => Opened.Count > 0 ? Opened[^1] : Lasting;

    /// <summary>Loads a scene by name, in place of the open ones or beside them.</summary>
    public static Scene Load(string name, bool beside = false)
    {
        if (!Methods.TryFind(name, out var build)) throw new ArgumentException($"There is no scene named {name}.");
        if (!beside) UnloadAll();
        var scene = Open(name);
        build();
        return scene;
    }

    /// <summary>Opens an empty scene beside the others. Until it is unloaded, it is the active one.</summary>
    public static Scene Open(string name, bool stopsWithTime = false)
    {
        var scene = new Scene(name) { StopsWithTime = stopsWithTime };
        Opened.Add(scene);
        return scene;
    }

    public static void Unload(Scene scene)
    {
        if (Opened.Remove(scene)) scene.Unload();
    }

    /// <summary>Lets a root object outlive its scene.</summary>
    public static void Keep(SceneObject root)
    {
        if (root.RootOf is not { } scene) throw new ArgumentException($"{root.Name} is not a root object.");
        scene.Drop(root);
        Lasting.Add(root);
    }

    /// <summary>The first component of that type in any scene.</summary>
    public static T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in Loaded)
        {
            foreach (var root in scene.Roots)
            {
                if (root.GetInChildren<T>(includeInactive) is { } found) return found;
            }
        }

        return null;
    }

    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in Loaded)
        {
            foreach (var root in scene.Roots) root.Collect(found, includeInactive);
        }

        return found;
    }

    /// <summary>Every active object with that tag.</summary>
    public static List<SceneObject> FindTagged(string tag)
    {
        var found = new List<SceneObject>();
        foreach (var scene in Loaded)
        {
            foreach (var root in scene.Roots) CollectTagged(root, tag, found);
        }

        return found;
    }

    internal static void Reset()
    {
        UnloadAll();
        Lasting.Unload();
    }

    private static void UnloadAll()
    {
        while (Opened.Count > 0) Unload(Opened[^1]);
    }

    private static void CollectTagged(SceneObject item, string tag, List<SceneObject> found)
    {
        if (!item.ActiveInHierarchy) return;
        if (item.Tag == tag) found.Add(item);
        foreach (var child in item.Transform.Children) CollectTagged(child.Owner, tag, found);
    }
}
