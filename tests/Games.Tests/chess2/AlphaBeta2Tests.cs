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
        var found = search.IDASParallel(board, handicap: 0);
        Assert.Equal(found, new AlphaBeta2().IterativeDeepening(board, found.Depth));
        Assert.True(board.MakeMove(found.Move));
        var before = board.GetBoardState();
        foreach (var reply in FindMoves(board))
        {
            board.MakeMove(reply);
            board.MakeMove(search.IDASParallel(board, handicap: 0).Move);
            Assert.True(board.IsInCheck(board.sideToMove) && FindMoves(board).Count == 0, reply.ConvertToAlgebraicNotation());
            board.RestoreState(before);
        }
    }

    /// <summary>Far better than expected, one move is looked at again; chance would choose if others then seemed as good.</summary>
    [Fact]
    public void ItNeverTakesAnotherMoveForTheMate()
    {
        var board = new Board(new BoardState("r5k1/rpR3p1/p3p3/2P2p1B/1B5P/1P2P2q/P7/1K1Q4 w - -"));
        for (var i = 0; i < 10; i++) Assert.Equal("h5f7", new AlphaBeta2().IDASParallel(board, handicap: 0).Move.ConvertToAlgebraicNotation());
    }

    [Theory]
    [InlineData(0, "wins a rook")]
    [InlineData(255, "loses the queen")]
    public void AHandicapPicksAWorseMove(int handicap, string expected)
    {
        var board = new Board(new BoardState("6k1/5pp1/7p/4r3/3Q4/8/5PP1/6K1 w - -"));
        var score = search.IDASParallel(board, handicap).Score;
        Assert.Equal(expected, score > 700 ? "wins a rook" : score < -200 ? "loses the queen" : $"{score}");
    }

    /// <summary>The pawn is defended by another one: who looks at one capture only thinks that it's won.</summary>
    [Theory]
    [InlineData("4k3/2p5/3p4/8/8/8/8/3QK3 w - -", false)]
    [InlineData("4k3/8/3p4/8/8/8/8/3QK3 w - -", true)]
    public void ItFollowsAnExchangeToItsEnd(string position, bool winsThePawn)
    {
        var board = new Board(new BoardState(position));
        var stand = Evaluation2.EvaluateFromPerspectiveOf(board, board.sideToMove);
        var score = new BranchSearch(board, depth: 0, new TranspositionTable()).Quiescence(-BranchSearch.Infinity, BranchSearch.Infinity);
        Assert.Equal(winsThePawn, score > stand);
    }

    [Fact]
    public void WithoutAMoveAllIsLost()
    {
        var board = new Board(new BoardState("7k/5Q2/6K1/8/8/8/8/8 b - -"));
        var found = search.IDASParallel(board, handicap: 255);
        Assert.Equal(-BranchSearch.Infinity, found.Score);
        Assert.Equal(found, search.RootAlphaBetaTT(board, found.Depth));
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
