using Corvane.Lumira.Carrom;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it. Red begins.</summary>
internal sealed class CarromMatch : IDisposable
{
    private static readonly Vector2 Pocket = new(-9.3f, 9.3f);

    private readonly OpenView view;

    /// <param name="computerPlays">Otherwise blue only gets its turns.</param>
    public CarromMatch(bool computerPlays = false)
    {
        EngineLoop.Reset();
        Randomness.Seed(1);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<Effects>();
        view = program.Add<OpenView>(view => view.playingAgainstBot = view.BeginsLater = true);
        Controller = new Template("Carrom", CarromTemplate.Build).Instantiate().Get<CarromController>()!;
        Controller._carromAI.PlayWithInteractionButtons = !computerPlays;
        Play(0.1f);
    }

    public CarromController Controller { get; }

    public IReadOnlyList<CarromPuck> Pucks => Controller._carromPucks;

    public string Score => $"{Controller.GetPlayerScore(Player.RED)}-{Controller.GetPlayerScore(Player.BLUE)}";

    public bool IsOver => view.finished;

    public static void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * Clock.FramesPerSecond); frames > 0; frames--) EngineLoop.PlayFrame();
    }

    /// <summary>A weak shot, during which these fall into a pocket.</summary>
    public void Shoot(string potted)
    {
        var striker = Controller.CurrentStriker;
        striker.LaunchStriker(Vector2.UnitX, 12);
        Play(0.05f);
        foreach (var name in potted)
        {
            if (name == 'S') striker._strikerRigidbody.Position = Pocket;
            else Put(Get((PuckType)"RBQ".IndexOf(name)), Pocket.X, Pocket.Y);
            Play(0.05f);
        }

        Play(2);
    }

    /// <summary>Puts a puck down somewhere else, at rest.</summary>
    public static void Put(CarromPuck puck, float x, float y) => puck._puckRigidbody.Position = new Vector2(x, y);

    /// <summary>The first puck of that kind that is not in a pocket.</summary>
    public CarromPuck Get(PuckType type) => Pucks.First(puck => puck.Type == type && !puck.IsPocketed);

    public void Dispose() => EngineLoop.Reset();
}
