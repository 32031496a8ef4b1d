/*
 * Drives a runner by a few flags and a pace, from which OnPhysicsStep works out its velocity. Jump
 * only turns isGoingUp and sets isJumping; FeelGround ends the leap once the probe on the new side
 * touches something in groundMask. The game's events switch it between waiting, running and
 * frozen, and OnLeftView reports its loss, after which it stays dead until ResetState.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GravityRun;

/// <summary>Runs along the track on one of its walls. All it can do is leap to the other one.</summary>
public abstract class GravityRunEntity : Component
{
    private readonly GravityRunPace pace = new();
    private Body2D body = null!;
    private Vector3 startPosition;
    private bool isFrozen;

    public GravityRunController game { get; set; } = null!;

    public Player myPlayer { get; set; }

    /// <summary>It begins on the upper wall.</summary>
    public bool startUpsideDown { get; set; }

    public Transform footTransform { get; set; } = null!;

    public Transform headTransform { get; set; } = null!;

    public AudioClip jumpSound { get; set; } = null!;

    public AudioClip deathSound { get; set; } = null!;

    public bool isGrounded { get; private set; }

    /// <summary>On its way to the other wall.</summary>
    public bool isJumping { get; private set; }

    /// <summary>The upper wall is its ground.</summary>
    public bool isGoingUp { get; private set; }

    public bool isDead { get; private set; }

    public bool hasRoundStarted { get; private set; }

    public float currentXVelocity => pace.Speed;

    /// <summary>Along the track (x) and to the upper wall (y), in units a second.</summary>
    public Vector2 Velocity { get; private set; }

    protected Vector2 Ahead => Transform.Right.ToVector2();

    /// <summary>Towards the wall that it stands on.</summary>
    protected Vector2 Down => Transform.Up.ToVector2() * (isGoingUp ? 1 : -1);

    public virtual void Jump()
    {
        // isGrounded dates from the last physics step, so a second call before the next one is
        // stopped by isJumping alone.
        if (!hasRoundStarted || isDead || !isGrounded || isJumping) return;
        jumpSound.Play(randomPitch: 0.08f);
        isGoingUp = !isGoingUp;
        isJumping = true;
    }

    protected override void OnCreated()
    {
        body = Get<Body2D>()!;
        startPosition = Transform.LocalPosition;
    }

    protected override void OnEnabled()
    {
        game.OnRoundStart += HandleRoundStart;
        game.OnRoundReset += ResetState;
        game.OnRoundEnd += HandleRoundEnd;
        game.Track.OnTrackChange += HandleVelocityChange;
    }

    protected override void OnDisabled()
    {
        game.OnRoundStart -= HandleRoundStart;
        game.OnRoundReset -= ResetState;
        game.OnRoundEnd -= HandleRoundEnd;
        game.Track.OnTrackChange -= HandleVelocityChange;
    }

    protected override void OnPhysicsStep()
    {
        // Comes before the velocity, which depends on isGrounded and isJumping, and runs even
        // while the runner is dead or frozen.
        FeelGround();
        if (isDead || isFrozen) return;
        pace.Step();
        Velocity = new Vector2(pace.Speed, VelocityAcross());
        body.Velocity = Ahead * Velocity.X + Transform.Up.ToVector2() * Velocity.Y;
    }

    /// <summary>It was held up, or fell past a wall.</summary>
    protected override void OnLeftView()
    {
        if (isDead || !hasRoundStarted || game.gameWon) return;
        isDead = true;
        body.Simulated = false;
        deathSound.Play(randomPitch: 0.05f);
        game.HandlePlayerDeath(this);
    }

    protected virtual void HandleVelocityChange(GravityRunTrackInfo info)
    {
        // Before the start the pace stays at 0, even if a track change is raised; HandleRoundStart
        // then takes the current speed at once.
        if (hasRoundStarted) pace.ChangeTo(info.speed, info.speedLerpDuration);
    }

    private void HandleRoundStart()
    {
        game.AddLivingPlayer(myPlayer);
        pace.Take(game.Track.currentTrackInfo.speed);
        hasRoundStarted = true;
    }

    /// <summary>Whoever has won stays where everybody sees it.</summary>
    private void HandleRoundEnd()
    {
        hasRoundStarted = false;
        // Keeps OnPhysicsStep from writing a velocity again; in mid-air VelocityAcross would
        // otherwise still give the leap or fall speed.
        isFrozen = true;
        pace.Take(0);
        body.Velocity = Vector2.Zero;
    }

    private void ResetState()
    {
        pace.Take(0);
        isDead = isJumping = hasRoundStarted = isFrozen = false;
        isGoingUp = startUpsideDown;
        body.Simulated = true;
        body.Velocity = Vector2.Zero;
        // Counted from the place stored in OnCreated, so offsets don't add up over the rounds.
        Transform.LocalPosition = startPosition + new Vector3(game.GetPlayerXOffset(myPlayer), 0, 0);
    }

    private void FeelGround()
    {
        // Jump has already turned isGoingUp, so during a leap this is the end that goes first: the
        // head on the way up, the feet on the way down.
        var probe = isGoingUp ? headTransform : footTransform;
        isGrounded = Physics2D.OverlapCircle(probe.Position2D, game.settings.footOverlapRadius, game.groundMask) is not null;
        if (isGrounded) isJumping = false;
    }

    private float VelocityAcross()
    {
        // A leap from the lower wall has isGoingUp and isJumping set and gives +yVelocity; running
        // off an edge of that wall sets neither and gives -fallVelocity.
        var speed = isJumping ? game.settings.yVelocity : isGrounded ? 0 : game.settings.fallVelocity;
        return isGoingUp ? speed : -speed;
    }
}
