using System.Collections;

namespace Corvane.Lumira.Rigori;

/// <summary>
/// A penalty shoot-out. Both sides choose in secret: the kicker runs up with a corner in mind, and the keeper leaps when the
/// ball leaves the foot, or later on seeing where it goes. Then they change places. Both kick equally often.
/// </summary>
public sealed partial class ControllerRigori : ControllerLivello
{
    // How far to the side a finger must go, as a share of its way.
    private const float AsideOfMiddle = 0.2f;
    private const float Wide = 0.8f;

    private const float PauseAfterShot = 1;
    private const float TurnChangeTime = 1.5f;
    private const float TimeToWonder = 3;
    private const float AmbienceVolume = 0.7f;
    private const float WordSize = 0.45f;

    private static readonly Vector3 WordPlace = new(0, 1.75f, 0);
    private static readonly StringaTradotta LastShot = new("Last\nshot!");
    private static readonly StringaTradotta Tie = new("Tie!\nOnce more");

    // What both have made up their minds to do. They may do so while they still change places.
    private Transform? shot;
    private PosizionePortiere guess;
    private bool areInPlace;

    /// <summary>That have been judged.</summary>
    private int kicks;

    public enum PosizionePortiere
    {
        Centro = 0,
        Destra = 1,
        Sinistra = 2,
    }

    /// <summary>Who kicks.</summary>
    public Giocatore turno { get; private set; }

    public PallaCalcio palla { get; set; } = null!;

    public Transform posizionePallaIniziale { get; set; } = null!;

    /// <summary>Where shots end: in the goal, and wide of it.</summary>
    public Transform traiettoriaTiroSinistra { get; set; } = null!;

    public Transform traiettoriaTiroSinistraFuori { get; set; } = null!;

    public Transform traiettoriaTiroCentro { get; set; } = null!;

    public Transform traiettoriaTiroDestra { get; set; } = null!;

    public Transform traiettoriaTiroDestraFuori { get; set; } = null!;

    /// <summary>Seconds that a kicker runs up. The corner is chosen before.</summary>
    public float tempoRincorsa { get; set; }

    /// <summary>Seconds that a shot flies.</summary>
    public float velocitaTiro { get; set; }

    /// <summary>Shots and leaps take this share of the time of the last ones, so that the best keepers concede one in the end.</summary>
    public float accelerazione { get; set; } = 1;

    /// <summary>Seconds that a leap takes, when it was planned and meets the ball, and when it is a reflex.</summary>
    public float velocitaTuffo { get; set; }

    public float velocitaRiflesso { get; set; }

    /// <summary>Where a keeper is at the end of a leap, by <see cref="PosizionePortiere"/>.</summary>
    public Transform[] posizioniPortiere { get; set; } = [];

    /// <summary>Red's and blue's. Each kicks in one turn and keeps the goal in the next.</summary>
    public Footballer[] calciatori { get; set; } = [];

    public KeyHints keyHints { get; set; } = null!;

    public Stadium stadio { get; set; } = null!;

    /// <summary>The crowd, which falls silent for a kick.</summary>
    public AudioSource MyAudioSource { get; set; } = null!;

    /// <summary>The shot of this turn has been taken.</summary>
    public bool pallaLanciata { get; private set; }

    /// <summary>The ball flies towards the goal.</summary>
    public bool isLaunching { get; private set; }

    public bool isDiving { get; private set; }

    public PosizionePortiere posizionePortiere { get; private set; }

    public Footballer tiratore => calciatori[(int)turno];

    public Footballer portiere => calciatori[(int)turno.Inverso()];

    /// <summary>Somebody has the goals that win, unless the other one gets as many.</summary>
    private bool HasEnough => Math.Max(punteggioRosso, punteggioBlu) >= punteggioPerVincere;

    /// <summary>No kick that is left could change who has won: whoever kicks second still has one after the other.</summary>
    private bool IsDecided => HasEnough && Math.Abs(GetDifferenzaPunteggi()) > kicks % 2;

    /// <summary>Where a leap to one side leads from a spot. Nobody crosses the whole goal at once.</summary>
    public static PosizionePortiere NextSpot(PosizionePortiere from, bool toRight) => (from, toRight) switch
    {
        (PosizionePortiere.Centro, true) => PosizionePortiere.Destra,
        (PosizionePortiere.Centro, false) => PosizionePortiere.Sinistra,
        (PosizionePortiere.Destra, true) or (PosizionePortiere.Sinistra, false) => from,
        _ => PosizionePortiere.Centro,
    };

    /// <summary>A side's finger was flicked.</summary>
    public void OnSwipe(Side side, Tocco touch)
    {
        if (side == turno.Side) OnSwipeTiratore(touch);
        else OnSwipePortiere(touch);
    }

    public void OnSwipeTiratore(Tocco touch)
    {
        if (!canTap || pallaLanciata || turno.Side.IsComputer) return;
        shot = SidewaysOf(touch) switch
        {
            >= Wide => traiettoriaTiroDestraFuori,
            >= AsideOfMiddle => traiettoriaTiroDestra,
            <= -Wide => traiettoriaTiroSinistraFuori,
            <= -AsideOfMiddle => traiettoriaTiroSinistra,
            _ => traiettoriaTiroCentro,
        };
        if (areInPlace) Run(Kick(shot));
        else tiratore.Brace();
    }

