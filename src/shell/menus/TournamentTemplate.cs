/// <summary>The tournament's screens.</summary>
internal static class TournamentTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
        // Creating the component sets Tournament.instance, which the tournament button in the
        // catalogue's top bar reads when pressed.
        root.Add<Tournament>();
    }
}
