/*
 * Carries out on the board and on screen what the engine reports. A capture has to arrive first,
 * since MakeMove throws if the target square is still taken. MakeMove updates the squares, starts
 * the slide and soon afterwards sends the taken piece to its bench. When the last sliding piece
 * lands, FinishMove carries out a waiting promotion and starts the other side's turn.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Chess2;

/// <content>What the engine plays is seen and heard.</content>
public sealed partial class ControllerChess2
{
    private const float MoveTime = 0.3f;
    /// <summary>
    /// Shorter than MoveTime, so that Lose has lowered the count before the mover lands: StartTurn
    /// reads the counts to find the tie of two bare kings.
    /// </summary>
    private const float DeathDelay = 0.1f;
    private const float SeatDistance = 0.53f;

    private readonly List<Chess2Piece> movingPieces = [];
    private Action? promotePieceBeforeNextTurn;
    /// <summary>
    /// Held from CapturePiece until the MakeMove that follows, which clears it.
    /// </summary>
    private Chess2Piece? takenPiece;
    private Chess2Piece? lastMoved;

    /// <summary>What everybody looks at.</summary>
    public Transform? Attraction { get; private set; }

    /// <summary>A king in check.</summary>
    public Chess2Piece? ThreatenedKing { get; private set; }

    /// <summary>Where a side's first lost piece sits down.</summary>
    public PerSide<Vector2> Benches { get; set; } = null!;

    public AudioClip suonoMangiato { get; set; } = null!;

    public AudioClip suonoPromosso { get; set; } = null!;

    public AudioClip[] suonoMosso { get; set; } = [];

    public void CapturePiece(Chess2Square square)
    {
        takenPiece = square.piece!;
        takenPiece.square = null;
        square.piece = null;
    }

    public void MakeMove(Chess2Square fromSquare, Chess2Square toSquare)
    {
        var piece = fromSquare.piece ?? throw new InvalidOperationException("No piece at fromSquare!");
        if (!toSquare.IsFree()) throw new InvalidOperationException("There's a piece at toSquare!");
        CalmDown();
        fromSquare.piece = null;
        toSquare.piece = piece;
        piece.square = toSquare;
        piece.Lift(true);
        // Castling slides two pieces at once. Only the first to set off gets the marks and the
        // attention and counts as lastMoved.
        if (movingPieces.Count == 0)
        {
            MoveMarks.Move(fromSquare.piecePosition, toSquare.piecePosition);
            lastMoved = piece;
            Attraction = piece.Transform;
        }

        movingPieces.Add(piece);
        TarselTween.Cancella(piece.Owner);
        TarselTween.Muovi(piece.Owner, toSquare.piecePosition, MoveTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica)
            .SetOnComplete(() => FinishMove(piece));
        if (takenPiece is not { } taken) return;
        takenPiece = null;
        TarselTween.DelayedCall(taken.Owner, () => Lose(taken), DeathDelay);
    }

    /// <summary>
    /// Needs the pawn on the square already, so it must follow MakeMove. The change itself waits
    /// until the pawn has landed.
    /// </summary>
    public void PromotePiece(Chess2Square square) => promotePieceBeforeNextTurn = square.piece!.Promote;

    private void Lose(Chess2Piece piece)
    {
        var isRed = piece.player == Player.RED;
        var left = isRed ? --numeroPezziRossi : --numeroPezziBlu;
        gameView.UpdateScore(piece.player, left);
        // The count is already lowered here: the first loss leaves 15 and takes the first seat,
        // the third leaves 13 and sits 2 * 0.53 = 1.06 further right.
        var seat = Benches[piece.player.Side] + new Vector2((2 * Size - 1 - left) * SeatDistance, 0);
        piece.Die(seat.ToVector3());
    }

    private void FinishMove(Chess2Piece piece)
    {
        piece.Lift(false);
        Effects.Dust(piece.Transform.Position - 0.4f * Vector3.UnitY, Palette.Floors.Mint.Lip, 0.7f, order: 15);
        movingPieces.Remove(piece);
        if (movingPieces.Count > 0) return;
        promotePieceBeforeNextTurn?.Invoke();
        promotePieceBeforeNextTurn = null;
        suonoMosso.Play(randomPitch: 0.1f);
        StartTurn(Turn.Other);
    }

    private void WarnKing()
    {
        var king = ThreatenedKing = GetKing(player);
        Attraction = king.Transform;
        foreach (var witness in Pieces.Where(piece => piece != king)) witness.LookUp();
        // Relies on StartTurn having set movablePieces for this side: in check with none left is
        // mate.
        avvertimentoScacco.Warn(king.Transform.Position, isMate: movablePieces.Count == 0);
    }

    private void CalmDown()
    {
        ThreatenedKing = null;
        avvertimentoScacco.CalmDown();
    }
}
