/*
 * Works out where a piece can go from its type, its square and the board around it.
 * TrovaCaselleDovePossoMuovermi picks the search: rays for rook, bishop, queen and king, fixed
 * jumps for the knight, and separate rules for pawns and castling. The search also writes to
 * squares: en passant and castling leave notes on the square they offer. Castling asks the board
 * about attacks, and a call with attacco true skips that step.
 */
namespace Corvane.Lumira.Scacchi;

/// <content>Where the piece can go. Nothing keeps a king from danger: whoever loses it has lost.</content>
public sealed partial class PezzoScacchi
{
    /// <summary>
    /// The order of these arrays sets the order of the results. GiocatoreComputer takes the first
    /// safe square for a threatened king, so reordering them can change its move.
    /// </summary>
    private static readonly Direzione2D[] Dritte = [Direzione2D.Nord, Direzione2D.Est, Direzione2D.Sud, Direzione2D.Ovest];
    private static readonly Direzione2D[] Diagonali = [Direzione2D.NordEst, Direzione2D.SudEst, Direzione2D.SudOvest, Direzione2D.NordOvest];
    private static readonly Direzione2D[] Tutte = Enum.GetValues<Direzione2D>();

    private static readonly Vector2Int[] SaltiCavallo =
        [new(1, 2), new(-1, 2), new(2, 1), new(2, -1), new(-1, -2), new(1, -2), new(-2, -1), new(-2, 1)];

    /// <summary>
    /// True when the next square ahead is off the board: red at y 7 would need y 8.
    /// </summary>
    public bool IsOnTraversaAvversaria => Vicina(avanti) is null;

    private Scacchiera scacchiera => casella.scacchiera;

    private Vector2Int avanti => giocatore.IsRosso() ? Vector2Int.Up : Vector2Int.Down;

    /// <summary>The squares within reach, in a fixed order.</summary>
    /// <param name="attacco">Leaves out castling, which takes nothing.</param>
    public List<Casella> TrovaCaselleDovePossoMuovermi(bool attacco) => tipoPezzo switch
    {
        TipoPezzo.Pedone => TrovaCasellePedone(),
        TipoPezzo.Torre => TrovaCaselleInLinea(Dritte, Scacchiera.Lato),
        TipoPezzo.Cavallo => TrovaCaselleCavallo(),
        TipoPezzo.Alfiere => TrovaCaselleInLinea(Diagonali, Scacchiera.Lato),
        TipoPezzo.Regina => TrovaCaselleInLinea(Tutte, Scacchiera.Lato),
        _ when attacco => TrovaCaselleInLinea(Tutte, 1),
        _ => [.. TrovaCaselleInLinea(Tutte, 1), .. TrovaCaselleArrocco()],
    };

    private List<Casella> TrovaCaselleInLinea(Direzione2D[] direzioni, int lunghezzaRaggio)
    {
        var caselle = new List<Casella>();
        foreach (var direzione in direzioni)
        {
            var prossima = scacchiera.TrovaCasellaAdiacente(casella, direzione);
            // A square held by the piece's own side ends the ray before it is added. With an
            // opponent at x 3, a rook at x 0 gets 1, 2 and 3; with a friend there it gets 1 and 2.
            for (var passi = 1; prossima is not null && PossoStareSu(prossima); passi++)
            {
                caselle.Add(prossima);
                // Tested after adding, so an opponent's square counts but nothing behind it does.
                // A length of 1 gives the king its single step.
                if (passi == lunghezzaRaggio || !prossima.IsLibera) break;
                prossima = scacchiera.TrovaCasellaAdiacente(prossima, direzione);
            }
        }

        return caselle;
    }

    private List<Casella> TrovaCaselleCavallo()
    {
        var caselle = new List<Casella>();
        foreach (var salto in SaltiCavallo)
        {
            if (Vicina(salto) is { } arrivo && PossoStareSu(arrivo)) caselle.Add(arrivo);
        }

        return caselle;
    }

    private List<Casella> TrovaCasellePedone()
    {
        var caselle = new List<Casella>();
        // Captures come before the test of the square ahead, which returns early, so a blocked
        // pawn can still take.
        AggiungiCattura(caselle, Vector2Int.Right);
        AggiungiCattura(caselle, Vector2Int.Left);
        if (Vicina(avanti) is not { IsLibera: true } davanti) return caselle;
        caselle.Add(davanti);
        // Reached once the nearer square is known to be free, so the double step can't jump over a
        // piece.
        if (maiMosso && Vicina(avanti * 2) is { IsLibera: true } dueAvanti) caselle.Add(dueAvanti);
        return caselle;
    }

    private void AggiungiCattura(List<Casella> caselle, Vector2Int lato)
    {
        if (Vicina(lato + avanti) is not { } diagonale) return;
        // The square beside the pawn exists whenever the diagonal does, as it shares its column
        // and the pawn's own row.
        if (diagonale.IsLibera && IsAppenaPassato(Vicina(lato)!.pezzoSopra)) diagonale.enPassant = true;
        else if (diagonale.IsLibera || !PossoStareSu(diagonale)) return;
        caselle.Add(diagonale);
    }

    /// <summary>
    /// Both are needed: a double step as the neighbour's last move, and that neighbour being the
    /// last piece its side moved.
    /// </summary>
    private bool IsAppenaPassato(PezzoScacchi? vicino) =>
        vicino is { avanzatoDiDueCase: true } && vicino == scacchiera.PrendiUltimoPezzoMosso(giocatore.Inverso());

    private List<Casella> TrovaCaselleArrocco()
    {
        var caselle = new List<Casella>();
        if (!maiMosso || IsSottoAttacco(casella)) return caselle;
        // From x 4 the king goes to 6, and the rook from 7 to 5, over it.
        AggiungiArrocco(caselle, xTorre: 7, xRe: 6, xTorreDopo: 5, [5, 6]);
        AggiungiArrocco(caselle, xTorre: 0, xRe: 2, xTorreDopo: 3, [1, 2, 3]);
        return caselle;
    }

    /// <param name="xLibere">Must be free and safe, whether the king crosses them or not.</param>
    private void AggiungiArrocco(List<Casella> caselle, int xTorre, int xRe, int xTorreDopo, int[] xLibere)
    {
        var y = casella.coordinate.Y;
        if (scacchiera[xTorre, y].pezzoSopra is not { tipoPezzo: TipoPezzo.Torre, maiMosso: true } torre || torre.giocatore != giocatore) return;
        if (!Array.TrueForAll(xLibere, x => scacchiera[x, y].IsLibera && !IsSottoAttacco(scacchiera[x, y]))) return;
        var arrivo = scacchiera[xRe, y];
        // Notes on the king's goal which rook castles and where it lands, before that goal is
        // offered.
        arrivo.torreArrocco = torre;
        arrivo.casellaDoveLaTorreDeveAndareDopoArrocco = scacchiera[xTorreDopo, y];
        caselle.Add(arrivo);
    }

    private Casella? Vicina(Vector2Int distanza) => scacchiera.TrovaCasella(casella.coordinate + distanza);

    /// <summary>
    /// A free square passes too, because null differs from either side.
    /// </summary>
    private bool PossoStareSu(Casella altra) => altra.pezzoSopra?.giocatore != giocatore;

    private bool IsSottoAttacco(Casella altra) => scacchiera.IsCasellaSottoAttacco(altra, giocatore.Inverso());
}
