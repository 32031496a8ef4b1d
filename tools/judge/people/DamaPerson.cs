using Corvane.Lumira.Dama;
using Corvane.Shared.NPlayers;

/// <summary>Eats, does not offer itself to be eaten, brings men forward but guards the home row, and closes in with kings.</summary>
[Plays("23_DAMA")]
internal sealed class DamaPerson(Seat seat) : Person(seat)
{
    private const float Crown = 1.5f;
    private const float Step = 0.1f;
    private const float HomeGuard = 0.25f;

    private static ControllerDama Dama => Game.Get<ControllerDama>()!;

    private static bool IsInChain => Dama.statoDelGioco == StatoDelGioco.SceltaCatena;

    /// <summary>The longer the more pieces there are to choose from.</summary>
    protected override float Thinking => IsInChain ? 0 : MathF.Min(1.5f, 0.3f * Dama.scacchiera.FindEligible(Dama.turno).Count);

    protected override void Choose()
    {
        var board = Dama.scacchiera;
        var moves =
            from piece in IsInChain ? [Dama.pezzoSelezionato!] : board.FindEligible(Dama.turno)
            from square in board.PrendiCaselleInCuiPuoMuoversi(piece)
            select (piece, square);
        var (moved, goal) = Best(moves.ToList(), move => ValueOf(board, move.piece, move.square));
        var place = Pixel(goal.GetPosition().ToVector2());
        if (IsInChain) Tap(place);
        else Tap(Pixel(moved), place);
    }

    /// <summary>Makes the move in mind, and takes it back.</summary>
    private static float ValueOf(Board board, PezzoDama piece, Casella goal)
    {
        var start = board.PrendiCasella(piece);
        var jumped = board.CasellaInMezzo(start, goal);
        var captured = jumped?.pezzoSopra;
        jumped?.pezzoSopra = null;
        (start.pezzoSopra, goal.pezzoSopra) = (null, piece);

        var rivals = board.PrendiPezziGiocatore(PlayerMethods.Invert(piece.player));
        foreach (var rival in rivals) board.PrendiCaselleInCuiPuoMuoversi(rival);
        var value = rivals.Exists(rival => rival.puoMangiare) ? -1 : 0f;
        if (captured is not null) value += board.PrendiCaselleInCuiPuoMuoversi(piece).Count > 0 && piece.puoMangiare ? 2 : 1;
        if (piece.isKing) value -= Step * rivals.Select(rival => Vector2.Distance(board.PrendiCasella(rival).coordinate, goal.coordinate)).DefaultIfEmpty().Min();
        else if (board.IsOnFarRow(piece)) value += Crown;
        else value += start.coordinate.Y is 0 or Board.Size - 1 ? -HomeGuard : Step;

        (start.pezzoSopra, goal.pezzoSopra) = (piece, null);
        jumped?.pezzoSopra = captured;
        return value;
    }
}
