using System.Runtime.CompilerServices;

namespace Corvane.Lumira.Chess2.Engine;

/// <summary>A position. It is a value: to copy it is to save it.</summary>
public struct BoardState
{
    public Pieces CurrentBoardPosition;

    /// <summary>By <see cref="Piece.Index"/>.</summary>
    public Bitboards PieceToBitboard;

    public CastlingAndEnPassantRights CastlingAndEnPassant;
    public int SideToMove;
    public ulong ZobristHash;

    /// <summary>Moves of either side since a piece was taken or a pawn moved.</summary>
    public int QuietMoves;

    /// <summary>Reads a FEN without its counters: pieces, side to move, castling rights, en passant square.</summary>
    public BoardState(string fen)
    {
        var fields = fen.Split(' ');
        var ranks = fields[0].Split('/');
        for (var rank = 0; rank < 8; rank++)
        {
            var square = 8 * (7 - rank);
            foreach (var letter in ranks[rank])
            {
                if (char.IsAsciiDigit(letter)) square += letter - '0';
                else Put(Piece.FromLetter(letter), square++);
            }
        }

        SideToMove = fields[1] == "w" ? Side.White : Side.Black;
        var rights = fields[2].Where(char.IsLetter).Sum(letter => 1 << CastlingAndEnPassantRights.Letters.IndexOf(letter));
        CastlingAndEnPassant = new(rights, fields[3] == "-" ? Square.None : Square.FromName(fields[3]));
        ZobristHash ^= Zobrist.OfSide(SideToMove) ^ Zobrist.OfCastling(rights) ^ Zobrist.OfEnPassant(CastlingAndEnPassant.EnPassantSquare);
    }

    /// <summary>Puts a piece on a free square.</summary>
    public void Put(Piece piece, int square)
    {
        CurrentBoardPosition[square] = piece;
        Toggle(piece, square);
    }

    /// <summary>Empties a square.</summary>
    public Piece Take(int square)
    {
        var piece = CurrentBoardPosition[square];
        CurrentBoardPosition[square] = Piece.None;
        Toggle(piece, square);
        return piece;
    }

    private void Toggle(Piece piece, int square)
    {
        PieceToBitboard[piece.Index] ^= Square.Bit(square);
        ZobristHash ^= Zobrist.Of(piece, square);
    }

    [InlineArray(64)]
    public struct Pieces
    {
        private Piece first;
    }

    [InlineArray(13)]
    public struct Bitboards
    {
        private ulong first;
    }
}
