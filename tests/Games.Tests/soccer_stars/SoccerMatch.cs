using Corvane.Norvik.SoccerStars;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it. Red begins.</summary>
internal sealed class SoccerMatch : IDisposable
{
    public SoccerMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium, int seed = 1)
    {
        EngineLoop.Reset();
        Randomness.Seed(seed);
        var program = new SceneObject("Program");
        program.Add<AudioManager>();
        program.Add<VFXManager>();
        program.Add<OpenView>(view => (view.playingAgainstBot, view.difficulty) = (againstComputer, difficulty));
        Controller = new Template("Soccer", SoccerTemplate.Build).Instantiate().Get<SoccerController>()!;
        Play(0.1f);
    }

    public SoccerController Controller { get; }

    public string Score => $"{Controller.GetPlayerScore(Player.RED)}-{Controller.GetPlayerScore(Player.BLUE)}";

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * Clock.FramesPerSecond); frames > 0; frames--) EngineLoop.PlayFrame();
    }

    /// <summary>Plays until the side is in turn. Fails after half a minute.</summary>
    public void AwaitTurn(Player side)
    {
        for (var frames = 0; !Controller.canTap || Controller.currentPlayer != side; frames++)
        {
            Assert.True(frames < 1800, $"{side} is never in turn.");
            Play(Clock.FrameLength);
        }
    }

    /// <summary>Puts a piece down somewhere else, at rest.</summary>
    public static void Put(SoccerPiece piece, float x, float y) => piece.Get<Body2D>()!.Position = new Vector2(x, y);

    /// <summary>Puts red's discs along the upper left side and blue's along the right one.</summary>
    public void ClearTheMiddle()
    {
        for (var i = 0; i < 10; i++) Put(Controller.players[i], i < 5 ? -3.3f : 3.3f, i % 5 * 1.3f);
    }

    public void Dispose() => EngineLoop.Reset();
}
