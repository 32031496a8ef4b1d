using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Camaleonti;

/// <summary>
/// One side hunts as a chameleon, the other one flies a dragonfly, and after each turn they change roles. A shot that
/// misses costs the hunter a life; a catch ends the turn. Both hunt equally often before a match is decided.
/// </summary>
public sealed class ControllerCamaleonti : ControllerLivello
{
    private const float BeforeFirstHunter = 1.5f;
    private const float EntryTime = 0.5f;
    private const float ExitTime = 0.8f;
    private const float HeadStart = 1.5f;
    private const float LastMoment = 1;

    /// <summary>From the middle to the rival's end, where nothing happens then.</summary>
    private const float WordDistance = 2.9f;

    private const float AdviceSize = 0.6f;

    /// <summary>Above somebody's head in a wide window.</summary>
    private static readonly Vector3 Above = new(-1.5f, 0, 0);

    private static readonly StringaTradotta Saved = new("Lives\nsaved: {0}");
    private static readonly StringaTradotta Hunt = new("Catch it!");
    private static readonly StringaTradotta Flee = new("Fly away!");

    /// <summary>Shots in a turn; also the lives that both get back when both have lost theirs.</summary>
    public int tentativiMassimi { get; set; }

    public int vitaIniziale { get; set; }

    /// <summary>Seconds between the computer's shots, at strength 0 and at strength 1.</summary>
    public Vector2 intervalloFrequenzaCPU { get; set; }

    /// <summary>Seconds between the turns of the computer's dragonfly, at strength 0 and at strength 1.</summary>
    public Vector2 intervalloFrequenzaCPULibellula { get; set; }

    /// <summary>How far the computer aims beside its target at most, at strength 0 and at strength 1.</summary>
    public Vector2 intervalloPrecisioneCPU { get; set; }

    /// <summary>0 while red hunts, 1 while blue does, after which a match may end.</summary>
    public int turno { get; private set; }

    public Giocatore turnoCamaleonte { get; private set; } = Giocatore.ROSSO;

    public Giocatore turnoLibellula => turnoCamaleonte.Inverso();

    public bool isCambiandoTurno { get; private set; }

    public Camaleonte camaleonte { get; set; } = null!;

    public LibellulaCamaleonte libellulaCamaleonte { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    public JoystickMobile joystickRosso { get; set; } = null!;

    public JoystickMobile joystickBlu { get; set; } = null!;

    /// <summary>The gloves aim with the keys that steer in the other role.</summary>
    public PerSide<PointerKeys> gloves { get; set; } = null!;

    /// <summary>The keys that steer the dragonfly.</summary>
    public PerSide<StickKeys> steeringKeys { get; set; } = null!;

    /// <summary>Whoever flies in this turn does so with a finger or the mouse, not with the keys.</summary>
    public bool isFlownByHand { get; private set; }

    /// <summary>The stick of whoever flies.</summary>
    public JoystickMobile PrendiJoystick() => turnoCamaleonte.IsRosso() ? joystickBlu : joystickRosso;

    public void CambiaTurno()
    {
        if (!isCambiandoTurno && !vinto) Run(CoroutineCambiaTurno());
    }

    /// <summary>A shot hit nothing.</summary>
    public void ColpoMancato()
    {
        if (!LoseLife(turnoCamaleonte.Side)) return;
        if (turno == 1 && GetPunteggioGiocatore(turnoLibellula) > 0)
        {
            libellulaCamaleonte.Rejoice();
            EndMatch(turnoLibellula.Side, LastMoment);
            return;
        }

        if (turno == 1) foreach (var side in Enum.GetValues<Side>()) AddPoints(side, tentativiMassimi);
        CambiaTurno();
    }

    /// <summary>Wins for blue when red has no lives left; else the next one hunts, and no shot that was left can cost a life.</summary>
    public void PrendiLibellula()
    {
        telecamera.Shake(0.6f);
        if (turno == 1 && punteggioRosso == 0) EndMatch(turnoCamaleonte.Side);
        else SayWhatIsSaved();
        CambiaTurno();
    }

    protected override Goal goal => new(GoalKind.Keep, vitaIniziale);

    protected override void OnFirstFrame()
    {
        GiveKeys();
        base.OnFirstFrame();
        joystickRosso.DisattivaCompletamente();
        foreach (var side in Enum.GetValues<Side>()) NoticeHand(side);
        libellulaCamaleonte.Colora(turnoLibellula);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Advise(libellulaCamaleonte.Transform, Flee, turnoLibellula);
        Run(CoroutineInizializza());
    }

    private IEnumerator CoroutineInizializza()
    {
        yield return Wait.Seconds(BeforeFirstHunter);
        yield return EnterHunter();
    }

    private IEnumerator CoroutineCambiaTurno()
    {
        isCambiandoTurno = true;
        canTap = false;
        PrendiJoystick().DisattivaCompletamente();
        turno = 1 - turno;
        turnoCamaleonte = turnoLibellula;
        camaleonte.triggerTouchable.CancellaTuttiTocchi();
        camaleonte.triggerTouchable.Owner.Active = !turnoCamaleonte.Side.IsComputer;
        camaleonte.Esci();
        yield return Wait.Seconds(ExitTime);

        libellulaCamaleonte.TornaAlCentro();
        yield return Wait.Seconds(LibellulaCamaleonte.ReturnTime);

        PrendiJoystick().AttivaCompletamente();
        GiveKeys();
        canTap = true;
        Advise(libellulaCamaleonte.Transform, Flee, turnoLibellula);
        yield return Wait.Seconds(HeadStart);

        yield return EnterHunter();
        isCambiandoTurno = false;
    }

    private IEnumerator EnterHunter()
    {
        camaleonte.Entra();
        yield return Wait.Seconds(EntryTime);
        camaleonte.canLick = true;
        Advise(camaleonte.Transform, Hunt, turnoCamaleonte);
    }

    /// <summary>Says whose part it is to do what.</summary>
    private static void Advise(Transform who, string what, Giocatore giocatore) =>
        Effects.FloatingText(who.Position + Above, what, giocatore.Side.Colors, AdviceSize);

    private void SayWhatIsSaved()
    {
        var count = Math.Min(tentativiMassimi - camaleonte.tentativi, GetPunteggioGiocatore(turnoCamaleonte));
        var place = new Vector3(0, turnoCamaleonte.Side.Forward * WordDistance, 0);
        if (count > 0) Effects.Announce(place, Saved.Fill(count), turnoCamaleonte.Side.Colors, 0.8f);
    }

    private void NoticeHand(Side side)
    {
        var stick = side == Side.Red ? joystickRosso : joystickBlu;
        stick.eventoOnPress.AddRuntimeListener(() => isFlownByHand |= !steeringKeys[side].IsTouching);
    }

    private void GiveKeys()
    {
        isFlownByHand = false;
        foreach (var side in Enum.GetValues<Side>())
        {
            gloves[side].Enabled = side == turnoCamaleonte.Side;
            steeringKeys[side].Enabled = side == turnoLibellula.Side;
        }
    }
}
