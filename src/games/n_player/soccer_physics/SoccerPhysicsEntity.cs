namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>
/// A roly-poly with one leg: it rocks, gets up by itself, and leaps the way it leans. Whoever derives it says when it leaps
/// and kicks.
/// </summary>
public abstract class SoccerPhysicsEntity : Component
{
    /// <summary>The share of a leap that is left to one that lies.</summary>
    private const float LeastUprightness = 0.15f;

    private const float HardHit = 5;
    private const float LoudestLanding = 7;

    private Vector2 startPosition;
    private float startArmAngle;
    private float armRotationSpeedValue;
    private bool isGlad;

    public SoccerPhysicsController soccerPhysicsController { get; set; } = null!;

    public Side Side { get; set; }

    public virtual bool isBot => false;

    /// <summary>How far its arms wave, in degrees.</summary>
    public float armRotationAngle { get; set; }

    /// <summary>How fast they do, at least and at most.</summary>
    public Vector2 armRotationSpeed { get; set; }

    /// <summary>The weakest and the strongest leap in each sport.</summary>
    public Dictionary<SoccerPhysicsMode, Vector2> JumpForces { get; set; } = [];

    /// <summary>Degrees a second with which it begins to rock.</summary>
    public float initialAngularSpeed { get; set; }

    /// <summary>Seconds from one leap to the next.</summary>
    public float jumpCooldown { get; set; }

    /// <summary>How strongly it gets up: the degrees a second that it gains each second while it stands on its head.</summary>
    public float alignForce { get; set; }

    /// <summary>How much a leap may turn it.</summary>
    public float jumpAngularForce { get; set; }

    public Transform legPivot { get; set; } = null!;

    public Transform Boot { get; set; } = null!;

    /// <summary>From the middle of its boot to that of a ball that it kicks, at most.</summary>
    public float KickReach { get; set; }

    public Transform rightArmPivot { get; set; } = null!;

    public Transform leftArmPivot { get; set; } = null!;

    public Figure Look { get; set; } = null!;

    public AudioClip playerJumpSound { get; set; } = null!;

    /// <summary>The sound of its heavy bottom on the floor.</summary>
    public AudioClip LandingSound { get; set; } = null!;

    public bool isGrounded { get; private set; }

    /// <summary>It has been told to leap, and does so as soon as it can.</summary>
    protected bool isJumping { get; set; }

    protected float jumpCooldownCount { get; set; }

    /// <summary>From 0, hanging, to -90, raised as high as it goes.</summary>
    protected float legAngle
    {
        get;
        set
        {
            field = value;
            legPivot.LocalAngle = -Side.Forward * value;
        }
    }

    protected Body2D myRigidbody { get; private set; } = null!;

    protected bool CanLeap => isGrounded && !isJumping && jumpCooldownCount < 0;

    /// <summary>Play begins: it starts to rock.</summary>
    public void Initialize() => myRigidbody.AngularVelocity = Randomness.Range(-initialAngularSpeed, initialAngularSpeed);

    /// <summary>Back to its place.</summary>
    public virtual void Reset()
    {
        StopSequences();
        myRigidbody.Position = startPosition;
        myRigidbody.Angle = 0;
        myRigidbody.Velocity = Vector2.Zero;
        myRigidbody.AngularVelocity = 0;
        legAngle = 0;
        isJumping = false;
        WatchBall();
    }

    /// <summary>A ball there that touches it is kicked.</summary>
    public bool HasFootAt(Vector2 place) => Vector2.Distance(Boot.Position2D, place) < KickReach;

    /// <summary>A ball has hit it.</summary>
    public void Feel(float speed)
    {
        if (speed > HardHit) Look.Squash();
    }

    /// <summary>Somebody has scored. After the last goal the winners leap on and on.</summary>
    public void React(bool isGlad, bool isLast)
    {
        Look.Eyes.Show(isGlad ? Mood.Hooray : Mood.Ouch, seconds: 1);
        if (!isLast) return;
        Look.Eyes.Mood = isGlad ? Mood.Hooray : Mood.Ouch;
        this.isGlad = isGlad;
    }

    protected override void OnCreated()
    {
        myRigidbody = Get<Body2D>()!;
        startPosition = Transform.Position2D;
        startArmAngle = rightArmPivot.LocalAngle;
        armRotationSpeedValue = Randomness.Range(armRotationSpeed);
    }

    protected override void OnFirstFrame() => WatchBall();

    protected override void OnFrame()
    {
        jumpCooldownCount -= Clock.Delta;
        if (isGlad && CanLeap) Leap();
        if (!soccerPhysicsController.canTap) return;
        Play();
        RotateArms();
    }

    protected override void OnPhysicsStep()
    {
        if (!isGrounded) return;
        myRigidbody.AngularVelocity -= Rotations.Difference(0, myRigidbody.Angle) / 180 * alignForce * Clock.Delta;
        if (isJumping) Leap();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (SoccerPhysicsFloor.IsIn(contact)) LandingSound.PlayHit(MathF.Abs(contact.RelativeVelocity.Y), LoudestLanding);
    }

    protected override void OnCollisionStayed(Contact2D contact)
    {
        if (SoccerPhysicsFloor.IsIn(contact)) isGrounded = true;
    }

    protected override void OnCollisionEnded(Contact2D contact)
    {
        if (SoccerPhysicsFloor.IsIn(contact)) isGrounded = false;
    }

    /// <summary>In every frame in which play goes on.</summary>
    protected abstract void Play();

    protected void Leap()
    {
        isJumping = false;
        playerJumpSound.Play(randomPitch: 0.1f, volume: 0.5f);
        var up = myRigidbody.Transform.Up.ToVector2();
        var force = Randomness.Range(JumpForces[soccerPhysicsController.Mode]) * Math.Clamp(up.Y, LeastUprightness, 1);
        myRigidbody.AddForce(force * up, ForceKind.Impulse);
        myRigidbody.AddTorque(Randomness.Range(-jumpAngularForce, jumpAngularForce), ForceKind.Impulse);
        jumpCooldownCount = jumpCooldown;
    }

    private void RotateArms()
    {
        var angle = MathF.Sin(Clock.Now * armRotationSpeedValue) * armRotationAngle;
        leftArmPivot.LocalAngle = -startArmAngle + angle;
        rightArmPivot.LocalAngle = startArmAngle - angle;
    }

    private void WatchBall() => Look.Eyes.Target = soccerPhysicsController.ball.Transform;
}
