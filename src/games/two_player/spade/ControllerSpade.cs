namespace Corvane.Lumira.Spade;

/// <summary>Two people throw their swords at the targets behind the rival's sword, or into its way.</summary>
public sealed partial class ControllerSpade : ControllerLivello
{
    private const float SwordsAppearAfter = 0.5f;
    private const float EntranceDistance = 20;
    private const float SlidingTime = 0.3f;

    /// <summary>Share of all red throws that the computer answers at once.</summary>
    private const float Answers = 0.4f;

    private readonly List<Spada> spade = [];

    /// <summary>Ranges of the seconds for which the computer holds its sword.</summary>
    public Vector2 intervalloSogliaPrimaDiLanciareCPUEasy { get; set; }

    public Vector2 intervalloSogliaPrimaDiLanciareCPUMedium { get; set; }

    public Vector2 intervalloSogliaPrimaDiLanciareCPUHard { get; set; }

    public SceneObject containerSpade { get; set; } = null!;

    public PerSide<Template> SwordTemplates { get; set; } = null!;

    /// <summary>From the middle line to where a new sword lies.</summary>
    public float SwordDistance { get; set; } = 13;

    public PerSide<PointerKeys> Gloves { get; set; } = null!;

    public SeaLion[] SeaLions { get; set; } = [];

    public Clang Clang { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    public AudioClip suonoBersaglio { get; set; } = null!;

    public AudioClip ApplauseSound { get; set; } = null!;

    public CPU_Spada scriptCPU { get; set; } = null!;

    /// <summary>Each side's sword that lies there or is in hand.</summary>
    public Spada? spadaRossa { get; private set; }

    public Spada? spadaBlu { get; private set; }

    public Spada? SwordOf(Side side) => side == Side.Red ? spadaRossa : spadaBlu;

    public void CreaSpada(Giocatore giocatore)
    {
        var side = giocatore.Side;
        var sword = SwordTemplates[side].Instantiate(new Vector3(0, -EntranceDistance * side.Forward, 0), containerSpade).Get<Spada>()!;
        if (side == Side.Red) spadaRossa = sword;
        else spadaBlu = sword;
        spade.Add(sword);
        Gloves[side].Target = sword.Owner;
        TarselTween.MuoviY(sword.Owner, -SwordDistance * side.Forward, SlidingTime).SetOnComplete(sword.Inizializza);
    }

    /// <summary>A sword has left the hand.</summary>
    public void SpadaLanciata(Spada sword)
    {
        if (sword.giocatore.Side.Other.IsComputer && Randomness.Value > 1 - Answers) scriptCPU.LanciaSpada();
    }

    public void Forget(Spada sword) => spade.Remove(sword);

    public float PrendiSogliaPrimaDiLanciare() => Randomness.Range(impostazioneDifficolta.Pick(
        intervalloSogliaPrimaDiLanciareCPUEasy, intervalloSogliaPrimaDiLanciareCPUMedium, intervalloSogliaPrimaDiLanciareCPUHard));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetControlliCPU(Side.Blue.IsComputer);
        TarselTween.DelayedCall(Owner, () =>
        {
            CreaSpada(Giocatore.ROSSO);
            CreaSpada(Giocatore.BLU);
        }, SwordsAppearAfter);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (var seaLion in SeaLions) seaLion.Greet();
    }

    private void BersaglioColpito(SeaLion owner, Spada sword)
    {
        if (vinto) return;
        telecamera.Push(0.5f * sword.giocatore.Side.Forward * Vector2.UnitY);
        suonoBersaglio.Play(randomPitch: 0.05f);
        ApplauseSound.Play(randomPitch: 0.05f, volume: 0.3f);
        owner.TakeHit();
        foreach (var seaLion in SeaLions) seaLion.Applaud();
        if (AddPoints(sword.giocatore.Side)) EndMatch();
    }
}
