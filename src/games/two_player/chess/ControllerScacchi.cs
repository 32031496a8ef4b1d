using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Scacchi;

/// <summary>Chess without checkmate: whoever takes the king wins. The computer plays blue.</summary>
public sealed class ControllerScacchi : ControllerLivello
{
    private const float AttesaTurno = 1;
    private const float AttesaVittoria = 1;
    private const float TempoMossa = 0.3f;

    private static readonly TipoPezzo[] PrimaTraversa =
    [
        TipoPezzo.Torre, TipoPezzo.Cavallo, TipoPezzo.Alfiere, TipoPezzo.Regina, TipoPezzo.Re, TipoPezzo.Alfiere, TipoPezzo.Cavallo, TipoPezzo.Torre,
    ];

    private List<PezzoScacchi> pezziMobili = [];
    private List<SceneObject> evidenziatori = [];
    private PezzoScacchi? pezzoSelezionato;
    private Casella casellaDestinazione = null!;
    private int numeroPezziRossi = 2 * Scacchiera.Lato;
    private int numeroPezziBlu = 2 * Scacchiera.Lato;

    public Scacchiera scacchiera { get; } = new();

    /// <summary>The side to move.</summary>
    public Giocatore turno { get; private set; }

    /// <summary>Where the selected piece can go.</summary>
    public List<Casella> listaCaselleEvidenziate { get; private set; } = [];

    /// <summary>The piece taken up last: everybody looks at it.</summary>
    public PezzoScacchi? pezzoMosso { get; private set; }

    /// <summary>What a person can take up now, and where it can go.</summary>
    public IEnumerable<SceneObject> scelte => canTap ? pezziMobili.Select(pezzo => pezzo.Owner).Concat(evidenziatori) : [];

    public PoolSystem poolEvidenziatori { get; set; } = null!;

    public PoolSystem poolPezzi { get; set; } = null!;

    /// <summary>Where the last piece was taken up.</summary>
    public SceneObject evidenziatorePartenza { get; set; } = null!;

    /// <summary>By side, then by type.</summary>
    public Sprite[][] spritePezzi { get; set; } = [];

    /// <summary>The middle of the face, by type.</summary>
    public Vector2[] posizioniVolto { get; set; } = [];

    public AudioClip suonoSelezionato { get; set; } = null!;

    public AudioClip suonoMangiato { get; set; } = null!;

    public AudioClip suonoPromosso { get; set; } = null!;

    public AudioClip[] suonoMosso { get; set; } = [];

    public Camera telecamera { get; set; } = null!;

    /// <summary>Warns of the threatened king.</summary>
    public Particles avvertimentoScacco { get; set; } = null!;

    public AudioSource audioTremolo { get; set; } = null!;

    /// <summary>Sets up all pieces and begins the first turn.</summary>
    public void GeneraPezzi()
    {
        for (var x = 0; x < Scacchiera.Lato; x++)
        {
            GeneraPezzo(PrimaTraversa[x], Giocatore.ROSSO, scacchiera[x, 0]);
            GeneraPezzo(TipoPezzo.Pedone, Giocatore.ROSSO, scacchiera[x, 1]);
            GeneraPezzo(TipoPezzo.Pedone, Giocatore.BLU, scacchiera[x, 6]);
            GeneraPezzo(PrimaTraversa[x], Giocatore.BLU, scacchiera[x, 7]);
        }

        turno = CPU ? Giocatore.BLU : controller.GetNextStartingPlayer().Inverso();
        CambiaTurno();
    }

    public void OnTap(Tocco tocco)
    {
        if (!canTap) return;
        var punto = tocco.posizioneWorld;
        var casella = scacchiera.TrovaCasella(new Vector2Int((int)MathF.Floor(punto.X), (int)MathF.Floor(punto.Y)));
        if (casella is null || casella == pezzoSelezionato?.casella) return;
        if (listaCaselleEvidenziate.Contains(casella)) MuoviPezzoSelezionato(casella);
        else if (casella.pezzoSopra?.giocatore == turno) SelezionaPedina(casella);
        else if (casella.IsLibera) LasciaPedina();
    }

    /// <summary>A side loses a piece.</summary>
    public void PerdiPezzo(Giocatore giocatore) =>
        controller.Punto(giocatore, giocatore.IsRosso() ? --numeroPezziRossi : --numeroPezziBlu);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (CPU)
        {
            controller.ShowBannerAd();
            controller.MettiUIPunteggioInAlto();
        }
        else
        {
            controller.MettiUIPunteggioInBasso();
        }

