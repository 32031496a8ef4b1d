using Corvane.Norvik.SoccerStars;
using Corvane.Shared.NPlayers;

/// <summary>A running match without the program around it. Red begins.</summary>
internal sealed class SoccerMatch : BareMatch
{
    public SoccerMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium, int seed = 1)
    {
        Controller = Open<SoccerController>(SoccerTemplate.Build, againstComputer, difficulty, seed: seed);
        Play(0.1f);
    }

    public SoccerController Controller { get; }

    public string Score => $"{Controller.GetPlayerScore(Player.RED)}-{Controller.GetPlayerScore(Player.BLUE)}";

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
}
