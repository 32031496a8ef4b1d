namespace Corvane.Lumira.Traffico;

/// <summary>A player's car. It goes where its stick points, and is thrown about by whatever it touches.</summary>
public sealed partial class MacchininaTraffico : Component
{
    /// <summary>Tag of the road's edge, which has no railings.</summary>
    public const string EdgeTag = "Porta";

    private const int ImpactChannel = 5;

    /// <summary>From the crash or the splash until the victory screen.</summary>
    private const float LastMoment = 1;

    /// <summary>A wreck's colour.</summary>
    private static readonly Color Soot = Grey(0.2f);

    /// <summary>Colours of its picture, by the number of lives.</summary>
    private static readonly Color[] Colori = [Grey(0.5f), Grey(0.8f), Color.White];

    private bool isCadendo;
    private bool isEsplodendo;
    private bool canMove;
    private bool canTap;
    private bool invincibile;
    private bool isImbizzarrito;
    private float timerInivincibile;
    private int vite;

    public Giocatore giocatore { get; set; }

    public bool CPU { get; set; }

    public float velocitaMovimento { get; set; }

    /// <summary>Shares of its force to the side and along the road.</summary>
    public Vector2 modificatoreDirezione { get; set; } = Vector2.One;

    /// <summary>Strength of the push that it gets from the other car.</summary>
    public float potenzaRimbalzo { get; set; }

    public float velocitaLerpSterzo { get; set; }

    /// <summary>Hits that it survives.</summary>
    public int viteMassime { get; set; } = 2;

    /// <summary>Seconds after a hit in which nothing else hurts.</summary>
    public float tempoInvincibile { get; set; } = 0.5f;

    /// <summary>Seconds for which the other car throws it off its course.</summary>
    public float tempoImbizzarrito { get; set; }

    /// <summary>How long it falls, in seconds.</summary>
    public float velocitaCaduta { get; set; }

    public Curve curvaAnimazioneCaduta { get; set; } = CurvaAnimazione.Esponenziale();

    public JoystickMobile joystick { get; set; } = null!;

    public Body2D myRigid { get; set; } = null!;

    public ControllerTraffico controller { get; set; } = null!;

    /// <summary>How far its picture turns when it steers to either side, in degrees.</summary>
    public float Tilt { get; set; }

    /// <summary>What tilts and falls.</summary>
    public Transform mesh { get; set; } = null!;

    public SpriteRenderer meshMacchinina { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public Whale Whale { get; set; } = null!;

    public AudioClip suonoSplash { get; set; } = null!;

    public AudioClip suonoDanno { get; set; } = null!;

    public AudioClip suonoEsplosione { get; set; } = null!;

    public AudioClip suonoImpatto { get; set; } = null!;

    public MotorSound motore { get; set; } = null!;

    public DamageSmoke Smoke { get; set; } = null!;

    public Particles particelleSpruzzo { get; set; } = null!;

    public Particles particelleEsplosione { get; set; } = null!;

    public Particles particelleDanno { get; set; } = null!;

    private static Color Grey(float light) => new(light, light, light, 1);
}
