/// <summary>What surrounds a running match: scores, exit, turns, countdown, the end.</summary>
internal static class MatchHudTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
    }
}
