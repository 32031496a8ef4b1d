namespace Corvane.Lumira.HappyBirds;

/// <summary>A bird, which falls down or up and flaps against it. The computer's follows a line to its gap.</summary>
public sealed class Bird : Component
{
    private Vector2 beginPosition;
    private Vector2 target;
    private float lastJumpTime;
    private bool jumping;

    public HappyBirdsController happyBirdsController { get; set; } = null!;

    public SpikeController spikeController { get; set; } = null!;

    public Giocatore color { get; set; }

    public Body2D rigidbody2d { get; set; } = null!;

    public BirdLook look { get; set; } = null!;

    /// <summary>It has touched something deadly in this round.</summary>
    public bool isPricked { get; private set; }

    public bool isDead { get; private set; }

    /// <summary>The computer flies it.</summary>
    public bool bot { get; set; }

    /// <summary>Slope in degrees of the line that the computer follows, which comes down to its gap.</summary>
    public float angle { get; set; }

    /// <summary>How far above the gap's middle the computer lets the bird rise; it counts twice.</summary>
    public float yOffset { get; set; }

    /// <summary>The computer's shortest pause between two flaps.</summary>
    public float jumpDelay { get; set; } = 0.025f;

    /// <summary>Draws that line.</summary>
    public bool debug { get; set; }

    /// <summary>1 for a bird that falls down and flaps upwards.</summary>
    private int Up => color.Side.Forward;

    /// <summary>Flies off, with a first flap of its own.</summary>
    public void Init()
    {
        rigidbody2d.Simulated = true;
        rigidbody2d.GravityScale = Up * happyBirdsController.gravity;
        look.hovers = false;
        Flap();
    }

    public void Flap()
    {
        jumping = true;
        look.Flap();
    }

    /// <summary>Goes with the next physics step to where the controller wants it.</summary>
    public void MoveTo(float x) =>
        rigidbody2d.Velocity = rigidbody2d.Velocity with { X = (x - rigidbody2d.Position.X) / Clock.PhysicsStep };

    /// <summary>Heads for the gap in these spikes that suits it best.</summary>
    public void SetTarget(bool[] pattern) => target = spikeController.GetTargetPosition(pattern, rigidbody2d.Position);

    /// <summary>Above it, the computer flaps.</summary>
    public float GetGuideHeight(float x)
    {
        var behind = MathF.Sign(happyBirdsController.currSpeed) * (x - target.X);
        return target.Y + 2 * yOffset + behind * MathF.Tan(float.DegreesToRadians(angle));
    }

    public void Die()
    {
        isDead = true;
        rigidbody2d.FreezeRotation = false;
        rigidbody2d.AngularVelocity = Randomness.Range(happyBirdsController.rotationOnDeath) * (Randomness.Range(0, 2) == 0 ? 1 : -1);
        rigidbody2d.GravityScale = Up * happyBirdsController.gravityAfterDead;
        look.Die();
    }

    /// <summary>Stays where it is, and is glad.</summary>
    public void Win()
    {
        Freeze();
        look.Win();
    }

    /// <summary>Back to its place, with all its feathers.</summary>
    public void ResetSettings()
    {
        Freeze();
        rigidbody2d.FreezeRotation = true;
        rigidbody2d.Velocity = Vector2.Zero;
        rigidbody2d.AngularVelocity = 0;
        Transform.Position2D = beginPosition;
        Transform.Angle = 0;
        target = Vector2.Zero;
        isPricked = isDead = jumping = false;
        look.Recover();
    }

    protected override void OnCreated()
    {
        beginPosition = Transform.Position2D;
        if (debug) new SceneObject("Guide", Transform.Parent?.Owner).Add<GuideLine>(line => line.bird = this);
    }

    protected override void OnPhysicsStep()
    {
        if (bot && happyBirdsController.canTap && ShouldJump())
        {
            lastJumpTime = Clock.Now;
            Flap();
        }

        if (jumping) rigidbody2d.Velocity = rigidbody2d.Velocity with { Y = Up * happyBirdsController.jumpForce };
        jumping = false;
        if (isDead) Bounce();
    }

    /// <summary>Everything that a bird can touch has prickles.</summary>
    protected override void OnTriggerEntered(Collider2D other) => isPricked = true;

    /// <summary>It is above its line and rises. How long it then hesitates depends on the difficulty.</summary>
    private bool ShouldJump()
    {
        if (Clock.Now < lastJumpTime + jumpDelay) return false;
        var position = rigidbody2d.Position;
        var chance = happyBirdsController.PrendiIntervalloDifficolta();
        var luck = Randomness.Value;
        return position.Y > GetGuideHeight(position.X) && rigidbody2d.Velocity.Y > 0 && luck >= chance.X && luck <= chance.Y;
    }

    private void Freeze() => rigidbody2d.Simulated = false;

    private void Bounce()
    {
        var end = (color.IsRosso() ? happyBirdsController.collideFloor : happyBirdsController.collideCeiling).Position.Y;
        var velocity = rigidbody2d.Velocity;
        if (Up * (rigidbody2d.Position.Y - end) >= 0 || Up * velocity.Y >= 0) return;
        rigidbody2d.Velocity = velocity with { Y = -happyBirdsController.bounceRatio * velocity.Y };
        look.Bounce();
    }
}
