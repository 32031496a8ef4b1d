using System.Collections;

namespace Corvane.Lumira.Bowling;

/// <summary>
/// Ten pins, two throws a frame, RED and BLUE in turns on one lane. The view turns to the side whose frame it is.
/// </summary>
public sealed class ControllerBowling : ControllerLivello
{
    private const float PausaCPU = 1.1f;

    /// <summary>Leaves the points to be read before the view turns.</summary>
    private const float PausaPunti = 0.6f;

    /// <summary>By then a ball that got stuck among the pins is taken away.</summary>
    private const float DurataMassimaLancio = 9;

    private int ditoDelLancio;

    public int matchNecessari { get; set; } = 10;
    public int punteggioStrike { get; set; } = 14;
    public int punteggioSpare { get; set; } = 12;

    /// <summary>Sideways force for each unit that the finger moves while the ball rolls.</summary>
    public float potenzaEffetto { get; set; }

    public float potenzaEffettoMassima { get; set; }

    /// <summary>Force that keeps the ball rolling down the lane.</summary>
    public float spintaCostante { get; set; } = 10;

    /// <summary>The fastest sideways speed of a throw.</summary>
    public float massimaAmpiezzaOrizzontale { get; set; } = 1;

    /// <summary>How fast the held ball follows the finger.</summary>
    public float velocitaLerpPalla { get; set; } = 10;

    /// <summary>Speed of a throw for each unit between ball and finger.</summary>
    public float potenzaLancio { get; set; } = 10;

    /// <summary>The ball's speed at which its holes spin fastest.</summary>
    public float velocitaRaggiuntaMassima { get; set; } = 10;

    public float velocitaRotazioneBuchiMassima { get; set; } = 10;

    /// <summary>Slowest and fastest throw.</summary>
    public Vector2 intervalloPotenzaLancio { get; set; }

    /// <summary>How the computer's aim errs: from a random 0…1 to 0, far left, … 1, far right.</summary>
    public Curve curvaEasy { get; set; } = new();

    public Curve curvaMedium { get; set; } = new();
    public Curve curvaHard { get; set; } = new();

    /// <summary>The side whose frame it is.</summary>
    public Giocatore turno { get; private set; }

    /// <summary>Frames finished, both players counted.</summary>
    public int match { get; private set; }

    /// <summary>0 on the first throw of a frame, 1 on the second.</summary>
    public int tiro { get; private set; }

    public bool pallaPresa { get; private set; }

    public bool pallaLanciata { get; private set; }

    /// <summary>Where fingers play; off while the computer bowls.</summary>
    public SceneObject trigger { get; set; } = null!;

    public Transform miraCorrettaCPU { get; set; } = null!;

    /// <summary>As far to the side as the computer may err.</summary>
    public Transform miraSbagliataCPU { get; set; } = null!;

    /// <summary>The lane's marks in the colour of the side in turn.</summary>
    public SceneObject materialeStrisciaBirilli { get; set; } = null!;
    public Body3D pallaRigid { get; set; } = null!;
    public Rotazione rotazioneBuchi { get; set; } = null!;
    public Transform posizionePallaIniziale { get; set; } = null!;
    public Transform lineaLancio { get; set; } = null!;
    public Transform lineaFineLancio { get; set; } = null!;
    public Transform fugaSinistra { get; set; } = null!;
    public Transform fugaDestra { get; set; } = null!;
    public Transform rotazioneBlu { get; set; } = null!;
    public Transform rotazioneRossa { get; set; } = null!;
    public SceneObject pernoRotazione { get; set; } = null!;
    public AudioClip[] suoniPallaToccaTerra { get; set; } = [];
    public Birillo[] birilli { get; set; } = [];

    /// <summary>The players' hands on the keyboard.</summary>
    public PointerKeys[] mani { get; set; } = [];

    public LaneEffects effetti { get; set; } = null!;

    private Transform Posa => turno.IsRosso() ? rotazioneRossa : rotazioneBlu;

