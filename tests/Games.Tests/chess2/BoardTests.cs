using Corvane.Lumira.Chess2.Engine;
using Side = Corvane.Lumira.Chess2.Engine.Side;

public class BoardTests
{
    private const string Start = "rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq -";

    /// <summary>Positions that chess programmers publish, with the number of ways in which they can go on.</summary>
    [Theory]
    [InlineData(Start, 4, 197_281)]
    [InlineData("r3k2r/p1ppqpb1/bn2pnp1/3PN3/1p2P3/2N2Q1p/PPPBBPPP/R3K2R w KQkq -", 4, 4_085_603)]
    [InlineData("8/2p5/3p4/KP5r/1R3p1k/8/4P1P1/8 w - -", 5, 674_624)]
    [InlineData("r3k2r/Pppp1ppp/1b3nbN/nP6/BBP1P3/q4N2/Pp1P2PP/R2Q1RK1 w kq -", 2, 264)]
    [InlineData("rnbq1k1r/pp1Pbppp/2p5/8/2B5/8/PPP1NnPP/RNBQK2R w KQ -", 1, 44)]
    [InlineData("r4rk1/1pp1qppp/p1np1n2/2b1p1B1/2B1P1b1/P1NP1N2/1PP1QPPP/R4RK1 w - -", 4, 3_894_594)]
    public void ItKnowsEveryMove(string position, int depth, long ways) =>
        Assert.Equal(ways, CountWays(new Board(new BoardState(position)), depth));

    [Theory]
    [InlineData("e2e4 e7e5 g1f3", "g1f3 e7e5 e2e4", false)]
    [InlineData("g1f3 g8f6 f3g1 f6g8", "", true)]
    [InlineData("e2e3 e7e6 e1e2 e8e7 e2e1 e7e8", "e2e3 e7e6", false)]
    [InlineData("d2d4 d7d5 c2c4", "c2c4 d7d5 d2d4", false)]
    [InlineData("d2d3 d7d6 c2c3", "c2c3 d7d6 d2d3", true)]
    public void EqualPositionsHaveEqualHashes(string moves, string others, bool areEqual) =>
        Assert.Equal(areEqual, Play(moves).ZobristHash == Play(others).ZobristHash);

    [Theory]
    [InlineData("", Start + " 0 1")]
    [InlineData("e2e4", "rnbqkbnr/pppppppp/8/8/4P3/8/PPPP1PPP/RNBQKBNR b KQkq e3 0 1")]
    [InlineData("e2e3 g8f6 e1e2 h8g8", "rnbqkbr1/pppppppp/5n2/8/8/4P3/PPPPKPPP/RNBQ1BNR w q - 3 1")]
    public void APositionIsWrittenAsItIsRead(string moves, string text)
    {
        var board = Play(moves);
        Assert.Equal(text, board.ToString());
        Assert.Equal(board.ZobristHash, new Board(new BoardState(text)).ZobristHash);
    }

    [Fact]
    public void AWrittenMoveMayPromoteToAnyPiece()
    {
        var move = new Move(Side.Black, "e2e1n");
        Assert.Equal(new Move(Side.Black, Square.FromName("e2"), Square.FromName("e1"), Piece.BlackKnight), move);
        Assert.Equal(("e2e1", 12 * 256 + 4), (move.ToString(), move.HashKey));
        Assert.False(new Move(Side.White, "e2e4").IsPawnPromotion);
        Assert.Throws<ArgumentException>(() => new Move(Side.White, "e7e8k"));
    }

    [Fact]
    public void AMoveThatLeavesTheKingAttackedChangesNothing()
    {
        var board = new Board(new BoardState("4r1k1/8/8/8/8/8/4N3/4K3 w - -"));
        var before = board.ZobristHash;
        Assert.False(board.MakeUserMove("e2c3"));
        Assert.Equal((before, Side.White, Piece.WhiteKnight), (board.ZobristHash, board.sideToMove, board[Square.FromName("e2")]));
    }

    /// <summary>The last pawn move counts four times: here it always becomes a queen.</summary>
    private static long CountWays(Board board, int depth)
    {
        Span<ushort> moves = stackalloc ushort[Board.MaxNumberOfMoves];
        var before = board.GetBoardState();
        var ways = 0L;
        foreach (var move in moves[..board.GenerateMoves(moves)])
        {
            if (!board.MakeMove(move)) continue;
            ways += depth > 1 ? CountWays(board, depth - 1) : move.IsPromo() ? 4 : 1;
            board.RestoreState(before);
        }

        return ways;
    }

    private static Board Play(string moves)
    {
        var board = new Board();
        foreach (var move in moves.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Assert.True(board.MakeUserMove(move), move);
        return board;
    }
}
