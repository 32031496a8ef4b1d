using Corvane.Lumira.Chess2.Engine;

public class AlphaBeta2Tests
{
    private readonly AlphaBeta2 search = new();

    [Theory]
    [InlineData("kbK5/pp6/1P6/8/8/8/8/R7 w - -")]
    [InlineData("r2qkb1r/pp2nppp/3p4/2pNN1B1/2BnP3/3P4/PPP2PPP/R2bK2R w KQkq -")]
    [InlineData("r7/8/8/8/8/1p6/PP6/KBk5 b - -")]
    public void ItFindsAMateInTwo(string position)
    {
        var board = new Board(new BoardState(position));
        Assert.True(board.MakeMove(search.IDASParallel(board, handicap: 0).Move));
        var before = board.GetBoardState();
        foreach (var reply in FindMoves(board))
        {
            board.MakeMove(reply);
            board.MakeMove(search.IDASParallel(board, handicap: 0).Move);
            Assert.True(board.IsInCheck(board.sideToMove) && FindMoves(board).Count == 0, reply.ConvertToAlgebraicNotation());
            board.RestoreState(before);
        }
    }

    [Theory]
    [InlineData("8/8/8/3k4/8/8/8/Q3K3 w - -")]
    [InlineData("r3k3/8/8/8/3K4/8/8/8 b - -")]
    public void ItMatesALoneKing(string position)
    {
        var board = new Board(new BoardState(position));
        while (FindMoves(board).Count > 0)
        {
            Assert.True(board.QuietMoves < 100, "It takes too long.");
            board.MakeMove(search.IDASParallel(board, handicap: 0).Move);
        }

        Assert.True(board.IsInCheck(board.sideToMove));
    }

    [Theory]
    [InlineData(0, "wins a rook")]
    [InlineData(255, "loses the queen")]
    public void AHandicapPicksAWorseMove(int handicap, string expected)
    {
        var board = new Board(new BoardState("6k1/5pp1/7p/4r3/3Q4/8/5PP1/6K1 w - -"));
        var score = search.IDASParallel(board, handicap).Score;
        Assert.Equal(expected, score > 800 ? "wins a rook" : score < -200 ? "loses the queen" : $"{score}");
    }

    [Theory]
    [InlineData("rnb1kb1r/pppp1ppp/5n2/4p1q1/4P3/3P1N2/PPP2PPP/RNBQKB1R b KQkq -")]
    [InlineData("r3k2r/ppp2ppp/2nqbn2/1N1pp3/8/3P1N2/PPP1PPPP/R1BQKB1R b KQkq -")]
    public void AHandicapGivesNoMoreAwayThanItMay(string position)
    {
        var board = new Board(new BoardState(position));
        var best = search.IDASParallel(board, handicap: 0).Score;
        Assert.True(best - search.IDASParallel(board, handicap: 60).Score > 300, "Somebody attacks the queen.");
        Assert.InRange(best - search.IDASParallel(board, handicap: 60, mostLost: 250).Score, 0, 250);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void ASeedRepeatsAMatch(int handicap) => Assert.Equal(PlayAlone(handicap), PlayAlone(handicap));

    private static string PlayAlone(int handicap)
    {
        Randomness.Seed(7);
        var (board, search) = (new Board(), new AlphaBeta2());
        var moves = new List<string>();
        for (var i = 0; i < 24; i++)
        {
            var move = search.IDASParallel(board, handicap).Move;
            moves.Add(move.ConvertToAlgebraicNotation());
            board.MakeMove(move);
        }

        return string.Join(' ', moves);
    }

    private static List<ushort> FindMoves(Board board)
    {
        var moves = new ushort[Board.MaxNumberOfMoves];
        var before = board.GetBoardState();
        return [.. moves[..board.GenerateMoves(moves)].Where(move =>
        {
            var isLegal = board.MakeMove(move);
            board.RestoreState(before);
            return isLegal;
        })];
    }
}
