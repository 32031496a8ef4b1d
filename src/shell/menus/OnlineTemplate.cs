/// <summary>The simulated online mode: search for a rival, connection lost.</summary>
internal static class OnlineTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
    }
}
