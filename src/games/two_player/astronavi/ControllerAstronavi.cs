using System.Collections;

namespace Corvane.Lumira.Astronavi;

/// <summary>
/// A star race: one star at a time shows up, and the ship that touches it scores. An asteroid drifts through the
/// field, and a black hole comes and goes.
/// </summary>
public sealed class ControllerAstronavi : ControllerLivello
{
    private const float DistanzaDalleNavi = 2;
    private const float VolumeStella = 0.5f;

    private static readonly Vector2 AttesaPrimaStella = new(0.2f, 3.2f);
    private static readonly Vector2 AttesaStella = new(2, 5);

    private CircleCollider2D colliderStella = null!;
    private CircleCollider2D colliderBucoNero = null!;
    private bool creandoStella;
    private bool creandoBucoNero;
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
        // Two ships may touch it in the same moment.
        if (!colliderStella.Enabled) return;
        colliderStella.Enabled = false;
        suonoStella.Play(volume: VolumeStella);
        Effects.Sparkles(stella.Transform.Position, Palette.Sun.Light, 1.5f);
        TarselTween.Muovi(stella, Camera.Main!.ScreenToWorld(joystick.Position2D), velocitaUscita / 2);
        TarselTween.Scala(stella, 0, velocitaUscita)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackIn)
            .SetOnComplete(() => stella.Active = false);

        if (AumentaPunteggioGiocatore(giocatore)) return;
        astronaveBlu.difficolta = difficoltaCalcolata;
        TarselTween.DelayedCall(Owner, CreaStella, TarselFramework.Random(AttesaStella));
    }

    public void CreaStella()
    {
        if (!creandoStella) Run(FaiApparireStella());
    }

    public void CreaBucoNero()
    {
        if (!creandoBucoNero) Run(FaiApparireBucoNero());
    }

    public void ScompariBucoNero()
    {
        colliderBucoNero.Enabled = false;
        TarselTween.Audio(suonoBucoNero, 0, 2 * velocitaUscita).SetFrom(1).SetOnComplete(() => bucoNero.Active = false);
        TarselTween.Scala(bucoNero, 0, velocitaUscita).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();

        // Who holds a stick during the countdown flies off when play begins.
        controller.MakeCountdownClickThrough();
        colliderStella = stella.Get<CircleCollider2D>()!;
        colliderBucoNero = bucoNero.Get<CircleCollider2D>()!;
        bucoNero.Transform.Position = limiteBox1.Position;
        astronaveBlu.CPU = CPU;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        movimentoAsteroide.isPlaying = true;
        astronaveBlu.difficolta = difficoltaCalcolata;
        TarselTween.DelayedCall(Owner, CreaStella, TarselFramework.Random(AttesaPrimaStella));
    }

    protected override void OnFrame()
    {
        timerBucoNero += Clock.Delta;
        if (timerBucoNero <= (bucoNero.Active ? tempoRimaneBucoNero : sogliaBucoNero)) return;
        timerBucoNero = 0;
        if (bucoNero.Active) ScompariBucoNero();
        else CreaBucoNero();
    }

    private static bool IsVicinoA(Astronave nave, Vector3 posto) =>
        TarselFramework.IsInside(posto, nave.Transform.Position, DistanzaDalleNavi);

    private IEnumerator FaiApparireStella()
    {
        creandoStella = true;
        suonoStellaCreata.Play();
        stella.Transform.Position = ScegliPosto();
        yield return FaiApparire(stella, colliderStella);
        creandoStella = false;
    }

    private IEnumerator FaiApparireBucoNero()
    {
        creandoBucoNero = true;
        TarselTween.Audio(suonoBucoNero, 1, 2 * velocitaEntrata).SetFrom(0);
        yield return FaiApparire(bucoNero, colliderBucoNero);
        creandoBucoNero = false;
    }

    /// <summary>It can be touched when it is fully grown.</summary>
    private IEnumerator FaiApparire(SceneObject oggetto, Collider2D collider)
    {
        TarselTween.Scala(oggetto, 1, velocitaEntrata).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        oggetto.Active = true;
        yield return Wait.Seconds(velocitaEntrata);
        collider.Enabled = true;
    }

    private Vector3 ScegliPosto()
    {
        var posto = TarselFramework.RandomInsideBox(limiteBox1.Position, limiteBox2.Position);
        return IsVicinoA(astronaveBlu, posto) || IsVicinoA(astronaveRosso, posto)
            ? TarselFramework.RandomInsideBox(limiteBox1.Position, limiteBox2.Position)
            : posto;
    }
}
