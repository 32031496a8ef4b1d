namespace Corvane.Lumira.Chess2.Engine;

/// <param name="Castling">A bit for each <see cref="Engine.Castling"/> that neither king nor rook has lost by moving.</param>
/// <param name="EnPassantSquare">The square that a pawn has just passed, where another pawn may take it.</param>
public record struct CastlingAndEnPassantRights(int Castling, int EnPassantSquare);
