using System.Collections;

namespace Corvane.Lumira.Rigori;

/// <summary>A penalty shoot-out. The keeper leaps from spot to spot, and stays where he landed. After each shot they change places.</summary>
public sealed partial class ControllerRigori : ControllerLivello
{
    // How far to the side a finger must go, as a share of its way.
    private const float AsideOfMiddle = 0.2f;
    private const float Wide = 0.8f;

    private const float PauseAfterShot = 1;
    private const float TurnChangeTime = 2;
    private const float TimeToWonder = 3;
    private const float AmbienceVolume = 0.7f;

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

    /// <summary>Seconds that a shot flies.</summary>
    public float velocitaTiro { get; set; }

    /// <summary>Seconds that a leap takes.</summary>
    public float velocitaTuffo { get; set; }

    /// <summary>Where a keeper can stand, by <see cref="PosizionePortiere"/>.</summary>
    public Transform[] posizioniPortiere { get; set; } = [];

    /// <summary>Each kicks in one turn and keeps the goal in the next.</summary>
    public PerSide<Footballer> calciatori { get; set; } = null!;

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

    public Footballer tiratore => calciatori[turno.Side];

    public Footballer portiere => calciatori[turno.Side.Other];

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
        Tira(SidewaysOf(touch) switch
        {
            >= Wide => traiettoriaTiroDestraFuori,
            >= AsideOfMiddle => traiettoriaTiroDestra,
            <= -Wide => traiettoriaTiroSinistraFuori,
            <= -AsideOfMiddle => traiettoriaTiroSinistra,
            _ => traiettoriaTiroCentro,
        });
    }

    public void OnSwipePortiere(Tocco touch)
    {
        if (!canTap || isDiving || turno.Inverso().Side.IsComputer) return;
        var spot = NextSpot(posizionePortiere, toRight: SidewaysOf(touch) > 0);
        if (spot == posizionePortiere) return;
        keyHints.HideKeepers();
        Tuffo(spot);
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
        if (isGoal && AddPoints(turno.Side)) EndMatch(PauseAfterShot);
        else TarselTween.DelayedCall(Owner, CambiaTurno, PauseAfterShot);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        FadeCrowd(AmbienceVolume, 2);
        tiratore.BecomeKicker(0);
        portiere.BecomeKeeper(0);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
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

    private void FadeCrowd(float volume, float seconds) => TarselTween.Audio(MyAudioSource, volume, seconds).SetCancellaTweenSimili();

    private void Tira(Transform target)
    {
        pallaLanciata = isLaunching = true;
        keyHints.Hide();
        stadio.HoldBreath();
        FadeCrowd(0, velocitaTiro / 2);
        tiratore.Kick();
        palla.Tira(target, velocitaTiro, tiratore.Figure.Side!.Value.Colors.Glint);
        if (turno.Inverso().Side.IsComputer) Tuffo(ChooseSpot(target));
    }

    private void Tuffo(PosizionePortiere spot)
    {
        isDiving = true;
        posizionePortiere = spot;
        portiere.Tuffo(posizioniPortiere[(int)spot], velocitaTuffo, () => isDiving = false);
    }

    private void CambiaTurno()
    {
        turno = turno.Inverso();
        posizionePortiere = PosizionePortiere.Centro;
        palla.Return();
        tiratore.BecomeKicker(TurnChangeTime);
        portiere.BecomeKeeper(TurnChangeTime);
        TarselTween.DelayedCall(Owner, TurnoCambiato, TurnChangeTime);
    }

    private void TurnoCambiato()
    {
        (pallaLanciata, canTap) = (false, true);
        keyHints.Show(turno.Side);
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        if (turno.Side.IsComputer) Run(KickByChance());
    }
}
