namespace Corvane.Lumira.Calcio;

/// <summary>The ball. Boards throw it back a little harder than they should.</summary>
public sealed class PalloneCalcio : Component
{
    private const float LoudestHit = 35;

    /// <summary>How far from the middle of the field the posts of a goal are, at least and at most.</summary>
    private static readonly Vector2 Posts = new(2, 5);

    public ControllerCalcio controller { get; set; } = null!;

    /// <summary>What a hit adds to its speed.</summary>
    public float potenzaRimbalzo { get; set; }

    /// <summary>Degrees by which it spins as it moves by a unit.</summary>
    public float velocitaRotazione { get; set; }

    public Transform mesh { get; set; } = null!;

    public AudioClip BoardSound { get; set; } = null!;

    public AudioClip suonoImpatto { get; set; } = null!;

    public AudioClip suonoPalo { get; set; } = null!;

    public Body2D Body { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public void FermaPalla()
    {
        Body.Kind = BodyKind.Kinematic;
        Body.Velocity = Vector2.Zero;
    }

    public void AttivaPalla()
    {
        Body.Position = Vector2.Zero;
        Body.Kind = BodyKind.Dynamic;
    }

    /// <summary>Somebody has kicked it.</summary>
    public void OnKicked(Runner kicker, Contact2D contact)
    {
        var speed = Body.Velocity.Length();
        suonoImpatto.PlayHit(speed, LoudestHit);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), -Vector3.UnitZ, Vector3.UnitY, Color.Black, 2 * speed / LoudestHit, 100);
    }

    protected override void OnFrame() =>
        mesh.Rotation *= Rotations.AroundZ(velocitaRotazione * Body.Velocity.Length() * Clock.Delta);

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag == "Porta") controller.Goal(Body.Position.Y > 0 ? Giocatore.ROSSO : Giocatore.BLU);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        Body.Velocity += potenzaRimbalzo * contact.Normal;
        if (contact.Object.Tag != "Muro") return;
        var speed = contact.RelativeVelocity.Length();
        var aside = MathF.Abs(contact.Point.X);
        var isPost = aside >= Posts.X && aside <= Posts.Y;
        (isPost ? suonoPalo : BoardSound).PlayHit(speed, LoudestHit);
        Effects.Dust(contact.Point.ToVector3(), Palette.Plum.Glint, 4 * MathF.Min(1, speed / LoudestHit), order: 2);
        if (isPost) VFXManager.Instance!.Esplosione(
            TipoImpatto.Direzione, contact.Point.ToVector3(), Vector3.UnitZ, (Body.Position - contact.Point).ToVector3(), Color.Black, 0.5f, 100);
    }
}
