/*
 * Finds a piece's possible squares by reading the board, without changing it.
 * TrovaCaselleDovePossoMuovermi chooses a search by type, and Attacks tests whether a square is in
 * its result. The searches share Neighbour, which gives null off the board, and CanStandOn, which
 * refuses squares held by the same side. Castling also asks the board whether squares are
 * attacked, while Attacks passes attacco true and so leaves castling out.
 */
namespace Corvane.Lumira.Scacchi;

/// <content>Where the piece can go. Nothing keeps a king from danger: whoever loses it has lost.</content>
public sealed partial class PezzoScacchi
{
    /// <summary>
    /// Results follow the order of these arrays. ComputerPlayer.SaveKing takes the first safe
    /// square, so a new order can send the king elsewhere.
    /// </summary>
    private static readonly Direzione2D[] Straight = [Direzione2D.Nord, Direzione2D.Est, Direzione2D.Sud, Direzione2D.Ovest];
    private static readonly Direzione2D[] Diagonal = [Direzione2D.NordEst, Direzione2D.SudEst, Direzione2D.SudOvest, Direzione2D.NordOvest];
    private static readonly Direzione2D[] Everywhere = Enum.GetValues<Direzione2D>();

    private static readonly Vector2Int[] KnightJumps =
        [new(1, 2), new(-1, 2), new(2, 1), new(2, -1), new(-1, -2), new(1, -2), new(-2, -1), new(-2, 1)];

    public bool IsOnTraversaAvversaria => Neighbour(Forward) is null;

    private Board Board => casella.Board;

    /// <summary>
    /// Red starts on rows 0 and 1 and blue on 6 and 7, so their pawns advance in opposite
    /// directions.
    /// </summary>
    private Vector2Int Forward => giocatore.IsRosso() ? Vector2Int.Up : Vector2Int.Down;

    /// <summary>The squares within reach, in a fixed order.</summary>
    /// <param name="attacco">Leaves out castling, which takes nothing.</param>
    public List<Casella> TrovaCaselleDovePossoMuovermi(bool attacco) => tipoPezzo switch
    {
        TipoPezzo.Pedone => TrovaCasellePedone(),
        TipoPezzo.Torre => TrovaCaselleInLinea(Straight, Board.Size),
        TipoPezzo.Cavallo => TrovaCaselleCavallo(),
        TipoPezzo.Alfiere => TrovaCaselleInLinea(Diagonal, Board.Size),
        TipoPezzo.Regina => TrovaCaselleInLinea(Everywhere, Board.Size),
        _ when attacco => TrovaCaselleInLinea(Everywhere, 1),
        _ => [.. TrovaCaselleInLinea(Everywhere, 1), .. TrovaCaselleArrocco()],
    };

    /// <summary>It could move there as the board stands now.</summary>
    public bool Attacks(Casella? square) => square is not null && TrovaCaselleDovePossoMuovermi(attacco: true).Contains(square);

    private List<Casella> TrovaCaselleInLinea(Direzione2D[] directions, int lunghezzaRaggio)
    {
        var squares = new List<Casella>();
        foreach (var direction in directions)
        {
            var next = Board.TrovaCasellaAdiacente(casella, direction);
            // Stops at the edge or at a piece of the same side, neither of which is added.
            for (var steps = 1; next is not null && CanStandOn(next); steps++)
            {
                squares.Add(next);
                // Comes after adding: an opponent's square can be taken, but it blocks the ray
                // beyond. The king passes 1 as the length and so stops after one step.
                if (steps == lunghezzaRaggio || !next.IsLibera) break;
                next = Board.TrovaCasellaAdiacente(next, direction);
            }
        }

        return squares;
    }

    private List<Casella> TrovaCaselleCavallo()
    {
        var squares = new List<Casella>();
        foreach (var jump in KnightJumps)
        {
            if (Neighbour(jump) is { } goal && CanStandOn(goal)) squares.Add(goal);
        }

        return squares;
    }

    private List<Casella> TrovaCasellePedone()
    {
        var squares = new List<Casella>();
        // Both captures are looked at before the early return below, since a piece straight ahead
        // doesn't stop a pawn from taking sideways.
        AddCapture(squares, Vector2Int.Right);
        AddCapture(squares, Vector2Int.Left);
        if (Neighbour(Forward) is not { IsLibera: true } ahead) return squares;
        squares.Add(ahead);
        // maiMosso limits the double step to a pawn that hasn't moved, and the return above
        // ensures that the square it crosses is free.
        if (maiMosso && Neighbour(Forward * 2) is { IsLibera: true } twoAhead) squares.Add(twoAhead);
        return squares;
    }

    private void AddCapture(List<Casella> squares, Vector2Int side)
    {
        if (Neighbour(side + Forward) is not { } diagonal) return;
        // A free diagonal counts for en passant alone, an occupied one when an opponent holds it.
        // If blue steps from (5, 6) to (5, 4) beside a red pawn on (4, 4), red is offered (5, 5).
        if (diagonal.IsLibera ? HasJustPassed(Neighbour(side)!.pezzoSopra) : CanStandOn(diagonal)) squares.Add(diagonal);
    }

    /// <summary>
    /// The chance lasts one turn: once the other side moves another piece, this neighbour is no
    /// longer its last moved.
    /// </summary>
    private bool HasJustPassed(PezzoScacchi? neighbour) =>
        neighbour is { avanzatoDiDueCase: true } && neighbour == Board.GetLastMoved(giocatore.Inverso());

    private List<Casella> TrovaCaselleArrocco()
    {
        var squares = new List<Casella>();
        // A king that has moved or is attacked can't castle.
        if (!maiMosso || IsAttacked(casella)) return squares;
        AddCastling(squares, rookX: 7, kingX: 6, [5, 6]);
        // The rook crosses x 1 on its way, so that square must be free although the king stops at
        // 2.
        AddCastling(squares, rookX: 0, kingX: 2, [1, 2, 3]);
        return squares;
    }

    /// <param name="freeX">Must be free and safe, whether the king crosses them or not.</param>
    private void AddCastling(List<Casella> squares, int rookX, int kingX, int[] freeX)
    {
        var y = casella.coordinate.Y;
        // The rook must be this side's own and unmoved; an empty corner fails the pattern as well.
        if (Board[rookX, y].pezzoSopra is not { tipoPezzo: TipoPezzo.Torre, maiMosso: true } rook || rook.giocatore != giocatore) return;
        if (Array.TrueForAll(freeX, x => Board[x, y].IsLibera && !IsAttacked(Board[x, y]))) squares.Add(Board[kingX, y]);
    }

    private Casella? Neighbour(Vector2Int distance) => Board.TrovaCasella(casella.coordinate + distance);

    private bool CanStandOn(Casella other) => other.pezzoSopra?.giocatore != giocatore;

    private bool IsAttacked(Casella other) => Board.IsCasellaSottoAttacco(other, giocatore.Inverso());
}
