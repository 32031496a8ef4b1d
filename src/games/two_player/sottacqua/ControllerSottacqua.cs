using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Sottacqua;

/// <summary>
/// Two fish in a canyon that passes them faster and faster. Whatever bites or scratches costs a life, and a whale pushes on
/// whoever falls back. Whoever has no life left loses.
/// </summary>
public sealed class ControllerSottacqua : ControllerLivello
{
    // Of the course's difficulty, where other blocks come.
    private const float MediumFrom = 0.33f;
    private const float HardFrom = 0.66f;

    /// <summary>From the last bite to the end.</summary>
    public const float LastMoment = 1;

    private float timerGioco;
    private float spawnerBlocchi;

    /// <summary>Lives of each fish.</summary>
    public int vitaMassima { get; set; }

    public float distanzaBlocchi { get; set; }

    public int numeroBlocchiConsecutiviDaCreare { get; set; } = 3;

    public float secondiPerDifficoltaMassima { get; set; }

    /// <summary>Units a second at the beginning and at full difficulty.</summary>
    public Vector2 intervalloVelocitaCamera { get; set; }

    /// <summary>The share of the way from one to the other, by the course's difficulty.</summary>
    public Curve curvaVelocitaCamera { get; set; } = CurvaAnimazione.Lineare();

    /// <summary>Seconds between two decisions of the computer's fish.</summary>
    public float frequenzaControlloCPUEasy { get; set; }

    public float frequenzaControlloCPUMedium { get; set; }

    public float frequenzaControlloCPUHard { get; set; }

    public PesceSottacqua pesceRosso { get; set; } = null!;

    public PesceSottacqua pesceBlu { get; set; } = null!;

    /// <summary>Carries the camera and all that goes along with it.</summary>
    public Transform containerCamera { get; set; } = null!;

    /// <summary>Goes along, too.</summary>
    public Transform posizioneBordoSinistro { get; set; } = null!;

    public SceneObject containerBlocchi { get; set; } = null!;

    public Template[] prefabBlocchiFacili { get; set; } = [];

    public Template[] prefabBlocchiMedi { get; set; } = [];

    public Template[] prefabBlocchiDifficili { get; set; } = [];

    public Whale Whale { get; set; } = null!;

    public float velocitaMovimentoCamera { get; private set; }

    /// <summary>From 0 at the beginning to 1.</summary>
    public float difficoltaPercorso { get; private set; }

    /// <summary>The middle of each way through.</summary>
    public IEnumerable<Transform> Checkpoints =>
        containerBlocchi.Transform.Children.SelectMany(blocco => blocco.Owner.Get<BloccoOstacoliSottacqua>()!.Checkpoints);

    protected override Goal goal => new(GoalKind.Keep, vitaMassima);

    protected override void OnCreated() => Clock.StepsWithFrames = true;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        spawnerBlocchi = distanzaBlocchi;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Whale.Yawn();
    }

    protected override void OnFrame()
    {
        if (containerCamera.Position.X > spawnerBlocchi - 2 * distanzaBlocchi)
        {
            for (var count = 0; count < numeroBlocchiConsecutiviDaCreare; count++) CreaBlocco();
        }

        if (inizializzato) timerGioco += Clock.Delta;
        difficoltaPercorso = Math.Clamp(timerGioco / secondiPerDifficoltaMassima, 0, 1);
        velocitaMovimentoCamera = TarselFramework.Lerpa(intervalloVelocitaCamera, Math.Clamp(curvaVelocitaCamera.Evaluate(difficoltaPercorso), 0, 1));
    }

    protected override void OnLateFrame()
    {
        if (inizializzato && canTap) containerCamera.Position2D += new Vector2(Clock.Delta * velocitaMovimentoCamera, 0);
    }

    /// <summary>The whale ends it for fish without lives.</summary>
    protected override void OnMatchEnded(Side? winner)
    {
        Celebrate(winner);
        PesceSottacqua[] both = [pesceRosso, pesceBlu];
        Array.Find(both, fish => fish.giocatore.Side == winner)?.GetAway();
        Whale.Swallow(Array.FindAll(both, fish => fish.giocatore.Side != winner));
    }

    private void CreaBlocco()
    {
        var pool = difficoltaPercorso switch
        {
            < MediumFrom => prefabBlocchiFacili,
            < HardFrom => prefabBlocchiMedi,
            _ => prefabBlocchiDifficili,
        };
        var blocco = TarselFramework.RandomElemento(pool)!.Instantiate(new Vector3(spawnerBlocchi, 0, 0), containerBlocchi);
        blocco.Get<BloccoOstacoliSottacqua>()!.InizializzaBlocco(posizioneBordoSinistro);
        spawnerBlocchi += distanzaBlocchi;
    }
}
