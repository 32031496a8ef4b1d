using Corvane.Lumira.Scacchi;

/// <summary>Takes what is worth most, does not leave pieces where they are taken, brings pawns forward and closes in on the king.</summary>
[Plays("5_SCACCHI")]
internal sealed class ChessPerson(Seat seat) : Person(seat)
{
    private const float PawnStep = 0.3f;

    private static ControllerScacchi Chess => Game.Get<ControllerScacchi>()!;

    protected override float Thinking => 3;

    protected override void Choose()
    {
        var (board, me) = (Chess.scacchiera, Chess.turno);
        var king = board.PrendiCasellaRe(me.Inverso());
        var moves =
            from piece in board.PrendiPezziViviGiocatore(me)
            from square in piece.TrovaCaselleDovePossoMuovermi(attacco: false)
            select (piece, square);
        var (moved, goal) = Best(moves, ValueOf);
        Tap(Pixel(moved), Pixel(goal.Centre.ToVector2()));

        float ValueOf((PezzoScacchi Piece, Casella Square) move) =>
            (move.Square.pezzoSopra is { } taken ? Worth(taken) : 0)
            + Danger(move.Piece, move.Piece.casella) - Danger(move.Piece, move.Square)
            + (move.Piece.tipoPezzo == TipoPezzo.Pedone ? PawnStep : 0) - Board.PrendiDistanza(move.Square, king) / 20;

        float Danger(PezzoScacchi piece, Casella square) => board.IsCasellaSottoAttacco(square, me.Inverso()) ? Worth(piece) : 0;
    }

    private static float Worth(PezzoScacchi piece) => piece.tipoPezzo switch
    {
        TipoPezzo.Pedone => 1,
        TipoPezzo.Cavallo or TipoPezzo.Alfiere => 3,
        TipoPezzo.Torre => 5,
        TipoPezzo.Regina => 9,
        _ => 1000,
    };
}
