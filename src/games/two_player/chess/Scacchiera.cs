namespace Corvane.Lumira.Scacchi;

/// <summary>The board, without a scene: what stands where, and what is attacked. Ranks count from red's side.</summary>
public sealed class Scacchiera
{
    public const int Lato = 8;

    private static readonly Vector2Int[] Passi =
        [new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0), new(-1, 1)];

    /// <summary>File by file, which is the order of every search.</summary>
    private readonly Casella[] caselle;

    public Scacchiera()
    {
        caselle = [.. Enumerable.Range(0, Lato * Lato).Select(numero => new Casella(this, new Vector2Int(numero / Lato, numero % Lato)))];
    }

    /// <summary>None before the side's first move.</summary>
    public PezzoScacchi? ultimoPezzoMossoRosso { get; private set; }

    public PezzoScacchi? ultimoPezzoMossoBlu { get; private set; }

    public Casella this[int x, int y] => caselle[x * Lato + y];

    public static bool IsCoordinataFuoriDallaScacchiera(Vector2Int coordinate) =>
        coordinate.X is < 0 or >= Lato || coordinate.Y is < 0 or >= Lato;

    /// <summary>As the crow flies; 0 when either is none.</summary>
    public static float PrendiDistanza(Casella? a, Casella? b) =>
        a is null || b is null ? 0 : Vector2.Distance(a.coordinate, b.coordinate);

    /// <summary>None off the board.</summary>
    public Casella? TrovaCasella(Vector2Int coordinate) =>
        IsCoordinataFuoriDallaScacchiera(coordinate) ? null : this[coordinate.X, coordinate.Y];

    public Casella? TrovaCasellaAdiacente(Casella casella, Direzione2D direzione) =>
        TrovaCasella(casella.coordinate + Passi[(int)direzione]);

    public List<PezzoScacchi> PrendiPezziViviGiocatore(Giocatore giocatore)
    {
        var pezzi = new List<PezzoScacchi>();
        foreach (var casella in caselle)
        {
            if (casella.pezzoSopra is { } pezzo && pezzo.giocatore == giocatore) pezzi.Add(pezzo);
        }

        return pezzi;
    }

    public Casella? PrendiCasellaRe(Giocatore giocatore) =>
        PrendiPezziViviGiocatore(giocatore).Find(pezzo => pezzo.tipoPezzo == TipoPezzo.Re)?.casella;

    /// <summary>The side's first piece that could move onto the square as the board stands now.</summary>
    public PezzoScacchi? TrovaPezzoCheAttacca(Casella casella, Giocatore attaccante) =>
        PrendiPezziViviGiocatore(attaccante).Find(pezzo => pezzo.TrovaCaselleDovePossoMuovermi(attacco: true).Contains(casella));

    public bool IsCasellaSottoAttacco(Casella casella, Giocatore attaccante) => TrovaPezzoCheAttacca(casella, attaccante) is not null;

    public List<PezzoScacchi> PrendiPezziMobili(Giocatore giocatore) =>
        PrendiPezziViviGiocatore(giocatore).FindAll(pezzo => pezzo.TrovaCaselleDovePossoMuovermi(attacco: true).Count > 0);

    public bool HaMosse(Giocatore giocatore) => PrendiPezziMobili(giocatore).Count > 0;

    public PezzoScacchi? PrendiUltimoPezzoMosso(Giocatore giocatore) => giocatore.IsRosso() ? ultimoPezzoMossoRosso : ultimoPezzoMossoBlu;

    /// <summary>Makes a move that was offered. Gives the piece it takes, and the rook that castles with the king.</summary>
    public (PezzoScacchi? preso, PezzoScacchi? torre) Muovi(PezzoScacchi pezzo, Casella destinazione)
    {
        var isPedone = pezzo.tipoPezzo == TipoPezzo.Pedone;
        var preso = destinazione.enPassant && isPedone ? PrendiUltimoPezzoMosso(pezzo.giocatore.Inverso()) : destinazione.pezzoSopra;
        if (preso is not null) Togli(preso);

        var torre = pezzo.tipoPezzo == TipoPezzo.Re ? destinazione.torreArrocco : null;
        if (torre is not null) Metti(torre, destinazione.casellaDoveLaTorreDeveAndareDopoArrocco!);

        pezzo.avanzatoDiDueCase = isPedone && Math.Abs(destinazione.coordinate.Y - pezzo.casella.coordinate.Y) > 1;
        pezzo.maiMosso = false;
        Metti(pezzo, destinazione);
        if (pezzo.giocatore.IsRosso()) ultimoPezzoMossoRosso = pezzo;
        else ultimoPezzoMossoBlu = pezzo;
        DimenticaOfferte();
        return (preso, torre);
    }

    /// <summary>Puts a piece on a square, from wherever it stood.</summary>
    public void Metti(PezzoScacchi pezzo, Casella casella)
    {
        Togli(pezzo);
        pezzo.casella = casella;
        casella.pezzoSopra = pezzo;
    }

    private static void Togli(PezzoScacchi pezzo)
    {
        if (pezzo.casella is { } casella && casella.pezzoSopra == pezzo) casella.pezzoSopra = null;
    }

    /// <summary>En passant and castling are offered anew each turn.</summary>
    private void DimenticaOfferte()
    {
        foreach (var casella in caselle)
        {
            casella.enPassant = false;
            casella.torreArrocco = null;
            casella.casellaDoveLaTorreDeveAndareDopoArrocco = null;
        }
    }
}
