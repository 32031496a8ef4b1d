namespace Corvane.Lumira.Chess2.Engine;

/// <summary>Is told what a move changes on the board, in this order.</summary>
public interface EventHandler
{
    void OnCapturedPiece(int square);

    /// <summary>When a king castles, its rook moves after it.</summary>
    void OnMovePiece(int fromSquare, int toSquare);

    /// <summary>The pawn there has become a queen.</summary>
    void OnPromotion(int square);
}
