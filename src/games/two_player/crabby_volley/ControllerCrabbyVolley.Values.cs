namespace Corvane.Lumira.CrabbyVolley;

/// <content>The values and objects that the template sets.</content>
public sealed partial class ControllerCrabbyVolley
{
    /// <summary>How high a crab's claws reach.</summary>
    public float altezzaGranchio { get; set; } = 0.2f;

    /// <summary>Seconds of a flight at the start of a rally.</summary>
    public float velocitaPalla { get; set; } = 0.7f;

    /// <summary>How a flight goes along its curve.</summary>
    public Curve curvaAnimazioneTraiettoria { get; set; } = null!;

    /// <summary>Units by which a finger moves the landing point in a frame, at most.</summary>
    public float potenzaEffetto { get; set; } = 0.5f;

    /// <summary>Seconds after a touch in which the flight can't be bent yet.</summary>
    public float ritardoEffetto { get; set; } = 0.1f;

    /// <summary>Blue's half.</summary>
    public Box campoNord { get; set; } = null!;

    /// <summary>Red's half.</summary>
    public Box campoSud { get; set; } = null!;

    /// <summary>Where the ball lies for blue's serve.</summary>
    public Transform posizionePallaNord { get; set; } = null!;

    /// <summary>Where the ball lies for red's serve.</summary>
    public Transform posizionePallaSud { get; set; } = null!;

    /// <summary>Sweeps the court after each point.</summary>
    public Transizione onda { get; set; } = null!;

    public AudioClip WaveSound { get; set; } = null!;

    public Granchio granchioRosso { get; set; } = null!;

    public Granchio granchioBlu { get; set; } = null!;

    public Umpire Umpire { get; set; } = null!;

    public PallaVolley scriptPalla { get; set; } = null!;

    public AncoraAiBordi scriptOmbrellone { get; set; } = null!;

    public AncoraAiBordi scriptPalme { get; set; } = null!;

    public Touchable touchableBlu { get; set; } = null!;

    /// <summary>The sounds of a touch.</summary>
    public AudioClip[] suonoRimbalzo { get; set; } = [];

    /// <summary>The sound of a landing.</summary>
    public AudioClip suonoFallo { get; set; } = null!;

    /// <summary>Where the ball's flight begins. It moves.</summary>
    public Transform posizioneLancio { get; set; } = null!;

    /// <summary>Bends the beginning of the flight. It stays where it is.</summary>
    public Transform manigliaLancio { get; set; } = null!;

    /// <summary>Where the ball's flight ends. It moves.</summary>
    public Transform posizioneArrivo { get; set; } = null!;

    /// <summary>Bends the end of the flight. It stays where it is.</summary>
    public Transform manigliaArrivo { get; set; } = null!;
}
