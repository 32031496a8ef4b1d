using Corvane.NPlayers.Tennis;

/// <summary>Red serves first.</summary>
internal sealed class TennisMatch : BareMatch
{
    public TennisMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium)
    {
        Game = Open<ControllerTennis>(TennisTemplate.Build, againstComputer, difficulty);
        Play(0.1f);
    }

    public ControllerTennis Game { get; }

    public BallTennis Ball => Game.ball;

    /// <summary>Lets a ball fly that nobody has served.</summary>
    public void Throw(float x, float y, float speedX, float speedY = 0)
    {
        Game.StopSequences();
        Ball.Get<Body2D>()!.Position = new Vector2(x, y);
        Ball.Fly(new Vector2(speedX, speedY), speedX > 0 ? Game.redPlayer : Game.bluePlayer, isSmash: false);
    }

    /// <summary>To blue's racket, whose middle it meets that much too high.</summary>
    public void ThrowAtBlue(float tooHigh)
    {
        var net = Game.bluePlayer.racketNet.Position2D;
        Throw(net.X - 1, net.Y + tooHigh, 20);
    }
}