        controller.MettiUIEsciInAlto();
        controller.Punto(Giocatore.ROSSO, numeroPezziRossi);
        controller.Punto(Giocatore.BLU, numeroPezziBlu);
    }

    private static Tween Scivola(PezzoScacchi pezzo, Casella casella)
    {
        TarselTween.Punch(pezzo.spriteRenderer.Owner);
        return TarselTween.Muovi(pezzo.Owner, casella.centro, TempoMossa).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    private void GeneraPezzo(TipoPezzo tipo, Giocatore giocatore, Casella casella) =>
        poolPezzi.Istanzia(casella.centro)!.Get<PezzoScacchi>()!.Inizializza(tipo, giocatore, casella, this);

    private void CambiaTurno()
    {
        turno = turno.Inverso();
        telecamera.ShowTurn(turno.ToPlayer());
        controller.Turno(turno);

        pezziMobili = scacchiera.PrendiPezziMobili(turno);
        if (CPU && turno.IsBlu()) TarselTween.DelayedCall(Owner, MossaCPU, AttesaTurno);
        else if (pezziMobili.Count > 0) canTap = true;
        else TarselTween.DelayedCall(Owner, Passa, AttesaTurno);
    }

    /// <summary>Whoever cannot move passes; when nobody can, nobody wins.</summary>
    private void Passa()
    {
        if (scacchiera.HaMosse(turno.Inverso())) CambiaTurno();
        else Vittoria(null);
    }

    private void MossaCPU()
    {
        if (new GiocatoreComputer(scacchiera).Scegli(difficoltaCalcolata) is { } mossa)
        {
            SelezionaPedina(mossa.pezzo.casella);
            MuoviPezzoSelezionato(mossa.destinazione);
        }
        else
        {
            Passa();
        }
    }

    private void SelezionaPedina(Casella casella)
    {
        DeselezionaPedina();
        pezzoSelezionato = pezzoMosso = casella.pezzoSopra!;
        pezzoMosso.Solleva(true);
        TarselTween.Punch(pezzoMosso.spriteRenderer.Owner);
        suonoSelezionato.Play(volume: 0.5f);
        evidenziatorePartenza.Transform.Position = casella.centro;
        evidenziatorePartenza.Appari();
        listaCaselleEvidenziate = pezzoMosso.TrovaCaselleDovePossoMuovermi(attacco: false);
        EvidenziaCaselle(listaCaselleEvidenziate);
    }

    private void LasciaPedina()
    {
        DeselezionaPedina();
        evidenziatorePartenza.Scompari();
    }

    private void DeselezionaPedina()
    {
        pezzoSelezionato?.Solleva(false);
        pezzoSelezionato = null;
        listaCaselleEvidenziate = [];
        RimuoviCaselleEvidenziate();
    }

    private void MuoviPezzoSelezionato(Casella casella)
    {
        avvertimentoScacco.Stop();
        TarselTween.Audio(audioTremolo, 0, 1);
        canTap = false;
        casellaDestinazione = casella;
        DeselezionaPedina();
        pezzoMosso!.Solleva(true);
        TarselTween.DelayedCall(Owner, MossaFinita, 0.1f);
        Scivola(pezzoMosso, casella).SetOnComplete(AnimazioneFinita);
    }

    private void AnimazioneFinita()
    {
        pezzoMosso!.Solleva(false);
        suonoMosso.Play(randomPitch: 0.1f);
        Effects.Dust(casellaDestinazione.centro - 0.3f * Vector3.UnitY, Palette.Floors.Lilac.Base, 0.8f, order: 15);
    }

    /// <summary>The board changes while the piece is still on its way.</summary>
    private void MossaFinita()
    {
        var (preso, torre) = scacchiera.Muovi(pezzoMosso!, casellaDestinazione);
        preso?.Muori();
        if (torre is not null) Scivola(torre, torre.casella);
        if (pezzoMosso is { tipoPezzo: TipoPezzo.Pedone, IsOnTraversaAvversaria: true }) pezzoMosso.Promuovi();
        TarselTween.DelayedCall(Owner, ControlliDopoLaMossa, 0.5f);
    }

    private void ControlliDopoLaMossa()
    {
        if (scacchiera.PrendiCasellaRe(turno.Inverso()) is not { } casellaRe)
        {
            Festeggia();
            Vittoria(turno, AttesaVittoria);
            return;
        }

        if (scacchiera.IsCasellaSottoAttacco(casellaRe, turno))
        {
            avvertimentoScacco.Transform.Position = casellaRe.centro with { Z = -1 };
            avvertimentoScacco.Play();
            TarselTween.Audio(audioTremolo, 0.5f, 1);
        }

        CambiaTurno();
    }

    /// <summary>The king is taken: its conquerors jump for joy.</summary>
    private void Festeggia()
    {
        Effects.Confetti(casellaDestinazione.centro, 1.4f);
        foreach (var pezzo in scacchiera.PrendiPezziViviGiocatore(turno))
        {
            TarselTween.Salta(pezzo.Owner, 0.4f * pezzo.spriteRenderer.Transform.Up).SetDelay(TarselFramework.Random(0f, 0.5f));
        }
    }

    private void EvidenziaCaselle(List<Casella> caselle)
    {
        evidenziatori = [.. caselle.Select(casella => poolEvidenziatori.Istanzia(casella.centro)!)];
    }

    private void RimuoviCaselleEvidenziate()
    {
        foreach (var evidenziatore in evidenziatori) evidenziatore.Scompari();
        evidenziatori = [];
    }
}
