namespace Corvane.Lumira.Bowling;

/// <summary>
/// Ten pins, two throws a frame, RED and BLUE in turns on one lane. The view turns to the side whose frame it is.
/// </summary>
public sealed partial class ControllerBowling : ControllerLivello
{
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
}
