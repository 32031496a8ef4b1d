namespace Engine;

/// <summary>
/// While a template builds its tree, the creation hooks wait: they run, parents first, when every object
/// and value is in place.
/// </summary>
internal static class Construction
{
    private static readonly Queue<SceneObject> OtherRoots = [];
    private static int depth;

    public static bool IsOpen => depth > 0;

    public static void Build(SceneObject root, Action<SceneObject> builder)
    {
        depth++;
        try
        {
            builder(root);
        }
        finally
        {
            depth--;
        }

        if (IsOpen) return;
        root.RefreshTree();
        while (OtherRoots.TryDequeue(out var other)) other.RefreshTree();
    }

    /// <summary>A root that came into being while a template was built, as a manager does that is first used there.</summary>
    public static void Note(SceneObject root)
    {
        if (IsOpen) OtherRoots.Enqueue(root);
    }
}
