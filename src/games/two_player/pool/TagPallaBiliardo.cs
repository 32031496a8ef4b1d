namespace Corvane.Lumira.Pool;

/// <summary>A ball. It clicks against others and thuds against the cushions, and the felt soon stops it.</summary>
public sealed class TagPallaBiliardo : Component
{
    private const float SlowSpeed = 3;
    private const float SlowDrag = 2;

    private const float LoudestHit = 40;
    private const float FallTime = 0.35f;
    private const float SinkTime = 1;

    public TipoPallaBiliardo tipoPalla { get; set; }

    /// <summary>What slows it down while it rolls fast.</summary>
    public float Drag { get; set; } = 1;

    public Body2D Body { get; set; } = null!;

    public CircleCollider2D Shape { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public RollingFace Face { get; set; } = null!;

    public AudioClip BallSound { get; set; } = null!;

    public AudioClip CushionSound { get; set; } = null!;

    public Vector2 Place => Transform.Position2D;

    public bool IsOnTable => Shape.Enabled;

    /// <summary>Lies there, also after it has fallen.</summary>
    public void PutDown(Vector2 place)
    {
        TarselTween.Cancella(Owner);
        Transform.LocalScale = Vector3.One;
        Body.Kind = BodyKind.Dynamic;
        Body.Position = place;
        Body.Velocity = Vector2.Zero;
        Shape.Enabled = Face.Rolls = true;
    }

    public void Fall(Vector3 pocket)
    {
        Body.Kind = BodyKind.Kinematic;
        Body.Velocity = Vector2.Zero;
        Shape.Enabled = Face.Rolls = false;
        TarselTween.Scala(Owner, 0, SinkTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        TarselTween.Muovi(Owner, pocket, FallTime);
    }

    protected override void OnPhysicsStep()
    {
        if (IsOnTable) Body.Drag = Body.Velocity.Length() < SlowSpeed ? SlowDrag : Drag;
    }

    /// <summary>Lets the hit be heard: once for two balls that meet.</summary>
    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = contact.RelativeVelocity.Length();
        if (contact.Object.Get<TagPallaBiliardo>() is not { } other) CushionSound.PlayHit(speed, LoudestHit);
        else if (Place.X <= other.Place.X) BallSound.PlayHit(speed, LoudestHit);
    }
}
