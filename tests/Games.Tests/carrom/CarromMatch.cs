using Corvane.Lumira.Carrom;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it. Red begins.</summary>
internal sealed class CarromMatch : IDisposable
{
    private readonly OpenView view;

    public CarromMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium, int seed = 1)
    {
        EngineLoop.Reset();
        Randomness.Seed(seed);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<Effects>();
        view = program.Add<OpenView>(view => (view.playingAgainstBot, view.difficulty) = (againstComputer, difficulty));
        Controller = new Template("Carrom", CarromTemplate.Build).Instantiate().Get<CarromController>()!;
        Play(0.1f);
    }

    public CarromController Controller { get; }

    public IReadOnlyList<CarromPuck> Pucks => Controller._carromPucks;

    public string Score => $"{Controller.GetPlayerScore(Player.RED)}-{Controller.GetPlayerScore(Player.BLUE)}";

    public bool IsOver => view.finished;

    public static void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) EngineLoop.PlayFrame();
    }

    /// <summary>Plays until the next shot is due, or the match is over.</summary>
    public void Settle()
    {
        Play(0.2f);
        for (var frames = 0; !Controller.canTap && !IsOver; frames++)
        {
            Assert.True(frames < 900, "The shot never ends.");
            Play(Clock.FrameLength);
        }

        Play(0.6f);
    }

    /// <summary>Puts a puck down somewhere else, at rest.</summary>
    public static void Put(CarromPuck puck, float x, float y) => puck._puckRigidbody.Position = new Vector2(x, y);

    /// <summary>The first puck of that kind that is not in a pocket.</summary>
    public CarromPuck Get(PuckType type) => Pucks.First(puck => puck.Type == type && !puck.IsPocketed);

    public void Dispose() => EngineLoop.Reset();

    /// <summary>Begins with the next frame.</summary>
    private sealed class OpenView : GameView
    {
        public override void ShowCountdown(float gameRotation, Action initialize) => TarselTween.DelayedCall(Owner, initialize, 0);

        public override void ShowCloseButton(bool show)
        {
        }

        public override void ShowBannerAd()
        {
        }

        public override void ChangeTurn(Player player)
        {
        }

        public override void HideTurn()
        {
        }

        public override void PlaceUIScoreAtBottom()
        {
        }

        public override void PlaceUIExitAtTop()
        {
        }

        public override void ShowVictoryScreen()
        {
        }
    }
}
