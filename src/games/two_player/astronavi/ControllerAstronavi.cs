using System.Collections;

namespace Corvane.Lumira.Astronavi;

/// <summary>
/// A star race: the ship that touches the star first scores. An asteroid drifts through the field, and a black hole comes
/// and goes.
/// </summary>
public sealed class ControllerAstronavi : ControllerLivello
{
    private const float DistanceFromShips = 2;
    private const float StarVolume = 0.5f;

    /// <summary>Seconds from GO to the first star.</summary>
    private static readonly Vector2 FirstWait = new(0.2f, 3.2f);

    /// <summary>Seconds from one star to the next.</summary>
    private static readonly Vector2 NextWait = new(2, 5);

    private CircleCollider2D starCollider = null!;
    private CircleCollider2D holeCollider = null!;
    private bool isStarGrowing;
    private bool isHoleGrowing;
    private float timerBucoNero;

    /// <summary>Seconds without a black hole before it comes.</summary>
    public float sogliaBucoNero { get; set; }

    /// <summary>Seconds for which it stays.</summary>
    public float tempoRimaneBucoNero { get; set; }

    public Transform limiteAltoDx { get; set; } = null!;

    public Transform limiteBassoSx { get; set; } = null!;

    /// <summary>Hidden until it is created.</summary>
    public SceneObject stella { get; set; } = null!;

    /// <summary>Seconds in which star and black hole appear.</summary>
    public float velocitaEntrata { get; set; }

    /// <summary>Seconds in which they vanish.</summary>
    public float velocitaUscita { get; set; }

    /// <summary>A corner of the box in which stars show up, and the place of the black hole.</summary>
    public Transform limiteBox1 { get; set; } = null!;

    public Transform limiteBox2 { get; set; } = null!;

    public Astronave astronaveBlu { get; set; } = null!;

    public Astronave astronaveRosso { get; set; } = null!;

    public Muovi movimentoAsteroide { get; set; } = null!;

    public SceneObject bucoNero { get; set; } = null!;

    public AudioSource suonoBucoNero { get; set; } = null!;

    public AudioClip suonoStella { get; set; } = null!;

    public AudioClip suonoStellaCreata { get; set; } = null!;

    /// <summary>A ship has touched the star, which flies to that player's stick.</summary>
    public void PrendiStella(Transform joystick, Giocatore giocatore)
    {
        // When two ships touch it in the same moment, the nearer one has it.
        if (!starCollider.Enabled || DistanceToStar(giocatore) > DistanceToStar(giocatore.Inverso())) return;
        starCollider.Enabled = false;
        suonoStella.Play(volume: StarVolume);
        ShipOf(giocatore).Eyes.Show(Mood.Hooray);
        Effects.Sparkles(stella.Transform.Position, Palette.Sun.Light, 2);
        Effects.FloatingText(stella.Transform.Position, "+1", giocatore.Side.Colors, 1.6f);
        TarselTween.Muovi(stella, Camera.Main!.ScreenToWorld(joystick.Position2D), velocitaUscita / 2);
        TarselTween.Scala(stella, 0, velocitaUscita)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackIn)
            .SetOnComplete(() => stella.Active = false);

        if (AddPoints(giocatore.Side))
        {
            EndMatch();
            return;
        }

        astronaveBlu.difficolta = difficoltaCalcolata;
        TarselTween.DelayedCall(Owner, CreaStella, Randomness.Range(NextWait));
    }

    public void CreaStella()
    {
        if (!isStarGrowing) Run(GrowStar());
    }

    public void CreaBucoNero()
    {
        if (!isHoleGrowing) Run(GrowHole());
    }

    public void ScompariBucoNero()
    {
        holeCollider.Enabled = false;
        TarselTween.Audio(suonoBucoNero, 0, 2 * velocitaUscita).SetFrom(1).SetOnComplete(() => bucoNero.Active = false);
        TarselTween.Scala(bucoNero, 0, velocitaUscita).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        starCollider = stella.Get<CircleCollider2D>()!;
        holeCollider = bucoNero.Get<CircleCollider2D>()!;
        bucoNero.Transform.Position = limiteBox1.Position;
        astronaveBlu.CPU = Side.Blue.IsComputer;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        movimentoAsteroide.isPlaying = true;
        astronaveBlu.difficolta = difficoltaCalcolata;
        TarselTween.DelayedCall(Owner, CreaStella, Randomness.Range(FirstWait));
    }

    protected override void OnFrame()
    {
        timerBucoNero += Clock.Delta;
        if (timerBucoNero <= (bucoNero.Active ? tempoRimaneBucoNero : sogliaBucoNero)) return;
        timerBucoNero = 0;
        if (bucoNero.Active) ScompariBucoNero();
        else CreaBucoNero();
    }

    private Astronave ShipOf(Giocatore giocatore) => giocatore.IsRosso() ? astronaveRosso : astronaveBlu;

    private float DistanceToStar(Giocatore giocatore) =>
        Vector2.Distance(ShipOf(giocatore).Transform.Position2D, stella.Transform.Position2D);

    private IEnumerator GrowStar()
    {
        isStarGrowing = true;
        suonoStellaCreata.Play();
        stella.Transform.Position = ChoosePlace();
        yield return Grow(stella, starCollider);
        isStarGrowing = false;
    }

    private IEnumerator GrowHole()
    {
        isHoleGrowing = true;
        TarselTween.Audio(suonoBucoNero, 1, 2 * velocitaEntrata).SetFrom(0);
        yield return Grow(bucoNero, holeCollider);
        isHoleGrowing = false;
    }

    /// <summary>It can be touched when it is fully grown.</summary>
    private IEnumerator Grow(SceneObject item, Collider2D collider)
    {
        TarselTween.Scala(item, 1, velocitaEntrata).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        item.Active = true;
        yield return Wait.Seconds(velocitaEntrata);
        collider.Enabled = true;
    }

    private Vector3 ChoosePlace()
    {
        var place = TarselFramework.RandomInsideBox(limiteBox1.Position, limiteBox2.Position);
        return IsNear(astronaveBlu, place) || IsNear(astronaveRosso, place)
            ? TarselFramework.RandomInsideBox(limiteBox1.Position, limiteBox2.Position)
            : place;
    }

    private static bool IsNear(Astronave ship, Vector3 place) =>
        TarselFramework.IsInside(place, ship.Transform.Position, DistanceFromShips);
}
