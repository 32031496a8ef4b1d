/// <summary>Every screen that opens over the catalogue.</summary>
internal static class MenusTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
    }
}
