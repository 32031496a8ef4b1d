namespace Corvane.Lumira.Chess2.Engine;

/// <summary>
/// What a position is worth to a side, in hundredths of a pawn: the pieces it has more, and how well its own pieces stand.
/// </summary>
public static partial class Evaluation2
{
    public const int PawnValue = 100;
    public const int KnightValue = 320;
    public const int BishopValue = 330;
    public const int RookValue = 500;
    public const int QueenValue = 900;
    public const int KingValue = 20000;

    public static int EvaluateFromPerspectiveOf(Board board, int side) =>
        CalculateScore(board, side, Piece.WhitePawn, PawnValue, PawnSquares)
        + CalculateScore(board, side, Piece.WhiteRook, RookValue, RookSquares)
        + CalculateScore(board, side, Piece.WhiteKnight, KnightValue, KnightSquares)
        + CalculateScore(board, side, Piece.WhiteBishop, BishopValue, BishopSquares)
        + CalculateScore(board, side, Piece.WhiteQueen, QueenValue, QueenSquares)
        + CalculateScore(board, side, Piece.WhiteKing, KingValue, IsMiddleGame(board) ? KingMiddleGameSquares : KingEndGameSquares);

    private static int CalculateScore(Board board, int side, Piece kind, int pieceValue, int[] pieceSquareTable)
    {
        var (own, others) = (board[kind.Of(side)], board[kind.Of(-side)]);
        var score = pieceValue * (BitOperations.PopCount(own) - BitOperations.PopCount(others));

        // The tables begin with white's last rank and black's first.
        var turned = side == Side.White ? 56 : 0;
        while (own != 0) score += pieceSquareTable[Square.TakeLowest(ref own) ^ turned];
        return score;
    }

    /// <summary>A queen with two knights or bishops is still there: kings had better hide.</summary>
    private static bool IsMiddleGame(Board board) => IsStrong(board, Side.White) || IsStrong(board, Side.Black);

    private static bool IsStrong(Board board, int side) =>
        board[Piece.WhiteQueen.Of(side)] != 0
        && BitOperations.PopCount(board[Piece.WhiteKnight.Of(side)] | board[Piece.WhiteBishop.Of(side)]) >= 2;
}
