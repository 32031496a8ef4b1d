using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Pool;

/// <summary>
/// Eight-ball. In turns the sides shoot at their seven balls with the white one, and whoever pots goes on. The black ball
/// ends the match: it wins it for whoever has none of their own left, and loses it for anybody else.
/// </summary>
public sealed partial class ControllerPool : ControllerLivello
{
    private const int BallsOfASide = 7;
    private const float RestTime = 1;
    private const float ReadySize = 0.3f;

    /// <summary>Has the first shot, and the rack turned its way.</summary>
    private Side first;

    /// <summary>Whose shot it is.</summary>
    public Giocatore turno => Turn.Giocatore;

    public SceneObject pallaBianca { get; set; } = null!;

    /// <summary>All of them, the white one, too. A shot is over when they lie still.</summary>
    public Body2D[] listaPalle { get; set; } = [];

    public IReadOnlyList<TagPallaBiliardo> Balls { get; set; } = [];

    public TagPallaBiliardo[] listaPalleBlu { get; set; } = [];

    public Body2D pallaBiancaRigidbody { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    /// <summary>The square of the speed up to which a ball counts as still.</summary>
    public float sogliaFermo { get; set; } = 0.5f;

    /// <summary>Shown while the white ball can be shot.</summary>
    public SceneObject indicatorePallaFerma { get; set; } = null!;

    /// <summary>Where the white ball comes back.</summary>
    public Transform posizioneBiancaIniziale { get; set; } = null!;

    /// <summary>Where a finger takes hold of the white ball.</summary>
    public SceneObject triggerPallaBianca { get; set; } = null!;

    /// <summary>Finished ones. Before there are any, nobody can choose what to hit.</summary>
    public int numeroTiri { get; private set; }

    public PallaBiliardoBianca pallaBiancaScript { get; set; } = null!;

    /// <summary>Foul!</summary>
    public AudioClip fischio { get; set; } = null!;

    public SceneObject pallaNera { get; set; } = null!;

    /// <summary>The rack. It turns towards whoever breaks.</summary>
    public SceneObject containerPalline { get; set; } = null!;

    public int palleInBucaROSSEnelTurno { get; private set; }

    public int palleInBucaBLUnelTurno { get; private set; }

    public bool isFallo { get; private set; }

    /// <summary>The last shot has been settled.</summary>
    public bool isAzioneFinita { get; private set; } = true;

    /// <summary>Speed for each unit of a pull.</summary>
    public float potenzaLancio { get; set; }

    /// <summary>Length of the strongest pull.</summary>
    public float potenzaMassima { get; set; }

    /// <summary>A ball has to be faster to fall into a pocket.</summary>
    public float velocitaMassimaPerEntrareInBuca { get; set; }

    /// <summary>All balls lie still.</summary>
    public bool isFermo { get; private set; } = true;

    /// <summary>In this shot.</summary>
    public bool biancaHaColpito { get; set; }

    /// <summary>Seven balls, and then the black one.</summary>
    protected override Goal goal => new(GoalKind.Points, BallsOfASide + 1);

    public void LanciaPalla(Vector2 shot)
    {
        canTap = isAzioneFinita = isFermo = biancaHaColpito = false;
        pallaBiancaScript.primaPallaColpita = TipoPallaBiliardo.NESSUNA;
        TarselTween.Scala(indicatorePallaFerma, 0, 0.1f).SetCancellaTweenSimili();
        if (shot.Length() > potenzaMassima) shot *= potenzaMassima / shot.Length();
        pallaBiancaRigidbody.Velocity = shot * potenzaLancio;
        Run(AwaitEnd());
    }

    /// <summary>The shot counts, and the next one can be made.</summary>
    public void AzioneFinita()
    {
        StopSequences();
        BloccaPalle();
        numeroTiri++;
        var potted = turno.IsRosso() ? palleInBucaROSSEnelTurno : palleInBucaBLUnelTurno;
        var goesOn = biancaHaColpito && !isFallo && potted > 0;
        palleInBucaROSSEnelTurno = palleInBucaBLUnelTurno = 0;
        isFallo = false;
        isAzioneFinita = isFermo = true;
        if (vinto) return;
        if (!goesOn) CambiaTurno();
        BeginShot();
    }

    public void CambiaTurno() => BeginTurn(Turn.Other);

    public void BloccaPalle()
    {
        foreach (var ball in listaPalle) ball.Velocity = Vector2.Zero;
    }

    /// <summary>A ball falls into a pocket.</summary>
    public bool PalleInTween() => Array.Exists(listaPalle, static ball => TarselTween.IsTweening(ball.Owner));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        first = ChooseWhoBegins();
        telecamera.Background = PlayerMethods.GetBackgroundColor(first.Other.Player);
        if (first == Side.Blue) TurnRack();
        pallaNera.Get<PallaOtto>()!.IsAwake = false;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        BeginTurn(first);
        BeginShot();
    }

    /// <summary>The balls stay upright.</summary>
    private void TurnRack()
    {
        containerPalline.Transform.LocalAngle = 180;
        foreach (var ball in Balls) ball.Transform.Angle = 0;
    }

    private void BeginShot()
    {
        TarselTween.Scala(indicatorePallaFerma, ReadySize, 1);
        pallaNera.Get<PallaOtto>()!.IsAwake = IsOnBlack(turno);
        foreach (var ball in Balls)
        {
            if (ball.Figure.Side is { } side) ball.Figure.Eyes.Mood = side == Turn ? Mood.Awake : Mood.Asleep;
        }

        canTap = !Turn.IsComputer;
        if (!canTap) TiroCPU();
    }

    private IEnumerator AwaitEnd()
    {
        yield return new Standstill(listaPalle, MathF.Sqrt(sogliaFermo), float.PositiveInfinity, RestTime);
        yield return Wait.While(PalleInTween);
        AzioneFinita();
    }
}
