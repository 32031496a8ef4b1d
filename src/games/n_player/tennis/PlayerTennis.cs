using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tennis;

/// <summary>A player, who rises with every flap and strikes whatever ball comes near.</summary>
public sealed partial class PlayerTennis : Component
{
    private const float WarmUpSpeed = 6;

    private Body2D rb = null!;
    private Vector2 speedBeforeFreeze;

    public Player team { get; set; }

    public PlayerTennis opponent { get; set; } = null!;

    public ControllerTennis game { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public Pig Look { get; set; } = null!;

    /// <summary>Upward speed after a flap.</summary>
    public float jumpForce { get; private set; }

    /// <summary>Against the easy, medium and hard computer.</summary>
    public Vector3 jumpForceEachDifficulty { get; set; }

    /// <summary>Feathers that a flap costs.</summary>
    public Particles jumpEffect { get; set; } = null!;

    public AudioClip FlapSound { get; set; } = null!;

    /// <summary>It hangs in the air with the ball that it has struck with the middle of its racket.</summary>
    public bool isFrozen { get; private set; }

    /// <summary>Upwards.</summary>
    public float Speed => rb.Velocity.Y;

    public void PrepareFor(Difficulty difficulty)
    {
        var (sizes, forces) = (game.rackeSizePerDifficulty, jumpForceEachDifficulty);
        jumpForce = Side.Blue.IsComputer ? difficulty.PickOnly(forces.X, forces.Y, forces.Z) : forces.Y;
        if (!Side.Blue.IsComputer) return;
        racket.LocalScale = new Vector3(difficulty.PickOnly(sizes.X, sizes.Y, sizes.Z));
        Look.Arm.LocalScale = racket.LocalScale;
    }

    public void Jump() => Rise(jumpForce);

    /// <summary>Shows what a tap will do.</summary>
    public void WarmUp() => Flap(WarmUpSpeed);

    protected override void OnCreated() => rb = Get<Body2D>()!;

    protected override void OnPhysicsStep()
    {
        if (team.Side.IsComputer) PlayBot();
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (!other.Owner.TryGet(out BallTennis? ball) || !ball.IsFlying || ball.LastStriker == this) return;
        ball.Meet(new Vector2(racketNet.Position.X + team.Side.Forward * HitDistance, ball.Position.Y));
        HitBall(ball, hitPower, 0);
    }

    private void Rise(float speed)
    {
        if (!game.gameWon && game.inited) Flap(speed);
    }

    private void Flap(float speed)
    {
        Look.Flap();
        jumpEffect.Play();
        FlapSound.Play(randomPitch: 0.04f, volume: 0.25f);
        var velocity = new Vector2(0, speed);
        if (isFrozen) speedBeforeFreeze = velocity;
        else rb.Velocity = velocity;
    }
}
