using Corvane.NPlayers.Reversi;
using Corvane.Shared.NPlayers;
using Square = Corvane.NPlayers.Reversi.Position;

public sealed class ReversiSearchTests
{
    /// <summary>Without a shortcut, and each on its own, as far as nobody has to pass.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void AllSearchesFindWhatLookingAtEverythingFinds(int depth)
    {
        var random = new Random(depth);
        for (var match = 0; match < 40; match++)
        {
            var (board, player) = PlayAtRandom(random, moves: random.Next(4, 20));
            var moves = board.GetValidMoves(player);
            List<int> scores = [.. moves.Select(move => -Score(board.After(move, player), player.Opponent(), depth - 1))];
            var best = moves[scores.IndexOf(scores.Max())];
            Assert.Equal(scores, ReversiNegamax.GetBestMove(board, player, depth).Select(move => move.Score));
            Assert.Equal(best, ReversiNegaScout.GetBestMove(board, player, depth));
            Assert.Equal(best, ReversiBot.GetBestMove(board, player, depth));
        }
    }

    /// <summary>White has one disc left in each of two rows; only the corner takes both.</summary>
    [Theory]
    [InlineData(BotType.Minimax)]
    [InlineData(BotType.NegaScout)]
    [InlineData(BotType.ReversiBot)]
    [InlineData(BotType.Greedy)]
    [InlineData(BotType.Negamax)]
    public void EverySearchTakesTheLastDiscs(BotType type)
    {
        var board = Read("""
            . W B . . . . .
            W . . . . . . .
            B . . . . . . .
            . . . . . . . .
            . . . . . . . .
            . . . . . . . .
            . . . . . . . .
            . . . . . . . .
            """);
        board[new(1, 3)] = ReversiPlayer.Black;
        for (var depth = 1; depth <= 3; depth++)
        {
            Assert.Equal(new Square(0, 0), AIManager.ChooseMove(type, new BotStrength(depth, BestMoveProb: 1), board, ReversiPlayer.Black));
        }
    }

    /// <summary>Also where each move makes the rival pass.</summary>
    [Fact]
    public void EverySearchAlwaysNamesALegalMove()
    {
        var random = new Random(1);
        var onlyPasses = 0;
        for (var match = 0; match < 200; match++)
        {
            for (var state = new GameState(); !state.GameOver; state.MakeMove(state.LegalMoves[random.Next(state.LegalMoves.Count)]))
            {
                var (board, player) = (state.Board, state.CurrentPlayer);
                if (state.LegalMoves.Exists(move => board.After(move, player).GetValidMoves(player.Opponent()).Count > 0)) continue;
                if (state.LegalMoves.Count > 1) onlyPasses++;
                foreach (var type in Enum.GetValues<BotType>())
                {
                    Assert.Contains(AIManager.ChooseMove(type, new BotStrength(3, BestMoveProb: 1), board, player), state.LegalMoves);
                }
            }
        }

        Assert.True(onlyPasses > 10);
    }

    [Theory]
    [InlineData(-1, 0.714f)]
    [InlineData(4, 0.532f)]
    [InlineData(5, 0.5f)]
    [InlineData(11, 0.286f)]
    public void TheBetterOfTwoMovesIsTakenSoOften(int easyDifficulty, float share)
    {
        Randomness.Seed(1);
        (int, Square)[] moves = [(1, new(0, 0)), (2, new(0, 1))];
        var better = Enumerable.Range(0, 10_000).Count(_ => AIManager.SelectMove(moves, 0.6f, easyDifficulty: easyDifficulty) == new Square(0, 1));
        Assert.Equal(share, better / 10_000f, 0.02f);
    }

    [Fact]
    public void ARecordHoldsWhatLiesOnEachSquare()
    {
        var state = new GameState();
        state.MakeMove(new(2, 3));
        var writer = new Base64Writer();
        foreach (var tile in state.GetState()) tile.SerializeState(writer);
        var reader = new Base64Reader(writer.OutputToString());
        foreach (var square in Board.Squares)
        {
            Assert.Equal(square, new Square((int)reader.ReadUInt(4), (int)reader.ReadUInt(4)));
            Assert.Equal(state.Board[square], (ReversiPlayer)reader.ReadUInt(2));
        }

        Assert.True(Record(ReversiPlayer.White, state.GetState()).IsValidState());
        Assert.False(Record((ReversiPlayer)3, null).IsValidState());
        Assert.False(Record(ReversiPlayer.None, [new TileState(0, 0, (ReversiPlayer)3)]).IsValidState());

        static LoadedGameState Record(ReversiPlayer current, TileState[]? tiles) => new(current, 4, 1, tiles, Player.RED, ReversiPlayer.None);
    }

    [Fact]
    public void TheSecondOpinionChangesWithThePhase()
    {
        Assert.Equal(-1270, new Board().EvaluateScore(ReversiPlayer.Black));
        Assert.Equal(-1270, new Board().EvaluateScore(ReversiPlayer.White));
        Assert.Equal(-3194, Read(new string('B', 64)).EvaluateScore(ReversiPlayer.Black));
    }

    private static Board Read(string rows)
    {
        var board = new Board();
        var marks = rows.Where(mark => !char.IsWhiteSpace(mark)).ToList();
        foreach (var square in Board.Squares)
        {
            board[square] = marks[square.Row * Board.Size + square.Col] switch
            {
                'B' => ReversiPlayer.Black,
                'W' => ReversiPlayer.White,
                _ => ReversiPlayer.None,
            };
        }

        return board;
    }

    private static (Board Board, ReversiPlayer Player) PlayAtRandom(Random random, int moves)
    {
        var state = new GameState();
        for (; moves > 0; moves--) state.MakeMove(state.LegalMoves[random.Next(state.LegalMoves.Count)]);
        return (state.Board, state.CurrentPlayer);
    }

    private static int Score(Board board, ReversiPlayer player, int depth)
    {
        var moves = board.GetValidMoves(player);
        return depth == 0 || board.IsGameOver ? board.SimpleEvaluateScore(player)
            : moves.Count == 0 ? int.MinValue
            : moves.Max(move => -Score(board.After(move, player), player.Opponent(), depth - 1));
    }
}
