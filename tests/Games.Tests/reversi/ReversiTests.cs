using Corvane.NPlayers.Reversi;
using Corvane.Shared.NPlayers;
using static Match;
using Square = Corvane.NPlayers.Reversi.Position;

public sealed class ReversiTests
{
    /// <summary>The published numbers of positions after so many moves.</summary>
    [Theory]
    [InlineData(1, 4)]
    [InlineData(2, 12)]
    [InlineData(3, 56)]
    [InlineData(4, 244)]
    [InlineData(5, 1396)]
    [InlineData(6, 8200)]
    [InlineData(7, 55092)]
    [InlineData(8, 390216)]
    public void EveryMoveAndNoOther(int depth, int positions) => Assert.Equal(positions, CountPositions(new Board(), ReversiPlayer.Black, depth));

    [Fact]
    public void DiscsTurnDirectionByDirectionTheNearestFirst()
    {
        var board = new Board();
        foreach (var place in new[] { new Square(3, 4), new(2, 3), new(1, 3), new(3, 2) }) board[place] = ReversiPlayer.White;
        board[new(0, 3)] = board[new(3, 1)] = board[new(3, 5)] = ReversiPlayer.Black;
        board[new(3, 3)] = ReversiPlayer.None;
        Assert.Equal([new Square(2, 3), new(1, 3), new(3, 2), new(3, 4)], board.Outflanked(new(3, 3), ReversiPlayer.Black));
    }

    [Fact]
    public void MatchesEndProperlyAndPassesAreSkipped()
    {
        var random = new Random(1);
        var passes = 0;
        for (var match = 0; match < 300; match++)
        {
            var state = new GameState();
            while (!state.GameOver)
            {
                var mover = state.CurrentPlayer;
                Assert.NotEmpty(state.MakeMove(state.LegalMoves[random.Next(state.LegalMoves.Count)]));
                if (state.CurrentPlayer == mover) passes++;
            }

            Assert.Empty(state.Board.GetValidMoves(ReversiPlayer.Black));
            Assert.Empty(state.Board.GetValidMoves(ReversiPlayer.White));
        }

        Assert.True(passes > 100);
    }

    [Fact]
    public void TheSearchScoresAsItShould()
    {
        Assert.All(ReversiNegamax.GetBestMove(new Board(), ReversiPlayer.Black, 1), move => Assert.Equal(60, move.Score));
        Assert.All(ReversiNegamax.GetBestMove(new Board(), ReversiPlayer.Black, 2), move => Assert.Equal(0, move.Score));
    }

    [Fact]
    public void APersonPlaysWithTapsAndTheComputerAnswers()
    {
        var game = Open<ControllerReversi>("42_REVERSI", cpu: true);
        PlayUntil(() => game.Choices.Any());
        var discs = game.State.Board.OccupiedPositions().Count();
        Tap(game.Hints[game.Choices.First()].Transform.Position);
        PlayUntil(() => game.Choices.Any() && game.State.Board.OccupiedPositions().Count() == discs + 2, atMost: 10);
        Assert.Equal(discs + 2, LevelController.scores.Get(Player.RED) + LevelController.scores.Get(Player.BLUE));
    }

    private static int CountPositions(Board board, ReversiPlayer player, int depth)
    {
        if (depth == 0) return 1;
        var moves = board.GetValidMoves(player);
        return moves.Count > 0
            ? moves.Sum(move => CountPositions(board.After(move, player), player.Opponent(), depth - 1))
            : CountPositions(board, player.Opponent(), depth - 1);
    }
}