    /// <summary>Before the kick it is only a plan, and nobody sees which.</summary>
    public void OnSwipePortiere(Tocco touch)
    {
        if (!canTap || isDiving || turno.Inverso().Side.IsComputer) return;
        var sideways = SidewaysOf(touch);
        var isAside = MathF.Abs(sideways) >= AsideOfMiddle;
        if (isLaunching)
        {
            if (isAside) Tuffo(NextSpot(posizionePortiere, toRight: sideways > 0), velocitaRiflesso);
            return;
        }

        guess = isAside ? NextSpot(PosizionePortiere.Centro, toRight: sideways > 0) : PosizionePortiere.Centro;
        portiere.Brace();
    }

    /// <summary>The ball has come to its end: in the goal, past it, or back from the keeper.</summary>
    public void JudgeShot(bool isGoal, bool isSaved)
    {
        isLaunching = false;
        isDiving = false;
        canTap = false;
        FadeCrowd(AmbienceVolume, 1);
        stadio.React(isGoal, isSaved);
        portiere.Land(isSaved);
        if (isGoal) tiratore.Rejoice();
        else tiratore.Figure.Grieve();
        if (isGoal) AddPoints(turno.Side);
        kicks++;
        if (IsDecided)
        {
            EndMatch();
            return;
        }

        if (HasEnough) Effects.Announce(WordPlace, kicks % 2 == 0 ? Tie : LastShot, Palette.Tangerine, WordSize);
        TarselTween.DelayedCall(Owner, CambiaTurno, PauseAfterShot);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        if (!CPU) turno = controller.GetNextStartingPlayer();
        FadeCrowd(AmbienceVolume, 2);
        tiratore.BecomeKicker(0);
        portiere.BecomeKeeper(0);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        areInPlace = true;
        Run(ShowSpots());
        TarselTween.DelayedCall(Owner, ShowFlick, TimeToWonder);
        keyHints.Show(turno.Side);
    }

    /// <summary>How far to the right a flick went, as a share of its way: 1 is flat.</summary>
    private static float SidewaysOf(Tocco touch)
    {
        // A finger that stopped before it left the screen had a direction, too.
        var way = touch.deltaPosizioneWorldSmooth;
        if (way.Length() < 0.001f) way = touch.direzioneSwipeWorld;
        return way == Vector3.Zero ? 0 : Vector3.Normalize(way).X;
    }

    /// <summary>Where a ball can go, and a keeper.</summary>
    private IEnumerator ShowSpots()
    {
        foreach (var spot in new[] { traiettoriaTiroSinistra, traiettoriaTiroCentro, traiettoriaTiroDestra })
        {
            Effects.Sparkles(spot.Position, Palette.Sun.Base);
            yield return Wait.Seconds(0.18f);
        }
    }

    /// <summary>For a mouse or a finger; the keys show themselves.</summary>
    private void ShowFlick() => Owner.AddGloveHint(turno.Side, posizionePallaIniziale, traiettoriaTiroDestra, until: () => pallaLanciata);

    private IEnumerator Kick(Transform target)
    {
        pallaLanciata = true;
        keyHints.Hide();
        stadio.HoldBreath();
        FadeCrowd(0, tempoRincorsa / 2);
        tiratore.RunUp(tempoRincorsa);
        yield return Wait.Seconds(tempoRincorsa);
        Tira(target);
    }

    private void FadeCrowd(float volume, float seconds) => TarselTween.Audio(MyAudioSource, volume, seconds).SetCancellaTweenSimili();

    private void Tira(Transform target)
    {
        isLaunching = true;
        tiratore.Kick();
        palla.Tira(target, velocitaTiro, tiratore.Figure.Side!.Value.Colors.Glint);
        var spot = turno.Inverso().Side.IsComputer ? ChooseSpot(target) : guess;
        if (spot != PosizionePortiere.Centro) Tuffo(spot, velocitaTuffo);
        velocitaTiro *= accelerazione;
        velocitaTuffo *= accelerazione;
    }

    private void Tuffo(PosizionePortiere spot, float seconds)
    {
        if (spot == posizionePortiere) return;
        isDiving = true;
        posizionePortiere = spot;
        portiere.Tuffo(posizioniPortiere[(int)spot], seconds, () => isDiving = false);
    }

    private void CambiaTurno()
    {
        turno = turno.Inverso();
        guess = posizionePortiere = PosizionePortiere.Centro;
        (shot, areInPlace, pallaLanciata, canTap) = (null, false, false, true);
        palla.Return();
        tiratore.BecomeKicker(TurnChangeTime);
        portiere.BecomeKeeper(TurnChangeTime);
        TarselTween.DelayedCall(Owner, TurnoCambiato, TurnChangeTime);
    }

    private void TurnoCambiato()
    {
        areInPlace = true;
        keyHints.Show(turno.Side);
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        if (turno.Side.IsComputer) Run(KickByChance());
        else if (shot is not null) Run(Kick(shot));
    }
}
