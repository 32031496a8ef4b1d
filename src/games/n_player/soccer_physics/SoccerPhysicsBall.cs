namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>The ball of one sport. It never lies still, and what it hits sends it off.</summary>
public sealed class SoccerPhysicsBall : Component
{
    private const float ballMassAfterBasket = 2;
    private const float LoudestHit = 9;
    private const float KickBurst = 0.7f;

    /// <summary>Seconds before the same thing is heard again.</summary>
    private const float audioRepeatDelay = 0.08f;

    private readonly Dictionary<AudioClip, float> audioRecord = [];
    private Body2D myRigidbody2D = null!;
    private Material2D myPhysicsMaterial = null!;
    private bool hasTouchedTheFloor;
    private bool hasEnteredNet;

    public SoccerPhysicsController soccerPhysicsController { get; set; } = null!;

    public float ballMinimumXSpeed { get; set; }

    /// <summary>Below it the ball keeps hopping.</summary>
    public float groundLimit { get; set; }

    public float ballMinimumYSpeed { get; set; }

    public float ballXMaxVelocity { get; set; }

    public float ballYMaxVelocity { get; set; }

    /// <summary>Speed that a body gives it, beside the bounce; a soft one takes some.</summary>
    public float playerBounceCoef { get; set; }

    /// <summary>Speed that a foot that does not aim gives it, beside the bounce.</summary>
    public float playerFootBounceCoef { get; set; }

    /// <summary>From the first speed on it bounces less, and from the second on the least.</summary>
    public Vector2 fallVelocityRange { get; set; }

    /// <summary>Its bounce when it falls fast, and when it falls slowly.</summary>
    public Vector2 bouncinessRange { get; set; }

    public AudioClip ballHitPlayerSound { get; set; } = null!;

    public AudioClip KickSound { get; set; } = null!;

    public AudioClip ballHitFloorSound { get; set; } = null!;

    public AudioClip ballHitPostSound { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>Shows whose kick it follows.</summary>
    public TrailRenderer Trail { get; set; } = null!;

    public Vector2 Position => myRigidbody2D.Position;

    public Vector2 Velocity { get => myRigidbody2D.Velocity; set => myRigidbody2D.Velocity = value; }

    public void WaitAt(Vector2 place) => myRigidbody2D.Position = place;

    public void KickOff(float speed)
    {
        myRigidbody2D.Kind = BodyKind.Dynamic;
        myRigidbody2D.Velocity = new Vector2(speed, 0);
    }

    /// <summary>Sinks into the basket.</summary>
    public void EnterNet()
    {
        hasEnteredNet = true;
        myRigidbody2D.Velocity = new Vector2(0, -1);
        myRigidbody2D.Mass = ballMassAfterBasket;
    }

    /// <summary>Turns a kick towards the goal, as far as the game helps.</summary>
    public void AimAssistedKick(Side side)
    {
        var doubleGravity = 2 * MathF.Abs(Physics2D.Gravity.Y) * myRigidbody2D.GravityScale;
        var way = (soccerPhysicsController.GetGoal(side).Pivot.Position2D - Position) * doubleGravity;
        if (way.Y < 0) return;
        var desired = new Vector2(MathF.CopySign(MathF.Sqrt(MathF.Abs(way.X)), way.X), MathF.Sqrt(way.Y));
        Velocity = Vector2.Lerp(Velocity, desired, Math.Clamp(soccerPhysicsController.GetAimAssistRatio(), 0, 1));
    }

    protected override void OnCreated()
    {
        myRigidbody2D = Get<Body2D>()!;
        myPhysicsMaterial = myRigidbody2D.Material!;
    }

    protected override void OnPhysicsStep()
    {
        if (hasTouchedTheFloor && !hasEnteredNet) KeepBallMoving();
        EvaluateBounciness();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        if (contact.Object.Get<SoccerPhysicsEntity>() is { } figure) HitFigure(figure, contact.Point.ToVector3(), contact.Normal, speed);
        else if (SoccerPhysicsFloor.IsIn(contact)) HitFloor(speed);
        else PlayAudio(ballHitPostSound, speed);
        hasTouchedTheFloor = true;
    }

    private void HitFigure(SoccerPhysicsEntity figure, Vector3 place, Vector2 normal, float speed)
    {
        var isKick = figure.HasFootAt(Position);
        if (isKick && !figure.isBot) AimAssistedKick(figure.Side);
        else Velocity += (isKick ? playerFootBounceCoef : playerBounceCoef) * normal;
        Trail.StartColor = (isKick ? figure.Side.Colors.Base : Color.White).WithAlpha(0.6f);
        PlayAudio(isKick ? KickSound : ballHitPlayerSound, speed);
        if (isKick) VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, place, Color.Black, KickBurst, SoccerPhysicsTemplate.BurstOrder);
        figure.Feel(speed);
    }

    private void HitFloor(float speed)
    {
        PlayAudio(ballHitFloorSound, speed);
        var place = (Position with { Y = SoccerPhysicsTemplate.Ground }).ToVector3();
        Effects.Dust(place, Palette.Floors.Butter.Lip, MathF.Min(1, speed / LoudestHit), SoccerPhysicsTemplate.DustOrder);
        if (!hasTouchedTheFloor) Velocity = Velocity with { X = Randomness.Value < 0.5f ? -ballMinimumXSpeed : ballMinimumXSpeed };
    }

    private void KeepBallMoving()
    {
        var (x, y) = (Velocity.X, Velocity.Y);
        if (soccerPhysicsController.canTap)
        {
            if (MathF.Abs(x) < ballMinimumXSpeed) x += x < 0 ? -ballMinimumXSpeed : ballMinimumXSpeed;
            if (MathF.Abs(y) < ballMinimumYSpeed && Position.Y < groundLimit) y += ballMinimumYSpeed;
        }

        Velocity = new Vector2(Math.Clamp(x, -ballXMaxVelocity, ballXMaxVelocity), Math.Clamp(y, -ballYMaxVelocity, ballYMaxVelocity));
    }

    private void EvaluateBounciness()
    {
        var (slow, fast) = (fallVelocityRange.X, fallVelocityRange.Y);
        var share = Math.Clamp((MathF.Abs(Velocity.Y) - slow) / (fast - slow), 0, 1);
        myPhysicsMaterial.Bounce = float.Lerp(bouncinessRange.Y, bouncinessRange.X, share);
    }

    private void PlayAudio(AudioClip clip, float speed)
    {
        if (!soccerPhysicsController.canTap || Clock.Now - audioRecord.GetValueOrDefault(clip, float.NegativeInfinity) <= audioRepeatDelay) return;
        audioRecord[clip] = Clock.Now;
        clip.PlayHit(speed, LoudestHit);
    }
}
