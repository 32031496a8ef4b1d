using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Knows whether its wrestler stands, and makes it leap.</summary>
public sealed class WrestlerLeg : Component
{
    private const float LeastLift = 0.3f;

    /// <summary>How far the foot slips to either side, in degrees: no leap is quite like the last.</summary>
    private const float Slip = 20;

    /// <summary>After so many seconds on the ground, a leap that led nowhere is over.</summary>
    private const float StuckTime = 0.5f;

    private static float lastJumpTime;

    private int groundedCount;
    private float ownJumpTime;

    /// <summary>Raised when it jumps, with the impulse upwards.</summary>
    public event Action<float> OnJump = delegate { };

    public Player myPlayer { get; set; }

    /// <summary>Takes the impulse.</summary>
    public Body2D kneeRigidbody2D { get; set; } = null!;

    public Transform footTransform { get; set; } = null!;

    /// <summary>From a leap until the next landing.</summary>
    public bool isJumping { get; private set; }

    public bool isGrounded => groundedCount > 0;

    /// <summary>It shall leap in the next physics step.</summary>
    public bool tryJumping { get; set; }

    private static WrestleSettings Settings => WrestleController.instance.settings;

    protected override void OnEnabled() => WrestlerGroundCheck.OnGroundCheck += OnGroundCheck;

    protected override void OnDisabled() => WrestlerGroundCheck.OnGroundCheck -= OnGroundCheck;

    protected override void OnFirstFrame() => lastJumpTime = Clock.Now;

    protected override void OnPhysicsStep()
    {
        if (isJumping && isGrounded && Clock.Now > ownJumpTime + StuckTime) isJumping = false;
        if (!tryJumping || isJumping) return;
        tryJumping = false;
        if (isGrounded) Jump();
    }

    private void Jump()
    {
        isJumping = true;
        var isSimultaneous = Clock.Now <= lastJumpTime + Settings.maxJumpMinCooldown;
        var share = isSimultaneous ? Settings.simultaneousJumpMultiplier : 1;
        lastJumpTime = ownJumpTime = Clock.Now;

        footTransform.Angle += Randomness.Range(-Slip, Slip);
        var direction = myPlayer.Side.Forward;
        var along = share * footTransform.Right.X * Settings.positionalJumpForce.X * direction;
        var up = share * (MathF.Max(footTransform.Up.Y, LeastLift) * Settings.positionalJumpForce.Y + Settings.twoPlayersJumpForce);
        kneeRigidbody2D.AddForce(new Vector2(along, up), ForceKind.Impulse);
        OnJump(up);
        Settings.breathSoundOnJump.Play();
    }

    private void OnGroundCheck(bool isTouching, Player player)
    {
        if (player != myPlayer) return;
        groundedCount = Math.Max(groundedCount + (isTouching ? 1 : -1), 0);
        if (isTouching) isJumping = false;
    }
}
