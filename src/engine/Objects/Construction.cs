namespace Engine;

/// <summary>
/// While a template builds its tree, the creation hooks wait: they run, parents first, when every object
/// and value is in place.
/// </summary>
internal static class Construction
{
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

        if (!IsOpen) root.RefreshTree();
    }
}
