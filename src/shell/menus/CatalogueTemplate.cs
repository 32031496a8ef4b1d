/// <summary>The catalogue: its top bar, the wins band and the two lists of games.</summary>
internal static class CatalogueTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
    }
}
