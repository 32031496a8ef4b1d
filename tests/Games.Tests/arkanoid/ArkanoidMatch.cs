using Corvane.NPlayers.Arkanoid;

/// <summary>A running match without the program around it.</summary>
internal sealed class ArkanoidMatch : BareMatch
{
    public ArkanoidMatch(bool againstComputer = false)
    {
        Game = Open<ControllerArkanoid>(ArkanoidTemplate.Build, againstComputer);
        Screen.Turned = true;
    }

    public ControllerArkanoid Game { get; }

    public List<BallArkanoid> Balls => Game.activeBallObjects.GetAllInChildren<BallArkanoid>();

    /// <summary>Plays until the first balls fly, and takes everything out of their way.</summary>
    public void Clear()
    {
        Play(2.1f);
        Game.layOutRandomizer.Owner.Active = false;
        foreach (var block in Game.players.SelectMany(player => player.hpBlocks)) block.Owner.Active = false;
    }

    public static void Throw(BallArkanoid ball, float x, float y, float speedX, float speedY = 0)
    {
        var body = ball.Get<Body2D>()!;
        body.Position = new Vector2(x, y);
        var velocity = new Vector2(speedX, speedY);
        ball.currentVelocity = velocity.Length();
        ball.Fly(velocity);
    }
}
