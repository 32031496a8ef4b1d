namespace Corvane.NPlayers.Tennis;

/// <summary>The one ball: it waits for a serve, flies, freezes for a smash, and ends in a tree.</summary>
public sealed partial class BallTennis : Component
{
    private const float PopTime = 0.2f;
    private const float GlideTime = 0.07f;
    private const float LoudestBounce = 9;

    /// <summary>Degrees by which it turns for each unit of its way.</summary>
    private const float Roll = 70;

    private Body2D body = null!;

    public ControllerTennis game { get; set; } = null!;

    public float minimumSpeedx { get; set; }

    /// <summary>Off the lawn.</summary>
    public AudioClip hitWallsSound { get; set; } = null!;

    /// <summary>Off the line of flags that closes the court above.</summary>
    public AudioClip HitFlagsSound { get; set; } = null!;

    /// <summary>What is seen of it. It glides to where the ball has been put.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>Pulses before a serve.</summary>
    public Scala graphics { get; set; } = null!;

    public Shaker Shaker { get; set; } = null!;

    public Transform Seam { get; set; } = null!;

    public TrailRenderer trail { get; set; } = null!;

    public TrailRenderer trailCrit { get; set; } = null!;

    /// <summary>Nobody strikes twice.</summary>
    public PlayerTennis? LastStriker { get; private set; }

    public Vector2 Position => body.Position;

    public Vector2 Velocity => body.Velocity;

    /// <summary>In play: neither waiting nor frozen.</summary>
    public bool IsFlying { get; private set; }

    public void WaitAt(Vector2 place)
    {
        Freeze();
        trail.Clear();
        trailCrit.Clear();
        body.Position = place;
        startingY = game.Transform.Position.Y;
        graphics.isPlaying = true;
        LastStriker = null;
        TarselTween.Scala(Look, 1, PopTime).SetFrom(0f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>Goes to where a racket strikes it, without a visible jump.</summary>
    public void Meet(Vector2 place)
    {
        var way = Position - place;
        body.Position = place;
        Look.Transform.LocalPosition = way.ToVector3();
        TarselTween.Muovi(Look, Vector3.Zero, GlideTime).SetLocalCoordinate();
    }

    /// <summary>Stays where it is until it flies again.</summary>
    public void Freeze()
    {
        IsFlying = false;
        body.Kind = BodyKind.Kinematic;
        body.Velocity = Vector2.Zero;
        trail.Emitting = trailCrit.Emitting = false;
    }

    public void Fly(Vector2 velocity, PlayerTennis striker, bool isSmash)
    {
        IsFlying = true;
        LastStriker = striker;
        graphics.isPlaying = false;
        graphics.Transform.LocalScale = Vector3.One;
        trail.Emitting = !isSmash;
        trailCrit.Emitting = isSmash;
        body.Kind = BodyKind.Dynamic;
        body.Velocity = velocity;
    }

    protected override void OnCreated() => body = Get<Body2D>()!;

    protected override void OnPhysicsStep() => SimulatePath();

    protected override void OnLateFrame()
    {
        if (!IsFlying) return;
        var velocity = body.Velocity;
        if (MathF.Abs(velocity.X) < minimumSpeedx) body.Velocity = velocity with { X = velocity.X < 0 ? -minimumSpeedx : minimumSpeedx };
        Seam.LocalAngle -= Roll * velocity.X * Clock.Delta;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = MathF.Abs(contact.RelativeVelocity.Y);
        if (contact.Object == game.topCollider) HitFlagsSound.PlayHit(speed, LoudestBounce);
        else if (contact.Normal.Y > 0.5f)
        {
            hitWallsSound.PlayHit(speed, LoudestBounce);
            Effects.Dust(contact.Point.ToVector3(), Palette.Floors.Mint.Lip, 0.6f * speed / LoudestBounce, TennisTemplate.DustOrder);
        }
    }
}
