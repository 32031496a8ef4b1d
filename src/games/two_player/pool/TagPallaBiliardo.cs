namespace Corvane.Lumira.Pool;

/// <summary>A ball. It clicks against others and thuds against the cushions.</summary>
public sealed class TagPallaBiliardo : Component
{
    private const float LoudestHit = 30;

    public TipoPallaBiliardo tipoPalla { get; set; }

    public Body2D Body { get; set; } = null!;

    public CircleCollider2D Shape { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public AudioClip BallSound { get; set; } = null!;

    public AudioClip CushionSound { get; set; } = null!;

    public Vector2 Place => Transform.Position2D;

    public bool IsOnTable => Shape.Enabled;

    /// <summary>Lies on the table, or comes back to it.</summary>
    public void PutDown(Vector2 place)
    {
        TarselTween.Cancella(Owner);
        Transform.LocalScale = Vector3.One;
        Body.Position = place;
        Body.Kind = BodyKind.Dynamic;
        Body.Velocity = Vector2.Zero;
        Shape.Enabled = true;
    }

    /// <summary>Falls into a pocket.</summary>
    public void Drop(Vector3 pocket)
    {
        Body.Kind = BodyKind.Kinematic;
        Body.Velocity = Vector2.Zero;
        Shape.Enabled = false;
        TarselTween.Scala(Owner, 0, 1);
        TarselTween.Muovi(Owner, pocket, 0.35f);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = contact.RelativeVelocity.Length();
        if (contact.Object.Get<TagPallaBiliardo>() is not { } other) CushionSound.PlayHit(speed, LoudestHit);
        else if (Shape.Transform.Position.X <= other.Transform.Position.X) BallSound.PlayHit(speed, LoudestHit);
    }
}
