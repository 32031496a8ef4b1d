using Corvane.NPlayers.SoccerPhysics;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it, in which nobody rocks yet.</summary>
internal sealed class SoccerPhysicsMatch : IDisposable
{
    public SoccerPhysicsMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium, SoccerPhysicsMode? only = null)
    {
        EngineLoop.Reset();
        Randomness.Seed(1);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<OpenView>(view =>
        {
            view.playingAgainstBot = againstComputer;
            view.difficulty = difficulty;
        });
        Game = new Template("SoccerPhysics", SoccerPhysicsTemplate.Build).Instantiate(configure: root =>
        {
            var game = root.Get<SoccerPhysicsController>()!;
            foreach (var figure in game.Figures) figure.initialAngularSpeed = 0;
            if (only is { } mode) game.gameModes = Array.FindAll(game.gameModes, candidate => candidate.mode == mode);
        }).Get<SoccerPhysicsController>()!;
        Play(0.1f);
    }

    public SoccerPhysicsController Game { get; }

    public SoccerPhysicsBall Ball => Game.ball;

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) EngineLoop.PlayFrame();
    }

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

    public void Dispose() => EngineLoop.Reset();

    /// <summary>Begins at once.</summary>
    private sealed class OpenView : GameView
    {
        public override void ShowCountdown(float gameRotation, Action initialize) => initialize();

        public override Player GetNextStartingPlayer() => Player.RED;

        public override bool IsPlayerPlaying(Player player) => player is Player.RED or Player.BLUE;

        public override void ShowCloseButton(bool show)
        {
        }

        public override void ShowVictoryScreen()
        {
        }
    }
}
