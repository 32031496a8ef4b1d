namespace Corvane.Lumira.Beyblade;

/// <summary>
/// A top. It is heavy: its stick only pushes it, and the drum's skin draws it to the middle. Whoever is rammed by a faster
/// one is thrown the farther, the nearer to the rim.
/// </summary>
public sealed partial class Beyblade : Component
{
    private const float BurstSize = 0.7f;
    private const int BurstOrder = 10;

    /// <summary>How much slower than the other one the top may be that lets a clash be seen and heard.</summary>
    private const float Tie = 0.01f;

    private Body3D body = null!;
    private float speed;

    public Giocatore giocatore { get; set; }

    /// <summary>The computer steers.</summary>
    public bool CPU { get; set; }

    public JoystickMobile joystick { get; set; } = null!;

    /// <summary>Units a second that the stick gives in a second.</summary>
    public float velocita { get; set; } = 1;

    /// <summary>How hard a clash throws.</summary>
    public float potenzaCollisione { get; set; } = 10;

    public float potenzaAttrazioneCentro { get; set; } = 10;

    public float velocitaMassima { get; set; } = 10;

    public SphereCollider3D collisore { get; set; } = null!;

    public ControllerBeyBlade controller { get; set; } = null!;

    public TopLook Look { get; set; } = null!;

    /// <summary>Share of the physics steps in which the computer steers.</summary>
    public float difficolta { get; private set; }

    /// <summary>Where it is pushed; its length is the share of the push. Until play begins, it only strains at its rival.</summary>
    public Vector3 Push { get; private set; }

    public Vector3 Velocity => body.Velocity;

    public float DistanceFromMiddle => Transform.Position.Length();

    private Beyblade Rival => controller.RivalOf(this);

    private Vector3 WayToRival
    {
        get
        {
            var way = Rival.Transform.Position - Transform.Position;
            return way == Vector3.Zero ? giocatore.Side.Forward * Vector3.UnitX : Vector3.Normalize(way);
        }
    }

    public void DrawStrength() => difficolta = Randomness.Range(controller.PrendiIntervalloDifficolta());

    protected override void OnCreated() => body = Get<Body3D>()!;

    protected override void OnPhysicsStep()
    {
        speed = body.Velocity.Length();
        Push = Steer();
        if (morto || !controller.canTap) return;
        body.Accelerate(velocita * Push);
        body.AddForce(-Transform.Position * potenzaAttrazioneCentro * TarselFramework.Remap(DistanceFromMiddle, 0, 2, 1, 1.7f));
        if (speed > velocitaMassima) body.Velocity *= velocitaMassima / speed;
    }

    protected override void OnCollisionStarted(Contact3D contact)
    {
        if (CPU && controller.canTap) DrawStrength();
        if (morto || !contact.Object.TryGet<Beyblade>(out var other)) return;
        if (speed + Tie > other.speed) Clang(contact.Point);
        var share = Math.Clamp(other.speed - speed, 1, 2) * TarselFramework.Remap(DistanceFromMiddle, 0, 2, 1, 1.5f);

        // As hard where one came back under the other: their middles are not yet apart there.
        body.AddForce(-share * potenzaCollisione * WayToRival, ForceKind.Impulse);
        Look.Shake(share);
    }

    private Vector3 Steer()
    {
        if (morto || controller.vinto) return Vector3.Zero;
        if (!controller.canTap) return WayToRival;
        return CPU ? Chase() : joystick.direzione.ToVector3(Asse.Y);
    }

    private Vector3 Chase()
    {
        if (Rival.morto || Randomness.Value >= difficolta) return Vector3.Zero;
        return WayToRival * MathF.Min(1, Vector3.Distance(Rival.Transform.Position, Transform.Position));
    }

    private void Clang(Vector3 place)
    {
        var seen = TopLook.Seen(place);
        VFXManager.Instance!.Esplosione(TipoImpatto.Radiale, seen, Vector3.UnitY, Vector3.UnitZ, Color.Black, BurstSize, BurstOrder);
        controller.suoniClang.Play(randomPitch: 0.1f, waitForComplete: true);
        controller.Drum.Beat(place.Length());
    }
}
