namespace Corvane.Lumira.Astronavi;

/// <summary>A ship, steered by its player's stick or by the computer. Who leaves the field comes back at its other side.</summary>
public sealed class Astronave : Component
{
    private const float PotenzaCPUSenzaStella = 0.5f;
    private const float VelocitaVolumePieno = 20;
    private const float CaloVolume = 3;
    private const float DimensioneImpatto = 0.5f;
    private const float VelocitaUrto = 2.5f;

    private Body2D corpo = null!;

    public Giocatore giocatore { get; set; }

    public bool CPU { get; set; }

    /// <summary>The share of its engine's power that the computer uses.</summary>
    public float difficolta { get; set; }

    public float potenzaMotori { get; set; }

    /// <summary>How readily the picture turns.</summary>
    public float velocitaLerpRotazione { get; set; } = 100;

    public float velocitaMinimaPerAurea { get; set; } = 1;

    public float velocitaMassimaPerAurea { get; set; } = 10;

    /// <summary>The push that an asteroid gives.</summary>
    public float potenzaRimbalzo { get; set; } = 5;

    /// <summary>The aura at full speed.</summary>
    public Color coloreAurea { get; set; }

    /// <summary>The aura of a ship that rests.</summary>
    public Color coloreSfondo { get; set; }

    public ControllerAstronavi controller { get; set; } = null!;

    public AudioSource rumoreMotore { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    public Particles particellaMotore { get; set; } = null!;

    /// <summary>What is seen of the ship and turns.</summary>
    public Transform mesh { get; set; } = null!;

    public SpriteRenderer spriteAurea { get; set; } = null!;

    public TrailRenderer trailAurea { get; set; } = null!;

    public AudioClip suonoImpattoAsteroide { get; set; } = null!;

    public AudioClip suonoUrto { get; set; } = null!;

    public Eyes occhi { get; set; } = null!;

    public float velocita { get; private set; }

    public bool motoreAcceso
    {
        get;
        private set => particellaMotore.Emitting = field = value;
    }

    /// <summary>Where the engine pushes; its length is the share of its power.</summary>
    public Vector2 direzione { get; private set; }

    private Astronave avversario => giocatore.IsRosso() ? controller.astronaveBlu : controller.astronaveRosso;

    public void OnPress()
    {
        motoreAcceso = true;
        TarselTween.Punch(mesh.Owner, new Vector3(0.85f, 1.2f, 1));
    }

    public void OnKeep()
    {
        if (controller.canTap) direzione = joystick.direzione;
    }

    public void OnRelease() => (motoreAcceso, direzione) = (false, Vector2.Zero);

    /// <summary>Brings the ship to the other side when it has left the field, one axis at a time.</summary>
    public void Teletrasporto()
    {
        var (min, max) = (controller.limiteBassoSx.Position2D, controller.limiteAltoDx.Position2D);
        var posizione = Transform.Position2D;

        // A ship exactly on a limit stays there, or it would jump to and fro.
        if (posizione.Y > max.Y) posizione.Y = min.Y;
        else if (posizione.Y < min.Y) posizione.Y = max.Y;
        else if (posizione.X > max.X) posizione.X = min.X;
        else if (posizione.X < min.X) posizione.X = max.X;
        else return;
        Transform.Position2D = posizione;
        trailAurea.Clear();
    }

    protected override void OnCreated()
    {
        corpo = Get<Body2D>()!;
        motoreAcceso = false;
        rumoreMotore.Volume = 0;
        rumoreMotore.Play();
    }

    protected override void OnFrame()
    {
        if (CPU) Pilota();
        Teletrasporto();
        MostraMotore();
        var colore = Color.Lerp(coloreSfondo, coloreAurea, Math.Clamp(
            TarselFramework.Remap(velocita, velocitaMinimaPerAurea, velocitaMassimaPerAurea, 0, 1), 0, 1));
        spriteAurea.Color = trailAurea.StartColor = trailAurea.EndColor = colore;
        occhi.Target = controller.stella.Active ? controller.stella.Transform : avversario.Transform;
    }

    protected override void OnPhysicsStep()
    {
        if (motoreAcceso) corpo.AddForce(potenzaMotori * direzione);
        velocita = corpo.Velocity.Length();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Tag == "Palla") Rimbalza(contact);
        else if (contact.RelativeVelocity.Length() > VelocitaUrto) Urta(contact);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag != "Porta") return;
        occhi.Show(Mood.Hooray);
        controller.PrendiStella(joystick.Transform, giocatore);
    }

    private static Vector2 Verso(Vector2 da, Vector2 a) => a == da ? Vector2.Zero : Vector2.Normalize(a - da);

    private void Pilota()
    {
        motoreAcceso = controller.canTap;
        var posizione = Transform.Position2D;
        direzione = !controller.canTap ? Vector2.Zero
            : controller.stella.Active ? Verso(posizione, controller.stella.Transform.Position2D) * difficolta
            : Verso(posizione, avversario.Transform.Position2D) * PotenzaCPUSenzaStella;
    }

    private void MostraMotore()
    {
        if (!motoreAcceso)
        {
            rumoreMotore.Volume -= CaloVolume * Clock.Delta;
            return;
        }

        rumoreMotore.Volume = velocita / VelocitaVolumePieno;
        if (direzione == Vector2.Zero) return;
        var rotazione = Rotations.Look(Vector3.UnitZ, direzione.ToVector3());
        mesh.Rotation = Rotations.Slerp(mesh.Rotation, rotazione, MathF.Min(1, Clock.Delta * velocitaLerpRotazione));
    }

    private void Rimbalza(Contact2D contact)
    {
        var asteroide = contact.Object;
        var via = Verso(asteroide.Transform.Position2D, corpo.Position);
        corpo.AddForce(potenzaRimbalzo * via, ForceKind.Impulse);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.Direzione, contact.Point.ToVector3(), -Vector3.UnitZ, via.ToVector3(), Color.Black, DimensioneImpatto, 100);
        suonoImpattoAsteroide.Play(randomPitch: 0.2f);
        occhi.Show(Mood.Ouch);
        asteroide.GetInChildren<Eyes>()!.Show(Mood.Ouch);
    }

    private void Urta(Contact2D contact)
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), Color.Black, DimensioneImpatto, 100);
        suonoUrto.Play(randomPitch: 0.2f, volume: 0.5f);
        occhi.Show(Mood.Ouch);
    }
}
