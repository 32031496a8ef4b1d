namespace Corvane.Lumira.Chess2.Engine;

/// <content>Who attacks what, and which moves there are. A move may still leave the own king attacked.</content>
public sealed partial class Board
{
    /// <summary>More than any position has.</summary>
    public const int MaxNumberOfMoves = 400;

    private const ulong ThirdRank = 0x0000_0000_00FF_0000;
    private const ulong SixthRank = 0x0000_FF00_0000_0000;

    public ulong WhitePieces =>
        this[Piece.WhitePawn] | this[Piece.WhiteKnight] | this[Piece.WhiteBishop]
        | this[Piece.WhiteRook] | this[Piece.WhiteQueen] | this[Piece.WhiteKing];

    public ulong BlackPieces =>
        this[Piece.BlackPawn] | this[Piece.BlackKnight] | this[Piece.BlackBishop]
        | this[Piece.BlackRook] | this[Piece.BlackQueen] | this[Piece.BlackKing];

    public ulong GetBoardForSide(int side) => side == Side.White ? WhitePieces : BlackPieces;

    public bool IsInCheck(int sideToCheck) => IsAttacked(BitOperations.TrailingZeroCount(this[Piece.WhiteKing.Of(sideToCheck)]), -sideToCheck);

    /// <summary>Looks from the square for those that could take there.</summary>
    public bool IsAttacked(int square, int attackingSide)
    {
        if ((Rays.GetKnightAttacks(square) & this[Piece.WhiteKnight.Of(attackingSide)]) != 0) return true;
        if ((Rays.GetPawnAttacks(square, -attackingSide) & this[Piece.WhitePawn.Of(attackingSide)]) != 0) return true;
        if ((Rays.GetKingAttacks(square) & this[Piece.WhiteKing.Of(attackingSide)]) != 0) return true;
        var (all, queens) = (WhitePieces | BlackPieces, this[Piece.WhiteQueen.Of(attackingSide)]);
        return (Rays.GetRookAttacks(all, square) & (queens | this[Piece.WhiteRook.Of(attackingSide)])) != 0
            || (Rays.GetBishopAttacks(all, square) & (queens | this[Piece.WhiteBishop.Of(attackingSide)])) != 0;
    }

    /// <summary>Writes all moves of the side in turn: captures first, otherwise by piece, then by square.</summary>
    /// <returns>How many there are.</returns>
    public int GenerateMoves(Span<ushort> moves)
    {
        Span<ushort> quietMoves = stackalloc ushort[MaxNumberOfMoves];
        var (captures, quiet) = (0, 0);
        var own = GetBoardForSide(sideToMove);
        for (var kind = Piece.WhitePawn.Number; kind > 0; kind--)
        {
            var piece = new Piece(kind).Of(sideToMove);
            for (var pieces = this[piece]; pieces != 0;)
            {
                var from = Square.TakeLowest(ref pieces);
                for (var targets = GetValidMovesForPiece(piece, from, own); targets != 0;)
                {
                    var move = EncodeMove(from, Square.TakeLowest(ref targets));
                    if (move.IsCapture()) moves[captures++] = move;
                    else quietMoves[quiet++] = move;
                }
            }
        }

        quietMoves[..quiet].CopyTo(moves[captures..]);
        return captures + quiet;
    }

    /// <summary>Writes all legal captures, and gives their number.</summary>
    public int GenerateCaptureMoves(Span<ushort> moves)
    {
        var captures = 0;
        var (own, others) = (GetBoardForSide(sideToMove), GetBoardForSide(-sideToMove));
        var passed = state.CastlingAndEnPassant.EnPassantSquare;
        var othersAndPassed = passed == Square.None ? others : others | Square.Bit(passed);
        for (var kind = Piece.WhitePawn.Number; kind > 0; kind--)
        {
            var piece = new Piece(kind).Of(sideToMove);
            for (var pieces = this[piece]; pieces != 0;)
            {
                var from = Square.TakeLowest(ref pieces);
                var targets = GetValidMovesForPiece(piece, from, own) & (piece.IsPawn ? othersAndPassed : others);
                while (targets != 0) moves[captures++] = EncodeMove(from, Square.TakeLowest(ref targets));
            }
        }

        return captures;
    }

    /// <summary>The piece on its first square is in turn and can go to the other.</summary>
    public bool IsPseudoLegalMove(ushort move)
    {
        var (from, piece) = (move.GetFromSquare(), this[move.GetFromSquare()]);
        return piece.IsSameSide(sideToMove)
            && (GetValidMovesForPiece(piece, from, GetBoardForSide(sideToMove)) & Square.Bit(move.GetToSquare())) != 0;
    }

    /// <summary>Where a piece can go from a square.</summary>
    /// <param name="ownBoard">The pieces of its side.</param>
    public ulong GetValidMovesForPiece(Piece piece, int square, ulong ownBoard)
    {
        var all = WhitePieces | BlackPieces;
        return piece.Number switch
        {
            1 or -1 => (Rays.GetKingAttacks(square) & ~ownBoard) | GetCastlingSpots(square, all),
            2 or -2 => (Rays.GetRookAttacks(all, square) | Rays.GetBishopAttacks(all, square)) & ~ownBoard,
            3 or -3 => Rays.GetRookAttacks(all, square) & ~ownBoard,
            4 or -4 => Rays.GetBishopAttacks(all, square) & ~ownBoard,
            5 or -5 => Rays.GetKnightAttacks(square) & ~ownBoard,
            6 or -6 => GetValidMovesForPawn(square, piece.Number > 0 ? Side.White : Side.Black, all),
            _ => throw new ArgumentException("Invalid piece."),
        };
    }

    private ulong GetValidMovesForPawn(int square, int side, ulong all)
    {
        var takes = GetBoardForSide(-side);
        if (state.CastlingAndEnPassant.EnPassantSquare is not Square.None and var passed) takes |= Square.Bit(passed);
        var bit = Square.Bit(square);
        var (step, doubleStep) = side == Side.White
            ? (bit << 8 & ~all, (bit << 8 & ~all & ThirdRank) << 8 & ~all)
            : (bit >> 8 & ~all, (bit >> 8 & ~all & SixthRank) >> 8 & ~all);
        return step | doubleStep | (Rays.GetPawnAttacks(square, side) & takes);
    }

    private ulong GetCastlingSpots(int square, ulong all)
    {
        if (state.CastlingAndEnPassant.Castling == 0) return 0;
        var spots = 0UL;
        foreach (var way in Castling.All)
        {
            if (way.KingFrom != square || (way.Right & state.CastlingAndEnPassant.Castling) == 0 || (way.Free & all) != 0) continue;
            if (IsSafe(way.Safe, -way.Side)) spots |= Square.Bit(way.KingTo);
        }

        return spots;
    }

    private bool IsSafe(ulong squares, int attackingSide)
    {
        while (squares != 0)
        {
            if (IsAttacked(Square.TakeLowest(ref squares), attackingSide)) return false;
        }

        return true;
    }
}
