namespace Corvane.Lumira.Pinguini;

/// <summary>Waddles where its stick points, and throws itself on its belly as soon as that is let go.</summary>
public sealed partial class Pinguino : Component
{
    /// <summary>Tags of what it touches.</summary>
    public const string FishTag = "Palla";
    public const string HoleTag = "TestaSerpente";

    /// <summary>The share of its speed that its feet take from it in a second when it is pushed.</summary>
    private const float Grip = 4;

    private const float CrashSize = 1.6f;
    private const float CrashVolume = 0.7f;

    private readonly SteadyDirection stick = new();
    private bool canTap;
    private bool CPU;

    /// <summary>How it would like to walk.</summary>
    private Vector2 walk;

    public Giocatore giocatore { get; set; }

    public ControllerPinguini controller { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    /// <summary>Units a second with the stick held all the way.</summary>
    public float velocitaCamminata { get; set; }

    /// <summary>Units a second with which a slide begins.</summary>
    public float velocitaScivolata { get; set; }

    /// <summary>Slower than that, it stands.</summary>
    public float sogliaFermo { get; set; } = 0.1f;

    /// <summary>The share of its speed that the ice takes from a slide in a second.</summary>
    public float Friction { get; set; }

    public Body2D myRigid { get; set; } = null!;

    public PenguinLook Look { get; set; } = null!;

    public AudioClip suonoRimbalzo { get; set; } = null!;

    public AudioClip suonoPescePreso { get; set; } = null!;

    public AudioClip suonoCaduta { get; set; } = null!;

    public AudioClip suonoSplash { get; set; } = null!;

    public Stato stato { get; private set; }

    public bool isFermo => myRigid.Velocity.Length() < sogliaFermo;

    public void Inizializza(bool cpu)
    {
        CPU = cpu;
        canTap = true;
        CalcolaSogliaAzioneCPU();
    }

    public void OnJoystickPress()
    {
        if (!canTap) return;
        stick.Forget();
        SetStato(Stato.Camminata);
    }

    public void OnJoystickKeep(Vector2 direzione)
    {
        if (!canTap) return;
        stick.Follow(direzione);
        walk = direzione * velocitaCamminata;
    }

    public void OnJoystickRelease()
    {
        walk = Vector2.Zero;
        if (canTap && !joystick.wasTakenAway && !isFermo && stick.Direction != Vector2.Zero) Slide(Vector2.Normalize(stick.Direction) * velocitaScivolata);
    }

    public void Eat(PescePinguni fish)
    {
        fish.Preso(Look);
        suonoPescePreso.Play(randomPitch: 0.03f);
        controller.PescePreso();
        if (controller.AddPoints(giocatore.Side)) controller.EndMatch();
    }

    /// <summary>The match is over.</summary>
    public void Blocca()
    {
        canTap = false;
        if (myRigid.Simulated) Stop();
    }

    protected override void OnPhysicsStep()
    {
        if (walk != Vector2.Zero) myRigid.Velocity = walk;
    }

    protected override void OnFrame()
    {
        if (CPU && canTap) Think();
        if (!myRigid.Simulated || Look.IsGulping) return;
        if (!isFermo) Look.Way = myRigid.Velocity;
        Look.IsSliding = stato == Stato.Scivolata && !isFermo;
        Look.IsWaddling = stato == Stato.Camminata && (!isFermo || !controller.inizializzato);
        Look.Prey = controller.PrendiPesceEdibilePiuVicino(Transform.Position2D)?.Transform;
    }

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Tag == FishTag && other.Owner.Get<PescePinguni>() is { isEdibile: true } fish) controller.Catch(this, fish);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag == HoleTag && canTap) Run(Cadi());
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (stato == Stato.Camminata) return;
        Look.Track.Clear();
        suonoRimbalzo.Play(randomPitch: 0.06f, volume: CrashVolume);
        Effects.Dust(contact.Point.ToVector3(), Palette.Shell.Light, CrashSize);
    }

    private void Stop()
    {
        SetStato(Stato.Camminata);
        myRigid.Velocity = Vector2.Zero;
    }

    private void Slide(Vector2 velocity)
    {
        SetStato(Stato.Scivolata);
        myRigid.Velocity = velocity;
    }

    private void SetStato(Stato value)
    {
        stato = value;
        walk = Vector2.Zero;
        myRigid.Drag = value == Stato.Scivolata ? Friction : Grip;
    }
}
