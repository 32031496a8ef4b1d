namespace Engine;

/// <summary>
/// While a template builds its tree, the creation hooks wait: they run, parents first, when every object
/// and value is in place.
/// </summary>
internal static class Construction
{
    private static readonly Queue<SceneObject> Waiting = [];
    private static int depth;

    public static bool IsOpen => depth > 0;

    public static SceneObject Build(Func<SceneObject> builder)
    {
        SceneObject root;
        depth++;
        try
        {
            root = builder();
        }
        finally
        {
            depth--;
        }

        if (IsOpen) return root;
        root.RefreshTree();
        while (Waiting.TryDequeue(out var item))
        {
            if (item.Waits) item.RefreshTree();
        }

        return root;
    }

    /// <summary>For what a template makes or changes outside its own tree, too.</summary>
    public static void Note(SceneObject item) => Waiting.Enqueue(item);
}
