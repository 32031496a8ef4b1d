/// <summary>The runners of a side. One stick moves them all alike, but each of the computer's goes its own way.</summary>
public sealed class Team : Component
{
    public Side Side { get; internal set; }

    public IReadOnlyList<Runner> Runners { get; internal set; } = [];

    public JoystickMobile Stick { get; internal set; } = null!;

    internal Func<Runner, Vector2> ComputersWay { get; set; } = null!;

    /// <summary>Everybody trots back to where they stood at first.</summary>
    public void GoHome(float seconds)
    {
        foreach (var runner in Runners) runner.GoHome(seconds);
    }

    protected override void OnPhysicsStep()
    {
        var isOn = GameBase.Current!.canTap;
        foreach (var runner in Runners) runner.Run(!isOn ? Vector2.Zero : Side.IsComputer ? ComputersWay(runner) : Stick.direzione);
    }
}
