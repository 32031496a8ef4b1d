using Corvane.Lumira.Chess2;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>Matches played by taps on the board.</summary>
public class ControllerChess2Tests
{
    private ControllerChess2 game = null!;

    [Theory]
    [InlineData("Mate", "f2f3 e7e5 g2g4 d8h4")]
    [InlineData("No move left", "e2e3 a7a5 d1h5 a8a6 h5a5 h7h5 a5c7 a6h6 h2h4 f7f6 c7d7 e8f7 d7b7 d8d3 b7b8 d3h7 b8c8 f7g6 c8e6")]
    public void WhoeverCannotMoveHasLost(string reason, string moves)
    {
        Open();
        Play(moves);
        Match.Play(20);
        Assert.Equal(0, Controller.Instance.redWinsCount + Controller.Instance.blueWinsCount);
        game.GameOverHomePressed();
        PlayUntil(() => Controller.Instance.redWinsCount + Controller.Instance.blueWinsCount == 1);
        Assert.True(Controller.Instance.redWinsCount == (game.player == Player.BLUE ? 1 : 0), reason);
    }

    [Fact]
    public void OnlyTheWinnersKeyCountsTheVictory()
    {
        Open();
        Play("f2f3 e7e5 g2g4");
        Tap(Square("d8").piecePosition);
        Tap(Square("h4").piecePosition);
        PlayUntil(() => game.gameWon);

        // One that is down yet from the last move answers nothing.
        var key = Hands.KeyOf(Side.Blue, HandKey.Action);
        Keyboard.Press(key);
        PlayUntil(() => game.gameOverPopup.Active);
        Match.Play(0.5f);
        Keyboard.Release(key);
        Controller.Instance.ChiudiScena();
        Match.Play(0.1f);
        Assert.Equal(0, Controller.Instance.blueWinsCount);

        Keyboard.Press(key);
        Match.Play(0.1f);
        Keyboard.Release(key);
        PlayUntil(() => Controller.Instance.blueWinsCount == 1);
    }

    [Theory]
    [InlineData("e2e4 e7e5 g1f3 g8f6 f1c4 f8c5 e1g1 e8g8", "g1 Re, f1 Torre, g8 Re, f8 Torre, e1 -, h8 -")]
    [InlineData("e2e4 a7a6 e4e5 d7d5 e5d6", "d6 Pedone, d5 -, e5 -")]
    [InlineData("h2h4 g7g5 h4g5 h7h6 g5h6 g8f6 h6h7 h8g8 h7g8", "g8 Regina, h7 -")]
    public void TheSceneShowsWhatTheEnginePlays(string moves, string pieces)
    {
        Open();
        Play(moves);
        foreach (var expected in pieces.Split(", "))
        {
            Assert.Equal(expected, $"{expected[..2]} {Square(expected).piece?.tipoPezzo.ToString() ?? "-"}");
        }
    }

    [Fact]
    public void APinnedPieceStaysWhereItIs()
    {
        Open();
        Play("e2e4 e7e5 d2d4 f8b4 b1c3 a7a6");
        Tap(Square("c3").piecePosition);
        Tap(Square("d5").piecePosition);
        Assert.True(game.canTap);
        Play("a2a3");
        Assert.Equal(TipoPezzo.Cavallo, Square("c3").piece!.tipoPezzo);
    }

    [Fact]
    public void FiftyQuietMovesOfEachSideAreATie()
    {
        Open();
        for (var i = 0; i < 25; i++) Play("g1f3 g8f6 f3g1 f6g8");
        PlayUntil(() => game.gameOverPopup.Active);
        game.GameOverHomePressed();
        Assert.True(game.gameWon);
        Assert.Equal(LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));
    }

    [Fact]
    public void TheComputerAnswers()
    {
        Open(cpu: true);
        Play("e2e4");
        Assert.Equal(Player.RED, game.player);
        Assert.Contains(game.board.Cast<Chess2Square>(), square => square.coordinate.Y is > 1 and < 6 && square.piece?.player == Player.BLUE);
    }

    [Fact]
    public void TheMatchGoesOnWhenTheComputerCannotThink()
    {
        Open(cpu: true);

        // There is nothing worse than the worst move.
        game.difficultyInvervalMedium = new Vector2(-1);
        Play("e2e4");
        Assert.Equal((Player.RED, true), (game.player, game.canTap));
    }

    private void Open(bool cpu = false)
    {
        game = Match.Open<ControllerChess2>("32_CHESS2", cpu);
        Controller.Instance.LetBegin(Side.Red);
        PlayUntil(() => game.canTap);
        Match.Play(0.5f);
        Assert.Equal(Player.RED, game.player);
    }

    private void Play(string moves)
    {
        foreach (var move in moves.Split(' '))
        {
            Tap(Square(move).piecePosition);
            Tap(Square(move[2..]).piecePosition);
            PlayUntil(() => game.canTap || game.gameOverPopup.Active);
        }
    }

    private Chess2Square Square(string name) => game.board[name[0] - 'a', name[1] - '1'];
}
