using Corvane.NPlayers.Sushi;
using static Match;

/// <summary>A plate that a test turns, so that pieces are where it needs them.</summary>
public class SushiTests
{
    private readonly ControllerSushi game = Start(cpu: false);

    private BacchetteSushi Red => game.Owner.GetAllInChildren<BacchetteSushi>().First(chopsticks => chopsticks.Side == Side.Red);

    [Fact]
    public void APieceInTheRingScoresOnce()
    {
        var piece = Bring(0);
        Press();
        Play(0.9f);
        var points = piece.isOnigiri ? 3 : 1;
        Assert.Equal((points, 0), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
        Bring(0);
        Press();
        Play(0.9f);
        Assert.Equal(Math.Max(0, points - 2), game.GetPoints(Side.Red));
    }

    /// <summary>The plate turns by some 20 degrees until the chopsticks are closed, and the ring spans 38.</summary>
    [Theory]
    [InlineData(-10, false)]
    [InlineData(25, true)]
    public void APieceIsCaughtThatIsInTheRingAsTheChopsticksClose(float offset, bool isCaught)
    {
        var piece = Bring(0, offset);
        game.scriptRotazione.rotazione = new Vector3(0, 0, -2);
        game.scriptRotazione.isPlaying = true;
        Press();
        Play(0.1f);
        Assert.Equal(isCaught, piece.IsTaken);
    }

    [Fact]
    public void AirCostsTwoPointsButNeverMoreThanThereAre()
    {
        game.AddPoints(Side.Red, 3);
        Bring(0, offset: 45);
        Press();
        Play(0.2f);
        Assert.Equal(1, game.GetPoints(Side.Red));
        Press();
        Play(0.1f);
        Assert.Equal(1, game.GetPoints(Side.Red));
        Play(0.4f);
        Press();
        Play(0.2f);
        Assert.Equal(0, game.GetPoints(Side.Red));
    }

    [Fact]
    public void AnEmptyPlateIsFilledAgainOutOfReach()
    {
        for (var i = 0; i < 4; i++)
        {
            Bring(i);
            Press();
            Play(0.5f);
        }

        PlayUntil(() => game.pezziInCampo.All(piece => !piece.IsTaken), 3);
        var before = game.GetPoints(Side.Red);
        Press();
        Play(0.3f);
        Assert.Equal(before - 2, game.GetPoints(Side.Red));
        PlayUntil(() => game.Spin < -1, 2);
    }

    [Fact]
    public void TheTargetEndsTheMatch()
    {
        game.AddPoints(Side.Red, game.scoreToWin - 1);
        Bring(0);
        Press();
        PlayUntil(() => game.gameWon, 2);
    }

    [Fact]
    public void APinchOfAirInTheSameFrameTakesNoVictoryBack()
    {
        game.AddPoints(Side.Red, game.scoreToWin - 1);
        game.TogliPezzo(Side.Red.Player, isOnigiri: false);
        game.Mancato(Side.Red, Vector3.Zero);
        EngineLoop.PlayFrame();
        Assert.Equal((true, game.scoreToWin), (game.gameWon, game.GetPoints(Side.Red)));
    }

    [Fact]
    public void TwoWhoReachTheTargetAtOnceTie()
    {
        foreach (var side in Enum.GetValues<Side>())
        {
            game.AddPoints(side, game.scoreToWin - 1);
            game.TogliPezzo(side.Player, isOnigiri: false);
        }

        EngineLoop.PlayFrame();
        Assert.True(game.gameWon);
        Assert.Equal((game.scoreToWin, game.scoreToWin), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
    }

    private static ControllerSushi Start(bool cpu)
    {
        var game = Open<ControllerSushi>("83_SUSHI", cpu);
        PlayUntil(() => game.inited);
        return game;
    }

    private static void Press()
    {
        Keyboard.Press(Key.Space);
        Play(0.05f);
        Keyboard.Release(Key.Space);
    }

    /// <summary>Turns the plate until a piece, or the place where it lay, is so many degrees past red's ring, and holds it there.</summary>
    private Sashimi Bring(int index, float offset = 0)
    {
        game.scriptRotazione.isPlaying = false;
        var piece = game.pezziInCampo[index];
        var place = Rotations.Of(game.posizioniInizialiPezzi[index].Position2D);
        game.scriptRotazione.Transform.LocalAngle = Rotations.Of(Red.posizioneSushi.Position2D) + offset - place;
        return piece;
    }
}
