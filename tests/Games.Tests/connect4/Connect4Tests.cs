using Corvane.NPlayers.Connect4;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class Connect4Tests
{
    private const int Red = 1;
    private const int Blue = 2;

    [Theory]
    [InlineData("0 1 1 2 2 3 2 3 3 6 3", -45, 4)]
    [InlineData("6 5 5 4 4 3 4 3 3 0 3", 45, 4)]
    [InlineData("0 0 1 1 2 2 3", 90, 4)]
    [InlineData("0 0 1 1 2 2 4 4 3", 90, 5)]
    [InlineData("6 0 6 0 6 0 6", 0, 4)]
    public void FindsALineInEveryDirectionAndAllOfIt(string columns, int rotation, int length)
    {
        var board = Play(columns);
        Assert.Equal(Red, board.Winner);
        Assert.Equal(rotation, board.WinningRotation);
        Assert.Equal(length, board.GetWinningLine().Count);
        Assert.All(board.GetWinningLine(), cell => Assert.Equal(Red, board[cell.Column, cell.Row]));
        board.RemoveTopCoin(int.Parse(columns.Split(' ')[^1]));
        Assert.Equal(0, board.Winner);
    }

    [Fact]
    public void TheComputerMissesNoWinAndNoBlock()
    {
        var random = new Random(1);
        var (wins, blocks) = (0, 0);
        for (var position = 0; position < 3000; position++)
        {
            var board = new Connect4Board(7, 6);
            for (var coin = 0; coin < 10 + 2 * random.Next(12) && board.Winner == 0; coin++) board.DropCoin(coin % 2 == 0 ? Red : Blue, random.Next(7));
            if (board.Winner != 0 || board.IsFull) continue;

            var (winning, threatened) = (ColumnsThatWin(board, Blue), ColumnsThatWin(board, Red));
            var choice = Ai.ChooseColumn(board, depth: 2, CancellationToken.None);
            if (winning.Count > 0)
            {
                Assert.Contains(choice, winning);
                wins++;
            }
            else if (threatened.Count == 1)
            {
                // Only a block that loses at once, too, may be left out.
                if (choice != threatened[0])
                {
                    board.DropCoin(Blue, threatened[0]);
                    Assert.NotEmpty(ColumnsThatWin(board, Red));
                }

                blocks++;
            }
        }

        Assert.True(wins > 200 && blocks > 200);
    }

    [Fact]
    public void AMatchEndsWithFourInARowAndAFullColumnTakesNothing()
    {
        var game = Open<ControllerConnect4>("39_CONNECT4", cpu: false);
        PlayUntil(() => game.canTap);
        var first = game.CurrentTurn;
        foreach (var column in new[] { 0, 0, 0, 0, 0, 0, 1, 2, 1, 2, 1, 2, 1 })
        {
            game.PinRelease(column);
            game.PinRelease(column);
            PlayUntil(() => game.canTap || game.gameWon);
            if (column != 0) game.PinRelease(0);
        }

        Assert.True(game.gameWon);
        Assert.Equal((int)first, game.Board.Winner);
        Assert.Equal(first.Side, Controller.Instance.Winner?.Side);
    }

    [Fact]
    public void TheComputerAnswers()
    {
        var game = Open<ControllerConnect4>("39_CONNECT4", cpu: true);
        PlayUntil(() => game.canTap);
        game.PinRelease(3);
        PlayUntil(() => game.canTap, atMost: 5);
        Assert.Equal(1, Enumerable.Range(0, 42).Count(cell => game.Board[cell % 7, cell / 7] == Blue));
    }

    [Fact]
    public void OfSeveralFingersTheLastOneCounts()
    {
        var game = Open<ControllerConnect4>("39_CONNECT4", cpu: false);
        PlayUntil(() => game.canTap);
        Match.Play(1);
        int[] columns = [1, 5];
        foreach (var column in columns) Fingers.Press(column, Camera.Main!.WorldToScreen(game.PlaceOf(column, 2)));
        Match.Play(0.5f);
        Assert.Equal([0, 0, 0, 0, 0, 1, 0], game._BoardBackgroudHighlights.Select(light => light.Color.A));
        foreach (var column in columns)
        {
            Assert.Equal(0, game.Board[5, 5]);
            Fingers.Release(column);
            Match.Play(0.05f);
        }

        Assert.NotEqual(0, game.Board[5, 5]);
    }

    private static Connect4Board Play(string columns)
    {
        var board = new Connect4Board(7, 6);
        var player = Red;
        foreach (var column in columns.Split(' '))
        {
            board.DropCoin(player, int.Parse(column));
            player = 3 - player;
        }

        return board;
    }

    private static List<int> ColumnsThatWin(Connect4Board board, int player) =>
        Enumerable.Range(0, board.Columns).Where(column =>
        {
            if (!board.DropCoin(player, column)) return false;
            var wins = board.Winner == player;
            board.RemoveTopCoin(column);
            return wins;
        }).ToList();
}
