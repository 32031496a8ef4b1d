/*
 * Turns a person's taps into a selection and then a move. OnTap looks the square up among the
 * selected piece's possibleMoves: a valid target is played, one that would lose the king is
 * refused, and otherwise an own piece is taken up. Selecting fills the two pools of marks from the
 * engine's answer, and deselecting empties them. Playing a move clears canTap, which stays off
 * until StartTurn gives a person the turn again.
 */
namespace Corvane.Lumira.Chess2;

/// <content>A person takes up a piece and puts it down.</content>
public sealed partial class ControllerChess2
{
    private List<Chess2Move> possibleMoves = [];
    private Chess2Piece? selectedPiece;

    public PoolSystem poolValidMoves { get; set; } = null!;

    /// <summary>Marks squares that a piece could reach, if its king were not in danger then.</summary>
    public PoolSystem poolInvalidMoves { get; set; } = null!;

    public MoveMarks MoveMarks { get; set; } = null!;

    public AudioClip suonoSelezionato { get; set; } = null!;

    /// <summary>The selected piece could take it.</summary>
    public bool IsThreatened(Chess2Piece piece) => possibleMoves.Exists(move => move.square == piece.square);

    public void OnTap(Vector2Int place)
    {
        if (!canTap || GetSquare(place) is not { } square || square == selectedPiece?.square) return;
        // Find gives a default Chess2Move when nothing matches, with no square and isValid false.
        // The square therefore tells a forbidden target from one out of reach.
        var move = possibleMoves.Find(move => move.square == square);
        if (move.isValid) MoveSelectedPieceTo(square);
        else if (move.square is not null) Refuse();
        else if (square.piece?.player == player) SelectPieceOnSquare(square);
        else if (square.IsFree()) PutDown();
    }

    private Chess2Square? GetSquare(Vector2Int coordinate) =>
        coordinate.X is >= 0 and < Size && coordinate.Y is >= 0 and < Size ? board[coordinate.X, coordinate.Y] : null;

    private void SelectPieceOnSquare(Chess2Square square)
    {
        PutDown();
        var piece = square.piece!;
        suonoSelezionato.Play();
        TarselTween.Punch(piece.Figure.Owner);
        possibleMoves = chessEngine.GetPossibleMoves(square);
        // A blocked piece still clicks and bounces, but nothing is selected.
        if (possibleMoves.Count == 0) return;
        selectedPiece = piece;
        Attraction = piece.Transform;
        piece.Lift(true);
        MoveMarks.TakeUp(square.piecePosition);
        foreach (var move in possibleMoves) (move.isValid ? poolValidMoves : poolInvalidMoves).Istanzia(move.square.piecePosition);
    }

    private void DeselectPiece()
    {
        selectedPiece?.Lift(false);
        selectedPiece = null;
        possibleMoves = [];
        poolValidMoves.DisattivaTutti();
        poolInvalidMoves.DisattivaTutti();
    }

    private void PutDown()
    {
        DeselectPiece();
        MoveMarks.PutDown();
    }

    /// <summary>The king would be lost.</summary>
    private void Refuse()
    {
        var piece = selectedPiece!;
        // A tween still running would carry the piece off again after the reset.
        TarselTween.Cancella(piece.Owner);
        piece.ResetPosition();
        TarselTween.Shake(piece.Owner, 0.8f, 0.15f);
        Attraction = GetKing(player).Transform;
    }

    private void MoveSelectedPieceTo(Chess2Square square)
    {
        canTap = false;
        // Read first, because DeselectPiece clears selectedPiece.
        var start = selectedPiece!.square!;
        DeselectPiece();
        chessEngine.MakeMove(start, square);
    }
}
