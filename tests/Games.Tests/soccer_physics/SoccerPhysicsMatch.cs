using Corvane.NPlayers.SoccerPhysics;

/// <summary>Nobody rocks yet.</summary>
internal sealed class SoccerPhysicsMatch : BareMatch
{
    public SoccerPhysicsMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium, SoccerPhysicsMode? only = null)
    {
        Game = Open<SoccerPhysicsController>(SoccerPhysicsTemplate.Build, againstComputer, difficulty, game =>
        {
            foreach (var figure in game.Figures) figure.initialAngularSpeed = 0;
            if (only is { } mode) game.gameModes = Array.FindAll(game.gameModes, candidate => candidate.mode == mode);
        });
        Play(0.1f);
    }

    public SoccerPhysicsController Game { get; }

    public SoccerPhysicsBall Ball => Game.ball;

    /// <summary>Lets the ball fall from there.</summary>
    public void Put(Vector2 place)
    {
        Ball.Get<Body2D>()!.Position = place;
        Ball.Velocity = Vector2.Zero;
    }

    public void PlayUntilNextBall()
    {
        var last = Ball;
        Match.PlayUntil(() => Ball != last, atMost: 5);
    }
}
