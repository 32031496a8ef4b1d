using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Minigolf;

/// <summary>
/// In turns, the sides putt a rolled-up armadillo into the burrow at the other end, once each on every course. From the
/// fourth course on, whoever leads after both putts has won.
/// </summary>
public sealed partial class ControllerMinigolf : ControllerLivello
{
    /// <summary>From the last of them on, a lead wins.</summary>
    public const int LeastCourses = 4;

    /// <summary>Whoever was wide of his bed is seen to walk off before the other one appears.</summary>
    private const float TurningTime = 0.5f;
    private const float FullDrag = 10;

    /// <summary>How slow a ball counts as lying still, and for how long it has to.</summary>
    private const float StillSpeed = 0.1f;
    private const float StillTime = 1;

    private static readonly StringaTradotta NextLeadWins = new("Next lead\nwins!");

    private readonly List<Body2D> rolling = [];
    private RandomizerNonRipete randomizzatorePiste = null!;
    private Sequence? watch;
    private Side first;

    /// <summary>Somebody holds the ball.</summary>
    public bool pallinaPresa { get; private set; }

    /// <summary>Whose putt it is.</summary>
    public Giocatore turno => Turn.Giocatore;

    /// <summary>How often the ball has bounced in this putt.</summary>
    public int rimbalzi { get; private set; }

    /// <summary>The course's place in <see cref="listaPiste"/>.</summary>
    public int pistaCorrente { get; private set; }

    /// <summary>Counted from 0; two make a course.</summary>
    public int numeroTurno { get; private set; } = -1;

    /// <summary>The ball's speed for each unit of a pull.</summary>
    public float modificatorePotenza { get; set; }

    /// <summary>Length of the strongest pull, and what the computer makes of it.</summary>
    public float potenzaMassima { get; set; } = 5;

    public float potenzaMassimaCPUEasy { get; set; }

    public float potenzaMassimaCPUMedium { get; set; }

    public float potenzaMassimaCPUHard { get; set; }

    /// <summary>A shorter pull is as strong as this one.</summary>
    public float potenzaMinima { get; set; } = 1;

    public int rimbalziPrimaDiFermarsi { get; set; }

    public float tempoFrenata { get; set; }

    public Armadillo Armadillo { get; set; } = null!;

    public Body2D pallinaRigid { get; set; } = null!;

    /// <summary>The hedge around the lawn, which has the colour of whoever putts.</summary>
    public Hedge sfondoCampo { get; set; } = null!;

    /// <summary>The one that is open: at the other side's end.</summary>
    public Burrow buca => Burrows[Turn.Other];

    /// <summary>At each side's end.</summary>
    public PerSide<Burrow> Burrows { get; set; } = null!;

    /// <summary>The ends of the lawn: the ball starts at the one, and its bed is at the other.</summary>
    public Transform posizioneGiocatoreBlu { get; set; } = null!;

    public Transform posizioneGiocatoreRosso { get; set; } = null!;

    public PistaMinigolf[] listaPiste { get; set; } = [];

    /// <summary>One for each course.</summary>
    public PerSide<ResultSign[]> Signs { get; set; } = null!;

    public bool isCambiandoTurno { get; private set; }

    public bool isFrenando { get; private set; }

    /// <summary>The ball is on its way.</summary>
    public bool IsRolling => watch is not null;

    public PistaMinigolf Course => listaPiste[pistaCorrente];

    /// <summary>How many courses both sides have putted on.</summary>
    private int FinishedCourses => (numeroTurno + 1) / 2;

    /// <summary>The sign of this putt. Putts after the last course begin the row anew.</summary>
    private ResultSign Sign => Signs[Turn][numeroTurno / 2 % LeastCourses];

    protected override Goal goal => new(GoalKind.Most);

    /// <summary>Whoever leads wins, once both have putted on the fourth course.</summary>
    public bool ControllaVittoria() =>
        FinishedCourses >= LeastCourses && Math.Abs(punteggioBlu - punteggioRosso) >= punteggioPerVincere;

    /// <summary>Sends the ball away from the point where it was let go.</summary>
    public void Lancia(Vector2 release)
    {
        var shot = pallinaRigid.Position - release;
        if (shot == Vector2.Zero) return;
        shot *= Math.Clamp(shot.Length(), potenzaMinima, PrendiPotenzaMassima()) / shot.Length();
        canTap = false;
        pallinaRigid.Velocity = shot * modificatorePotenza;
        Armadillo.Leave();
        watch = Run(WatchPutt());
    }

    /// <summary>The ball hit something. After a few times it has had enough.</summary>
    public void Collisione()
    {
        if (!IsRolling) return;
        rimbalzi++;
        if (rimbalzi >= rimbalziPrimaDiFermarsi) Brake();
    }

