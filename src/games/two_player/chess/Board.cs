namespace Corvane.Lumira.Scacchi;

/// <summary>The board, without a scene: what stands where, and what is attacked. Ranks count from red's side.</summary>
public sealed class Board
{
    public const int Size = 8;

    private static readonly Vector2Int[] Steps =
        [new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0), new(-1, 1)];

    /// <summary>File by file, which is the order of every search.</summary>
    private readonly Casella[] squares;

    public Board()
    {
        squares = [.. Enumerable.Range(0, Size * Size).Select(number => new Casella(this, new Vector2Int(number / Size, number % Size)))];
    }

    /// <summary>None before the side's first move.</summary>
    public PezzoScacchi? ultimoPezzoMossoRosso { get; private set; }

    public PezzoScacchi? ultimoPezzoMossoBlu { get; private set; }

    public Casella this[int x, int y] => squares[x * Size + y];

    public static bool IsCoordinataFuoriDallaScacchiera(Vector2Int coordinate) =>
        coordinate.X is < 0 or >= Size || coordinate.Y is < 0 or >= Size;

    /// <summary>As the crow flies; 0 when either is none.</summary>
    public static float PrendiDistanza(Casella? a, Casella? b) =>
        a is null || b is null ? 0 : Vector2.Distance(a.coordinate, b.coordinate);

    /// <summary>None off the board.</summary>
    public Casella? TrovaCasella(Vector2Int coordinate) =>
        IsCoordinataFuoriDallaScacchiera(coordinate) ? null : this[coordinate.X, coordinate.Y];

    public Casella? TrovaCasellaAdiacente(Casella square, Direzione2D direction) =>
        TrovaCasella(square.coordinate + Steps[(int)direction]);

    public List<PezzoScacchi> PrendiPezziViviGiocatore(Giocatore giocatore)
    {
        var pieces = new List<PezzoScacchi>();
        foreach (var square in squares)
        {
            if (square.pezzoSopra is { } piece && piece.giocatore == giocatore) pieces.Add(piece);
        }

        return pieces;
    }

    public Casella? PrendiCasellaRe(Giocatore giocatore) =>
        PrendiPezziViviGiocatore(giocatore).Find(piece => piece.tipoPezzo == TipoPezzo.Re)?.casella;

    /// <summary>The side's first piece that could move onto the square as the board stands now.</summary>
    public PezzoScacchi? FindAttacker(Casella square, Giocatore attacker) =>
        PrendiPezziViviGiocatore(attacker).Find(piece => piece.Attacks(square));

    public bool IsCasellaSottoAttacco(Casella square, Giocatore attacker) => FindAttacker(square, attacker) is not null;

    public List<PezzoScacchi> FindMovablePieces(Giocatore giocatore) =>
        PrendiPezziViviGiocatore(giocatore).FindAll(piece => piece.TrovaCaselleDovePossoMuovermi(attacco: true).Count > 0);

    public PezzoScacchi? GetLastMoved(Giocatore giocatore) => giocatore.IsRosso() ? ultimoPezzoMossoRosso : ultimoPezzoMossoBlu;

    /// <summary>Makes a move that was offered. Gives the piece it takes, and the rook that castles with the king.</summary>
    public (PezzoScacchi? taken, PezzoScacchi? rook) Move(PezzoScacchi piece, Casella goal)
    {
        var isPawn = piece.tipoPezzo == TipoPezzo.Pedone;
        var enPassant = isPawn && goal.IsLibera && goal.coordinate.X != piece.casella.coordinate.X;
        var taken = enPassant ? GetLastMoved(piece.giocatore.Inverso()) : goal.pezzoSopra;
        if (taken is not null) Remove(taken);

        var torreArrocco = piece.tipoPezzo == TipoPezzo.Re ? Castle(piece.casella.coordinate, goal.coordinate) : null;
        piece.avanzatoDiDueCase = isPawn && Math.Abs(goal.coordinate.Y - piece.casella.coordinate.Y) > 1;
        piece.maiMosso = false;
        Put(piece, goal);
        if (piece.giocatore.IsRosso()) ultimoPezzoMossoRosso = piece;
        else ultimoPezzoMossoBlu = piece;
        return (taken, torreArrocco);
    }

    /// <summary>Puts a piece on a square, from wherever it stood.</summary>
    public void Put(PezzoScacchi piece, Casella square)
    {
        Remove(piece);
        piece.casella = square;
        square.pezzoSopra = piece;
    }

    private static void Remove(PezzoScacchi piece)
    {
        if (piece.casella is { } square && square.pezzoSopra == piece) square.pezzoSopra = null;
    }

    /// <summary>Puts the rook beyond a king that moves two squares aside; other moves have none.</summary>
    private PezzoScacchi? Castle(Vector2Int from, Vector2Int to)
    {
        if (Math.Abs(to.X - from.X) != 2) return null;
        var torreArrocco = this[to.X > from.X ? Size - 1 : 0, to.Y].pezzoSopra!;
        var casellaDoveLaTorreDeveAndareDopoArrocco = this[(from.X + to.X) / 2, to.Y];
        Put(torreArrocco, casellaDoveLaTorreDeveAndareDopoArrocco);
        return torreArrocco;
    }
}
