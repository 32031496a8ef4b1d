/*
 * Runs one sheep: its dance, its joy at a win and the tomatoes that it gets for wrong taps. A pad
 * calls PrendiDanno, which throws a tomato from that side; when the flight ends, Land plays the
 * effects and hands the stain to Wool. The count in thrown chooses the place in the wool. The
 * controller and both pads have to be set before Inizializza.
 */
namespace Corvane.Lumira.DiscoDance;

/// <summary>A sheep that dances. What is thrown at it stays in its wool.</summary>
public sealed class GiocatoreDiscoDance : Component
{
    private const float WidestSpin = 270;
    private const int SplatOrder = 100;
    /// <summary>
    /// Added to the number of the player, so that each sheep bleats on a channel of its own. The
    /// pads play on 4 and 5.
    /// </summary>
    private const int BleatChannel = 6;

    public Giocatore giocatore { get; set; }

    public Color coloreRosso { get; set; }

    public Color coloreBlu { get; set; }

    public ControllerDiscoDance controller { get; set; } = null!;

    public PedanaDiscoDance pedanaDestra { get; set; } = null!;

    public PedanaDiscoDance pedanaSinistra { get; set; } = null!;

    public Animator animatorBallerino { get; set; } = null!;

    public SpriteRenderer spriteDaColorare { get; set; } = null!;

    public Figure figure { get; set; } = null!;

    public PoolSystem poolPomodori { get; set; } = null!;

    public Transform puntoPartenzaPomodoroSinistra { get; set; } = null!;

    public Transform puntoPartenzaPomodoroDestra { get; set; } = null!;

    /// <summary>Tomatoes so far.</summary>
    public int thrown { get; private set; }

    /// <summary>The next free place in the wool.</summary>
    public Transform puntoArrivoPomodoro => tomatoes[thrown % tomatoes.Length].Transform;

    public Wool wool { get; set; } = null!;

    /// <summary>The tomatoes that stay in the wool.</summary>
    public SceneObject[] tomatoes { get; set; } = [];

    /// <summary>What flies off a tomato that hits.</summary>
    public Particles juice { get; set; } = null!;

    /// <summary>The shortest flight of a tomato, in seconds: it lands on a beat.</summary>
    public float velocitaPomodoro { get; set; }

    public Curve curvaAnimazionePomodoro { get; set; } = null!;

    public AudioClip suonoSberla { get; set; } = null!;

    public AudioClip bleat { get; set; } = null!;

    /// <summary>A big sheep has a low voice.</summary>
    public float voice { get; set; } = 1;

    public void Colora() => spriteDaColorare.Color = giocatore.IsBlu() ? coloreBlu : coloreRosso;

    /// <summary>
    /// The pads copy the controller from here and take their notes from its speakers, so both must
    /// be ready. A pad that is not initialized has no controller, and a tap on it would throw.
    /// </summary>
    public void Inizializza()
    {
        pedanaSinistra.Inizializza();
        pedanaDestra.Inizializza();
    }

    public PedanaDiscoDance PadOf(Direzione direzione) => direzione == Direzione.Left ? pedanaSinistra : pedanaDestra;

    /// <summary>
    /// The flag goes first: the way from Idle to Dance asks for the trigger and for IsIdle to be
    /// false.
    /// </summary>
    public void Dance()
    {
        animatorBallerino.Set("IsIdle", false);
        animatorBallerino.Trigger("Balla");
    }

    public void Rest()
    {
        animatorBallerino.Set("IsIdle", true);
        animatorBallerino.Trigger("SetIdle");
    }

    public void Celebrate()
    {
        figure.Rejoice();
        Effects.Confetti(InFront(figure.Transform.Position));
    }

    /// <summary>Where effects are seen at a point of its place.</summary>
    public Vector3 InFront(Vector3 place) => controller.views.InFront(giocatore.Side, place);

    /// <summary>
    /// The tomato comes from the side of the pad that was tapped wrongly, and that pad shakes at
    /// once, before the tomato lands.
    /// </summary>
    public void PrendiDanno(Direzione direzione)
    {
        LanciaPomodoro(direzione);
        PadOf(direzione).shaker.OneShot(0.5f, 0.15f);
    }

    public void LanciaPomodoro(Direzione direzione)
    {
        var start = direzione == Direzione.Left ? puntoPartenzaPomodoroSinistra : puntoPartenzaPomodoroDestra;
        // Read before thrown goes up, as the goal depends on it: the first tomato takes place 0,
        // the eleventh place 10, the twelfth place 0 again. With no places at all the remainder
        // would throw.
        var goal = puntoArrivoPomodoro;
        thrown++;
        // The throw has been counted already, so without a tomato from the pool the next one still
        // aims at the next place.
        if (poolPomodori.Istanzia(start.Position) is not { } tomato) return;
        var time = controller.TimeToBeat(velocitaPomodoro);
        TarselTween.RuotaZ(tomato, Randomness.Range(-WidestSpin, WidestSpin), time);
        // Aims at where the place is now. The sheep dances on during the flight, but the stain
        // shows at its own place in the wool, wherever that has moved.
        TarselTween.Muovi(tomato, goal.Position, time)
            .SetCurvaAnimazione(curvaAnimazionePomodoro)
            .SetOnComplete(() => Land(tomato, goal.Owner));
    }

    protected override void OnFirstFrame() => Colora();

    /// <summary>
    /// Reads the tomato's position for splat and juice before the tomato disappears.
    /// </summary>
    private void Land(SceneObject tomato, SceneObject stays)
    {
        animatorBallerino.Trigger("PrendiVerdura");
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, InFront(tomato.Transform.Position), Palette.Red.Base, 0.6f, SplatOrder);
        juice.Transform.Position = tomato.Transform.Position;
        juice.Play();
        tomato.Scompari();
        // Only after the stain has appeared does the wool draw it in and switch its object off.
        // For a place used before, TakeIn just hides the object again, as the picture has that
        // stain.
        stays.Appari(() => wool.TakeIn(stays));
        figure.Eyes.Show(Mood.Ouch);
        suonoSberla.Play(randomPitch: 0.1f, volume: 0.3f);
        bleat.Play(voice, randomPitch: 0.06f, channel: BleatChannel + (int)giocatore, waitForComplete: true, playOnEmptyChannel: false);
    }
}