    /// <summary>The armadillo is in bed.</summary>
    public void PallaInBuca()
    {
        if (!IsRolling) return;
        StopWatching();
        var bed = buca.Transform.Position;
        VFXManager.Instance!.Esplosione(TipoImpatto.RadialePiccolo, bed, Vector3.UnitZ, Vector3.UnitY, Color.Black, 1.5f, 100);
        Armadillo.GoToBed(bed);
        buca.Shut();
        Sign.Show(1);
        AddPoints(turno.Side);
        TarselTween.DelayedCall(Owner, EndTurn, Armadillo.FallTime);
    }

    /// <summary>The putt is over, and the armadillo is not in bed.</summary>
    public void PallaFerma()
    {
        if (!IsRolling) return;
        StopWatching();
        Armadillo.WakeUp(Turn);
        Sign.Show(0);
        EndTurn();
    }

    /// <summary>Something swallows the ball. Before it is out again the putt can't end.</summary>
    public void Interrupt(IEnumerator meal)
    {
        StopWatching();
        watch = Run(WatchAfter(meal));
    }

    public void BloccaPalla()
    {
        pallinaRigid.Velocity = Vector2.Zero;
        pallinaRigid.Kind = BodyKind.Kinematic;
    }

    public void SbloccaPalla() => pallinaRigid.Kind = BodyKind.Dynamic;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        rolling.Add(pallinaRigid);
        first = ChooseWhoBegins(computerToo: true);
        sfondoCampo.Show(first, 0);
        PosizionaBucaPalla(first);
        randomizzatorePiste = new RandomizerNonRipete(0, listaPiste.Length);
        randomizzatorePiste.SetNumeroComeGiaEstratto(pistaCorrente);
        Course.Entra();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        CambiaTurno(first);
    }

    private void CambiaTurno(Side next)
    {
        if (isCambiandoTurno) return;
        isCambiandoTurno = true;
        canTap = false;
        Run(ChangeTurn(next));
    }

    private IEnumerator ChangeTurn(Side next)
    {
        numeroTurno++;
        if (numeroTurno % 2 == 0) BeginCourse();
        Course.StartOver();
        rimbalzi = 0;
        BloccaPalla();
        if (numeroTurno > 0)
        {
            sfondoCampo.Show(next, 0.35f);
            yield return Wait.Seconds(TurningTime);
            PosizionaBucaPalla(next);
        }

        BeginTurn(next);
        Sign.Open();
        yield return Wait.Seconds(0.2f);
        SbloccaPalla();
        if (next.IsComputer) yield return PuttAsComputer();
        else canTap = true;
        isCambiandoTurno = false;
    }

    private void PosizionaBucaPalla(Side side)
    {
        BloccaPalla();
        pallinaRigid.Position = (side == Side.Red ? posizioneGiocatoreRosso : posizioneGiocatoreBlu).Position2D;
        Armadillo.RollUp(side);
        Burrows[side].Close();
        Burrows[side.Other].Open();
        TarselTween.Scala(Armadillo.Owner, 1, 0.2f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    private void BeginCourse()
    {
        if (numeroTurno > 0) CambiaPista();
        if (FinishedCourses % LeastCourses == 0)
        {
            foreach (var sign in Signs.SelectMany(signs => signs)) sign.Clear();
        }

        if (FinishedCourses == LeastCourses) Effects.Announce(Vector3.Zero, NextLeadWins, Palette.Tangerine, 3);
    }

    private void CambiaPista()
    {
        Course.Esci();
        pistaCorrente = randomizzatorePiste.Estrai();
        Course.Entra();
    }

    private IEnumerator WatchPutt()
    {
        yield return new Standstill(rolling, StillSpeed, float.PositiveInfinity, StillTime);
        PallaFerma();
    }

    private IEnumerator WatchAfter(IEnumerator meal)
    {
        yield return meal;
        yield return WatchPutt();
    }

    private void Brake()
    {
        if (isFrenando) return;
        isFrenando = true;
        TarselTween.Valore(Armadillo.Owner, pallinaRigid.Drag, FullDrag, tempoFrenata)
            .SetOnUpdate((float drag) => pallinaRigid.Drag = drag)
            .SetOnComplete(PallaFerma);
    }

    private void StopWatching()
    {
        watch?.Stop();
        watch = null;
        TarselTween.Cancella(Armadillo.Owner, TweenKind.Valore);
        isFrenando = false;
        BloccaPalla();
        pallinaRigid.Drag = 0;
    }

    private void EndTurn()
    {
        if (numeroTurno % 2 == 1 && ControllaVittoria())
        {
            Armadillo.Cheer(Leader!.Value);
            EndMatch();
        }
        else
        {
            CambiaTurno(Turn.Other);
        }
    }
}