    private Vector3 PosizionePalla => pallaRigid.Transform.Position;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        turno = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        MostraTurno(0);
        pallaRigid.IsKinematic = true;
        foreach (var birillo in birilli)
        {
            birillo.Transform.Rotation = Posa.Rotation;
            birillo.rigid.CenterOfMass = new Vector3(0, 0.5f, 0);
            birillo.rigid.SleepThreshold = 0;
            birillo.posizioneIniziale = birillo.Transform.Position;
        }
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        ApriTiro();
    }

    public void OnPress(Tocco tocco)
    {
        if (canTap && !pallaLanciata) pallaPresa = true;
    }

    /// <summary>Slides the held ball, throws it once the finger passes the line, and bends its way afterwards.</summary>
    public void OnKeep(Tocco tocco)
    {
        if (!canTap) return;
        if (pallaLanciata)
        {
            if (tocco.fingerId != ditoDelLancio) return;
            var effetto = potenzaEffetto * tocco.deltaPosizioneWorld.X;
            pallaRigid.AddForce(new Vector3(TarselFramework.Clamp(effetto, -potenzaEffettoMassima, potenzaEffettoMassima), 0, 0));
            return;
        }

        var linea = lineaLancio.Position.Z;
        if (!pallaPresa || tocco.posizioneInizialeWorld.Z >= linea) return;
        var dito = tocco.posizioneWorld;
        var posto = posizionePallaIniziale.Position with { X = TarselFramework.Clamp(dito.X, fugaSinistra.Position.X, fugaDestra.Position.X) };
        pallaRigid.Transform.Position = Vector3.Lerp(PosizionePalla, posto, MathF.Min(Clock.Delta * velocitaLerpPalla, 1));
        if (dito.Z <= linea) return;
        ditoDelLancio = tocco.fingerId;
        Lancia(dito - PosizionePalla);
    }

    public void OnRelease(Tocco tocco) => pallaPresa = false;

    public void Lancia(Vector3 direction)
    {
        if (pallaLanciata) return;
        (pallaPresa, pallaLanciata) = (false, true);
        pallaRigid.IsKinematic = false;
        var ampiezza = TarselFramework.Clamp(direction.X * potenzaLancio, -massimaAmpiezzaOrizzontale, massimaAmpiezzaOrizzontale);
        var velocita = new Vector3(ampiezza, 0, direction.Z * potenzaLancio);
        var potenza = velocita.Length();
        if (potenza > 0) velocita *= TarselFramework.Clamp(potenza, intervalloPotenzaLancio.X, intervalloPotenzaLancio.Y) / potenza;
        pallaRigid.Velocity = velocita;
        suoniPallaToccaTerra.Play();
        Run(CoroutinePostLancio());
    }

    public void LanciaCPU(Vector3 target)
    {
        var errore = miraSbagliataCPU.Position.X;
        target.X += -errore + PrendiCurvaDifficolta().Evaluate(TarselFramework.Random(0f, 1f)) * 2 * errore;
        Lancia(Vector3.Normalize(target - posizionePallaIniziale.Position));
    }

    public Curve PrendiCurvaDifficolta() => impostazioneDifficolta switch
    {
        Difficolta.Easy => curvaEasy,
        Difficolta.Medium => curvaMedium,
        Difficolta.Hard => curvaHard,
        _ => new Curve(),
    };

    public List<Birillo> PrendiBirilliInPiedi() => [.. birilli.Where(birillo => birillo.IsInPiedi)];

    public int NumeroBirilliInPiedi() => birilli.Count(birillo => birillo.IsInPiedi);

    protected override void OnPhysicsStep()
    {
        if (!pallaLanciata) return;
        pallaRigid.AddForce(new Vector3(0, 0, spintaCostante));
        var x = PosizionePalla.X;
        if (x > fugaDestra.Position.X || x < fugaSinistra.Position.X) pallaRigid.Velocity = pallaRigid.Velocity with { X = 0 };
    }

    protected override void OnFrame()
    {
        var velocita = pallaRigid.Velocity;
        var giro = TarselFramework.Remappa(velocita.Length(), 0, velocitaRaggiuntaMassima, 0, velocitaRotazioneBuchiMassima);
        rotazioneBuchi.rotazione = new Vector3(0, velocita.X < 0 ? -giro : giro, 0);
    }

    /// <summary>Lets the ball roll off the lane, then goes on with the second throw or the next frame.</summary>
    private IEnumerator CoroutinePostLancio()
    {
        yield return new WaitUntilWithTimeout(DurataMassimaLancio, () => PosizionePalla.Z > lineaFineLancio.Position.Z);
        var inPiedi = PrendiBirilliInPiedi();
        foreach (var birillo in inPiedi)
        {
            birillo.rigid.IsKinematic = true;
            TarselTween.Ruota(birillo.Owner, Posa.Rotation, 0.2f);
        }

        if (inPiedi.Count > 0) yield return Wait.Seconds(0.2f);
        foreach (var birillo in inPiedi) birillo.rigid.IsKinematic = false;
        yield return inPiedi.Count > 0 && tiro == 0 ? NuovoTiroCoroutine() : CambiaRoundCoroutine();
    }

    private IEnumerator NuovoTiroCoroutine()
    {
        var caduti = RimuoviBirilliCaduti();
        RiportaPalla();
        yield return Wait.Seconds(1);
        foreach (var birillo in caduti) birillo.Owner.Active = false;
        tiro = 1;
        ApriTiro();
    }

    /// <summary>Counts the frame, then ends the match or turns to the other side.</summary>
    private IEnumerator CambiaRoundCoroutine()
    {
        yield return Wait.Seconds(1);
        SegnaFrame();
        match++;
        if (match >= matchNecessari && turno.IsBlu() && GetDifferenzaPunteggi() != 0)
        {
            Vittoria(GetGiocatoreConPunteggioMaggiore());
            yield break;
        }

        yield return Wait.Seconds(PausaPunti);
        turno = turno.Inverso();
        MostraTurno(0.5f);
        RiportaPalla();
        yield return RimettiTuttiBirilli();
        tiro = 0;
        ApriTiro();
    }

    /// <summary>Turns the view and the colours to the side in turn.</summary>
    private void MostraTurno(float tempo)
    {
        TarselTween.Muovi(pernoRotazione, Posa.Position, tempo).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Ruota(pernoRotazione, Posa.Rotation, tempo).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(materialeStrisciaBirilli, controller.PrendiColoreGiocatore(turno), tempo);
        TarselTween.Colore(pallaRigid.Owner, controller.PrendiColoreGiocatore(turno), tempo);
    }

    /// <summary>Counts the pins of the frame that ends.</summary>
    private void SegnaFrame()
    {
        var inPiedi = NumeroBirilliInPiedi();
        var (centro, colori) = (birilli[4].posizioneIniziale, turno.IsRosso() ? Palette.Red : Palette.Blue);
        var punti = inPiedi > 0 ? birilli.Length - inPiedi : tiro == 0 ? punteggioStrike : punteggioSpare;
        if (inPiedi > 0) effetti.Punti(centro, punti, colori);
        else if (tiro == 0) effetti.Strike(centro, punti, colori);
        else effetti.Spare(centro, punti, colori);
        AumentaPunteggioGiocatore(turno, punti, chiamaCallbackVittoriaAutomatica: false);
    }

    /// <summary>The ball is ready: the player or the computer may throw.</summary>
    private void ApriTiro()
    {
        canTap = true;
        pallaLanciata = false;
        foreach (var mano in mani)
        {
            // Switched on anew, it is back at the ball.
            mano.Enabled = false;
            mano.Enabled = mano.Side == (turno.IsRosso() ? Side.Red : Side.Blue);
        }

        if (!CPU) return;
        trigger.Active = turno.IsRosso();
        if (turno.IsBlu()) TarselTween.DelayedCall(Owner, () => LanciaCPU(MiraCPU()), PausaCPU);
    }

    private Vector3 MiraCPU() => tiro == 0
        ? miraCorrettaCPU.Position
        : (Array.Find(birilli, birillo => birillo.IsInPiedi) ?? birilli[0]).Transform.Position;

    /// <summary>Lets a new ball roll in from behind.</summary>
    private void RiportaPalla()
    {
        var inizio = posizionePallaIniziale.Position;
        pallaRigid.IsKinematic = true;
        (pallaRigid.Transform.Position, pallaRigid.Transform.Rotation) = (inizio - 10 * Vector3.UnitZ, Quaternion.Identity);
        TarselTween.Muovi(pallaRigid.Owner, inizio, 1).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }

    private List<Birillo> RimuoviBirilliCaduti()
    {
        List<Birillo> caduti = [.. birilli.Where(birillo => birillo.IsCaduto)];
        foreach (var birillo in caduti)
        {
            birillo.rigid.IsKinematic = true;
            TarselTween.Scala(birillo.Owner, 0, 0.5f);
        }

        return caduti;
    }

    private IEnumerator RimettiTuttiBirilli()
    {
        foreach (var birillo in birilli)
        {
            birillo.rigid.IsKinematic = true;
            TarselTween.Cancella(birillo.Owner);
            TarselTween.Scala(birillo.Owner, 0, 0.5f);
        }

        yield return Wait.Seconds(0.51f);
        foreach (var birillo in birilli)
        {
            birillo.Owner.Active = true;
            TarselTween.Cancella(birillo.Owner);
            birillo.Transform.Rotation = Posa.Rotation;
            birillo.Transform.Position = birillo.posizioneIniziale + 5 * Vector3.UnitY;
            TarselTween.Muovi(birillo.Owner, birillo.posizioneIniziale, 0.5f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
            TarselTween.Scala(birillo.Owner, 1, 0.5f);
        }

        yield return Wait.Seconds(0.5f);
        effetti.BirilliPosati();
        foreach (var birillo in birilli) birillo.rigid.IsKinematic = false;
    }
}
