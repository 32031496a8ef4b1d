namespace Corvane.Lumira.Chess2.Engine;

/// <summary>A move as people write it. Unlike a <see cref="MoveCode"/>, it may turn a pawn into something else than a queen.</summary>
public sealed record Move(int Side, int StartPosition, int EndPosition, Piece PromotedPiece = default)
{
    private const string PromotedPieces = "qrbnp";

    /// <param name="longAlgebraicNotation">Such as "e2e4", or "e7e8n" for a new knight.</param>
    public Move(int side, string longAlgebraicNotation) : this(
        side,
        Square.FromName(longAlgebraicNotation.AsSpan(0, 2)),
        Square.FromName(longAlgebraicNotation.AsSpan(2, 2)),
        longAlgebraicNotation.Length > 4 ? GetPromotedPiece(longAlgebraicNotation[4], side) : Piece.None)
    {
    }

    /// <summary>Both squares in one number.</summary>
    public ushort HashKey => (ushort)(StartPosition << 8 | EndPosition);

    public bool IsPawnPromotion => PromotedPiece != Piece.None;

    public override string ToString() => Square.Name(StartPosition) + Square.Name(EndPosition);

    private static Piece GetPromotedPiece(char letter, int side) =>
        PromotedPieces.Contains(letter) ? Piece.FromLetter(letter).Of(side) : throw new ArgumentException("Invalid promoted piece.");
}
