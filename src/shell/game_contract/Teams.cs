/// <summary>What ball games are made of.</summary>
public static class Teams
{
    /// <summary>Somebody round who runs about and pushes others aside.</summary>
    public static Runner AddRunner(this SceneObject item, Side side, float radius, float drag, Material2D surface) =>
        item.Add<Runner>(runner =>
        {
            runner.Side = side;
            runner.Body = item.AddDisc(radius, mass: 1, drag, surface);
        });

    /// <summary>One stick moves all runners of the side.</summary>
    /// <param name="computersWay">Where one of them runs when the computer plays.</param>
    public static Team AddTeam(this SceneObject root, Side side, IReadOnlyList<Runner> runners, Func<Runner, Vector2> computersWay) =>
        new SceneObject($"{side} team", root).Add<Team>(team =>
        {
            team.Side = side;
            team.Runners = runners;
            team.Stick = root.AddStick(side);
            team.ComputersWay = computersWay;
        });
}
