namespace Corvane.Lumira.Chess2.Engine;

/// <param name="Castling">A bit for each <see cref="Engine.Castling"/> that neither king nor rook has lost by moving.</param>
/// <param name="EnPassantSquare">The square that a pawn has just passed, where another pawn may take it.</param>
public record struct CastlingAndEnPassantRights(int Castling, int EnPassantSquare)
{
    /// <summary>By the bits of <see cref="Castling"/>.</summary>
    public const string Letters = "kqKQ";

    /// <summary>As in a FEN.</summary>
    public override readonly string ToString()
    {
        var castling = Castling;
        var rights = string.Concat("KQkq".Where(letter => (castling & (1 << Letters.IndexOf(letter))) != 0));
        return $"{(rights == "" ? "-" : rights)} {(EnPassantSquare == Square.None ? "-" : Square.Name(EnPassantSquare))}";
    }
}
