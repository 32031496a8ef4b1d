namespace Corvane.Lumira.Calcio;

/// <summary>The ball. Boards throw it back a little harder than they should.</summary>
public sealed class PalloneCalcio : Component
{
    private const float LoudestHit = 35;
    private const float LargestBurst = 2;
    private const float MostDust = 4;
    private const float GoalDistance = 18;

    /// <summary>How far from the middle of the field the posts of a goal are, at least and at most.</summary>
    private static readonly Vector2 Posts = new(2, 5);

    public ControllerCalcio controller { get; set; } = null!;

    /// <summary>What a hit adds to its speed.</summary>
    public float potenzaRimbalzo { get; set; }

    /// <summary>What a kick adds to its speed.</summary>
    public float potenzaCalcio { get; set; }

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
        Body.Velocity = Vector2.Zero;
        Body.Kind = BodyKind.Dynamic;
    }

    protected override void OnFrame() =>
        mesh.Rotation *= Rotations.AroundZ(velocitaRotazione * Body.Velocity.Length() * Clock.Delta);

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag == "Porta") controller.Goal(Body.Position.Y > 0 ? Giocatore.ROSSO : Giocatore.BLU);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        // Nobody kicks it on its way back to the middle, nor after the whistle.
        if (Body.Kind == BodyKind.Kinematic) return;
        Body.Velocity += potenzaRimbalzo * contact.Normal;
        if (contact.Object.Get<Runner>() is { } kicker) Kick(kicker, contact);
        else if (contact.Object.Tag == "Muro") HitBoards(contact);
    }

    /// <summary>Whoever touches it kicks it at a place behind the rival's hatch.</summary>
    private void Kick(Runner kicker, Contact2D contact)
    {
        var goal = new Vector2(0, GoalDistance * kicker.Side.Forward);
        Body.Velocity += potenzaCalcio * Vector2.Normalize(goal - kicker.Body.Position);
        var speed = Body.Velocity.Length();
        suonoImpatto.PlayHit(speed, LoudestHit);
        var size = LargestBurst * MathF.Min(1, speed / LoudestHit);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), -Vector3.UnitZ, Vector3.UnitY, Color.Black, size, 100);
    }

    private void HitBoards(Contact2D contact)
    {
        var speed = contact.RelativeVelocity.Length();
        var place = contact.Point.ToVector3();
        Effects.Dust(place, Palette.Plum.Glint, MostDust * MathF.Min(1, speed / LoudestHit), order: 2);
        if (MathF.Abs(place.X) < Posts.X || MathF.Abs(place.X) > Posts.Y)
        {
            BoardSound.PlayHit(speed, LoudestHit);
            return;
        }

        suonoPalo.PlayHit(speed, LoudestHit);
        VFXManager.Instance!.Esplosione(TipoImpatto.Direzione, place, Vector3.UnitZ, Transform.Position - place, Color.Black, 0.5f, 100);
    }
}
