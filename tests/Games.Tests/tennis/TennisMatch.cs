using Corvane.NPlayers.Tennis;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it. Red serves first.</summary>
internal sealed class TennisMatch : IDisposable
{
    public TennisMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium)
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
        Game = new Template("Tennis", TennisTemplate.Build).Instantiate().Get<ControllerTennis>()!;
        Play(0.1f);
    }

    public ControllerTennis Game { get; }

    public BallTennis Ball => Game.ball;

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) EngineLoop.PlayFrame();
    }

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
