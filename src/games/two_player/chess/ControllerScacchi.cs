/*
 * Runs a match from setup to victory as a loop of turns. GeneraPezzi fills the board and StartTurn
 * opens a turn, which OnTap plays for a person and MossaCPU for the computer. Both go through
 * SelezionaPedina and then MuoviPezzoSelezionato, in that order, since the first sets the piece
 * that the second moves. Timed calls follow: MossaFinita changes the board, ControlliDopoLaMossa
 * looks for the other king, and then End closes the match or CambiaTurno goes round again.
 * pezzoMosso and casellaDestinazione carry the move between these calls.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Scacchi;

/// <summary>Chess without checkmate: whoever takes the king wins. The computer plays blue.</summary>
public sealed class ControllerScacchi : ControllerLivello
{
    private const float TurnDelay = 1;
    private const float VictoryDelay = 1;
    /// <summary>
    /// Longer than the 0.1 after which MossaFinita changes the board, and shorter than the 0.6
    /// after which ControlliDopoLaMossa may pass the turn. The steps of a move count on that order.
    /// </summary>
    private const float MoveTime = 0.3f;

    /// <summary>
    /// Indexed by x and shared by both sides, so it needs an entry for each x below Board.Size. The
    /// rooks stand at 0 and 7, where castling looks for them.
    /// </summary>
    private static readonly TipoPezzo[] FirstRank =
    [
        TipoPezzo.Torre, TipoPezzo.Cavallo, TipoPezzo.Alfiere, TipoPezzo.Regina, TipoPezzo.Re, TipoPezzo.Alfiere, TipoPezzo.Cavallo, TipoPezzo.Torre,
    ];

    private List<PezzoScacchi> movablePieces = [];
    private List<SceneObject> markers = [];
    private PezzoScacchi? pezzoSelezionato;
    /// <summary>
    /// Null until the first move. MuoviPezzoSelezionato sets it before it schedules the calls that
    /// read it.
    /// </summary>
    private Casella casellaDestinazione = null!;
    /// <summary>
    /// Two full ranks a side. LosePiece lowers the count before reporting it, so with eight files
    /// the first loss reports 15.
    /// </summary>
    private int numeroPezziRossi = 2 * Board.Size;
    private int numeroPezziBlu = 2 * Board.Size;

    public Board scacchiera { get; } = new();

    /// <summary>The side to move.</summary>
    public Giocatore turno => Turn.Giocatore;

    /// <summary>Where the selected piece can go.</summary>
    public List<Casella> listaCaselleEvidenziate { get; private set; } = [];

    /// <summary>The piece taken up last: everybody looks at it.</summary>
    public PezzoScacchi? pezzoMosso { get; private set; }

    /// <summary>The king of the side to move, if it could be taken as the board stands now.</summary>
    public PezzoScacchi? KingInDanger { get; private set; }

    /// <summary>What a person can take up now, and where it can go.</summary>
    public IEnumerable<SceneObject> Choices => canTap ? movablePieces.Select(piece => piece.Owner).Concat(markers) : [];

    public PoolSystem poolEvidenziatori { get; set; } = null!;

    public PoolSystem poolPezzi { get; set; } = null!;

    public MoveMarks MoveMarks { get; set; } = null!;

    /// <summary>By type.</summary>
    public PerSide<Sprite[]> spritePezzi { get; set; } = null!;

    /// <summary>The middle of the face, by type.</summary>
    public Vector2[] FacePlaces { get; set; } = [];

    public AudioClip suonoSelezionato { get; set; } = null!;

    public AudioClip suonoMangiato { get; set; } = null!;

    public AudioClip suonoPromosso { get; set; } = null!;

    public AudioClip[] suonoMosso { get; set; } = [];

    public CheckAlarm avvertimentoScacco { get; set; } = null!;

    /// <summary>Sets up all pieces and begins the first turn.</summary>
    public void GeneraPezzi()
    {
        for (var x = 0; x < Board.Size; x++)
        {
            AddPiece(FirstRank[x], Giocatore.ROSSO, scacchiera[x, 0]);
            AddPiece(TipoPezzo.Pedone, Giocatore.ROSSO, scacchiera[x, 1]);
            AddPiece(TipoPezzo.Pedone, Giocatore.BLU, scacchiera[x, 6]);
            AddPiece(FirstRank[x], Giocatore.BLU, scacchiera[x, 7]);
        }

        // Comes after the loop, because StartTurn looks up the movable pieces on the finished
        // board.
        StartTurn(ChooseWhoBegins());
    }

    public void OnTap(Vector2Int place)
    {
        if (!canTap) return;
        var casella = scacchiera.TrovaCasella(place);
        // A tap off the board, or on the square of the piece already in hand, changes nothing.
        if (casella is null || casella == pezzoSelezionato?.casella) return;
        // With a piece in hand, a lit square means a move, another piece of the same side replaces
        // the selection, and a free square that isn't lit puts the piece down. An opposing piece
        // out of reach matches no case, so the selection stays.
        if (listaCaselleEvidenziate.Contains(casella)) MuoviPezzoSelezionato(casella);
        else if (casella.pezzoSopra?.giocatore == turno) SelezionaPedina(casella);
        else if (casella.IsLibera) PutDown();
    }

    /// <summary>A side loses a piece.</summary>
    public void LosePiece(Giocatore giocatore) =>
        controller.Punto(giocatore, giocatore.IsRosso() ? --numeroPezziRossi : --numeroPezziBlu);

    protected override Goal goal => new(GoalKind.Keep);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();

        controller.Punto(Giocatore.ROSSO, numeroPezziRossi);
        controller.Punto(Giocatore.BLU, numeroPezziBlu);
    }

    private static Tween Glide(PezzoScacchi piece, Casella casella)
    {
        TarselTween.Punch(piece.Figure.Owner);
        return TarselTween.Muovi(piece.Owner, casella.Centre, MoveTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    private void AddPiece(TipoPezzo type, Giocatore giocatore, Casella casella) =>
        poolPezzi.Istanzia(casella.Centre)!.Get<PezzoScacchi>()!.Inizializza(type, giocatore, casella, this);

    private void CambiaTurno() => StartTurn(Turn.Other);

    private void StartTurn(Side side)
    {
        // Comes first, since turno, read just below, is taken from Turn.
        BeginTurn(side);

        // Whoever cannot move passes.
        movablePieces = scacchiera.FindMovablePieces(turno);
        // The computer is called even when it has no movable piece: Choose then gives no move and
        // MossaCPU passes the turn. A person without a move passes by the delayed call, and canTap
        // isn't set here.
        if (Turn.IsComputer) TarselTween.DelayedCall(Owner, MossaCPU, TurnDelay);
        else if (movablePieces.Count > 0) canTap = true;
        else TarselTween.DelayedCall(Owner, CambiaTurno, TurnDelay);
    }

    private void MossaCPU()
    {
        if (new ComputerPlayer(scacchiera).Choose(difficoltaCalcolata) is { } move)
        {
            // Selecting first sets pezzoMosso, which the next call needs, and gives the computer's
            // move the same sound and marks as a person's.
            SelezionaPedina(move.Piece.casella);
            MuoviPezzoSelezionato(move.Goal);
        }
        else
        {
            CambiaTurno();
        }
    }

    private void SelezionaPedina(Casella casella)
    {
        DeselezionaPedina();
        // The square must hold a piece. pezzoSelezionato is cleared on putting down or moving,
        // while pezzoMosso stays until another piece is taken up.
        pezzoSelezionato = pezzoMosso = casella.pezzoSopra!;
        pezzoMosso.Lift(true);
        TarselTween.Punch(pezzoMosso.Figure.Owner);
        suonoSelezionato.Play();
        MoveMarks.TakeUp(casella.Centre);
        listaCaselleEvidenziate = pezzoMosso.TrovaCaselleDovePossoMuovermi(attacco: false);
        EvidenziaCaselle(listaCaselleEvidenziate);
    }

    private void PutDown()
    {
        DeselezionaPedina();
        MoveMarks.PutDown();
    }

    private void DeselezionaPedina()
    {
        pezzoSelezionato?.Lift(false);
        pezzoSelezionato = null;
        listaCaselleEvidenziate = [];
        RimuoviCaselleEvidenziate();
    }

    private void MuoviPezzoSelezionato(Casella casella)
    {
        KingInDanger = null;
        avvertimentoScacco.CalmDown();
        // Closes the board to taps until a later StartTurn opens it, so that no second move can
        // start while this one is on its way.
        canTap = false;
        casellaDestinazione = casella;
        // Removes the markers and also lowers the piece, which is why it is lifted again on the
        // next line. pezzoMosso survives this call.
        DeselezionaPedina();
        pezzoMosso!.Lift(true);
        // The piece's casella is still the starting square here, because the board changes later,
        // in MossaFinita.
        MoveMarks.Move(pezzoMosso.casella.Centre, casella.Centre);
        TarselTween.DelayedCall(Owner, MossaFinita, 0.1f);
        Glide(pezzoMosso, casella).SetOnComplete(AnimazioneFinita);
    }

    private void AnimazioneFinita()
    {
        // Runs at 0.3, after MossaFinita at 0.1, so the drawing order at rest is worked out from
        // the square the piece has after the board's move.
        pezzoMosso!.Lift(false);
        suonoMosso.Play(randomPitch: 0.1f);
        Effects.Dust(casellaDestinazione.Centre - 0.3f * Vector3.UnitY, Palette.Floors.Lilac.Base, 0.8f, order: 15);
    }

    /// <summary>The board changes while the piece is still on its way.</summary>
    private void MossaFinita()
    {
        // Kept before the board moves the piece, as the direction of the kick is measured from
        // here. A move from (0, 0) to (3, 3) kicks towards the upper right.
        var start = pezzoMosso!.casella;
        var (taken, rook) = scacchiera.Move(pezzoMosso, casellaDestinazione);
        taken?.Muori(kick: casellaDestinazione.Centre - start.Centre);
        // The board hands back a rook when another piece has to travel too; it glides to the
        // square it now holds.
        if (rook is not null) Glide(rook, rook.casella);
        // Tested after the move, since it looks for a square ahead of the pawn's current one.
        if (pezzoMosso is { tipoPezzo: TipoPezzo.Pedone, IsOnTraversaAvversaria: true }) pezzoMosso.Promuovi();
        TarselTween.DelayedCall(Owner, ControlliDopoLaMossa, 0.5f);
    }

    private void ControlliDopoLaMossa()
    {
        // turno is still the side that has just moved, so a missing king on the other side means
        // that the mover wins.
        if (scacchiera.PrendiCasellaRe(turno.Inverso()) is not { } kingSquare)
        {
            End(turno);
            return;
        }

        // Asks whether the mover could take the king next. The warning is set before the turn
        // passes, so it concerns the side about to play.
        if (scacchiera.IsCasellaSottoAttacco(kingSquare, turno))
        {
            KingInDanger = kingSquare.pezzoSopra;
            avvertimentoScacco.Warn(kingSquare.Centre);
        }

        CambiaTurno();
    }

    /// <summary>The winners jump for joy, and the others mind.</summary>
    private void End(Giocatore winner)
    {
        // Stops each piece's own frame updates before the celebration, and no further turn is
        // begun.
        foreach (var piece in Owner.GetAllInChildren<PezzoScacchi>()) piece.Rest();
        Effects.Confetti(casellaDestinazione.Centre, 1.4f);
        Celebrate(winner.Side, 0.35f);
        EndMatch(winner.Side, VictoryDelay);
    }

    private void EvidenziaCaselle(List<Casella> squares)
    {
        markers = [.. squares.Select(casella => poolEvidenziatori.Istanzia(casella.Centre)!)];
    }

    private void RimuoviCaselleEvidenziate()
    {
        foreach (var marker in markers) marker.Scompari();
        markers = [];
    }
}
