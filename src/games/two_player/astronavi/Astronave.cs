namespace Corvane.Lumira.Astronavi;

/// <summary>A ship, steered by its player's stick or by the computer. Who leaves the field comes back at its other side.</summary>
public sealed class Astronave : Component
{
    /// <summary>The share of its engine's power that the computer uses while no star is in sight.</summary>
    private const float IdlePower = 0.5f;

    private const float BurstSize = 0.5f;
    private const float SlowestBump = 2.5f;

    private Body2D body = null!;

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

    public MotorSound rumoreMotore { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    public Particles particellaMotore { get; set; } = null!;

    /// <summary>What is seen of the ship and turns.</summary>
    public Transform mesh { get; set; } = null!;

    public SpriteRenderer spriteAurea { get; set; } = null!;

    public TrailRenderer trailAurea { get; set; } = null!;

    public AudioClip suonoImpattoAsteroide { get; set; } = null!;

    public AudioClip BumpSound { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public float velocita { get; private set; }

    public bool motoreAcceso
    {
        get;
        private set
        {
            field = particellaMotore.Emitting = value;
            rumoreMotore.IsOff = !value;
        }
    }

    /// <summary>Where the engine pushes; its length is the share of its power.</summary>
    public Vector2 direzione { get; private set; }

    /// <summary>What it races to, if it is there.</summary>
    private Transform? Star => controller.stella.Active ? controller.stella.Transform : null;

    private Astronave Rival => giocatore.IsRosso() ? controller.astronaveBlu : controller.astronaveRosso;

    public void OnPress()
    {
        motoreAcceso = true;
        TarselTween.Punch(mesh.Owner, new Vector3(0.85f, 1.2f, 1));
    }

    public void OnKeep()
    {
        if (controller.canTap) direzione = joystick.direzione;
    }

    public void OnRelease()
    {
        motoreAcceso = false;
        direzione = Vector2.Zero;
    }

    /// <summary>Brings the ship to the other side when it has left the field, one axis at a time.</summary>
    public void Teletrasporto()
    {
        var min = controller.limiteBassoSx.Position2D;
        var max = controller.limiteAltoDx.Position2D;
        var place = Transform.Position2D;

        // A ship exactly on a limit stays there, or it would jump to and fro.
        if (place.Y > max.Y) place.Y = min.Y;
        else if (place.Y < min.Y) place.Y = max.Y;
        else if (place.X > max.X) place.X = min.X;
        else if (place.X < min.X) place.X = max.X;
        else return;
        Transform.Position2D = place;
        trailAurea.Clear();
    }

    protected override void OnCreated()
    {
        body = Get<Body2D>()!;
        motoreAcceso = false;
    }

    protected override void OnFrame()
    {
        if (CPU) Steer();
        Teletrasporto();
        if (motoreAcceso) TurnMesh();
        var share = Math.Clamp(TarselFramework.Remap(velocita, velocitaMinimaPerAurea, velocitaMassimaPerAurea, 0, 1), 0, 1);
        var color = Color.Lerp(coloreSfondo, coloreAurea, share);
        spriteAurea.Color = color;
        trailAurea.StartColor = color;
        trailAurea.EndColor = color;
        Eyes.Target = Star ?? Rival.Transform;
    }

    protected override void OnPhysicsStep()
    {
        if (motoreAcceso) body.AddForce(potenzaMotori * direzione);
        velocita = body.Velocity.Length();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Tag == "Palla") BounceOff(contact);
        else if (contact.RelativeVelocity.Length() > SlowestBump) Bump(contact);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag == "Porta") controller.PrendiStella(joystick.Transform, giocatore);
    }

    private static Vector2 Way(Vector2 from, Vector2 to) => from == to ? Vector2.Zero : Vector2.Normalize(to - from);

    private void Steer()
    {
        motoreAcceso = controller.canTap;
        if (!controller.canTap) direzione = Vector2.Zero;
        else if (Star is { } star) direzione = difficolta * Way(Transform.Position2D, star.Position2D);
        else direzione = IdlePower * Way(Transform.Position2D, Rival.Transform.Position2D);
    }

    private void TurnMesh()
    {
        if (direzione == Vector2.Zero) return;
        var rotation = Rotations.Look(Vector3.UnitZ, direzione.ToVector3());
        mesh.Rotation = Quaternion.Slerp(mesh.Rotation, rotation, MathF.Min(1, Clock.Delta * velocitaLerpRotazione));
    }

    private void BounceOff(Contact2D contact)
    {
        var asteroid = contact.Object;
        var away = Way(asteroid.Transform.Position2D, body.Position);
        body.AddForce(potenzaRimbalzo * away, ForceKind.Impulse);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.Direzione, contact.Point.ToVector3(), -Vector3.UnitZ, away.ToVector3(), Color.Black, BurstSize, 100);
        suonoImpattoAsteroide.Play(randomPitch: 0.2f);
        Eyes.Show(Mood.Ouch);
        asteroid.GetInChildren<Eyes>()!.Show(Mood.Ouch);
    }

    private void Bump(Contact2D contact)
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), Color.Black, BurstSize, 100);
        BumpSound.Play(randomPitch: 0.2f, volume: 0.5f);
        Eyes.Show(Mood.Ouch);
    }
}
