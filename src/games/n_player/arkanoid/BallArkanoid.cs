namespace Corvane.NPlayers.Arkanoid;

/// <summary>A ball, which waits on a paddle first and then flies until it comes to a goal.</summary>
public sealed class BallArkanoid : Component
{
    /// <summary>A ball that goes farther in a physics step can jump over a paddle.</summary>
    private const float LongestWatchedWay = 0.5f;

    private Body2D body = null!;
    private Collider2D shape = null!;
    private Animator animator = null!;
    private LimitaVelocita limit = null!;
    private float timeXWasZero;

    public ControllerArkanoid game { get; set; } = null!;

    public TrailRenderer trailRed { get; set; } = null!;

    public TrailRenderer trailBlue { get; set; } = null!;

    /// <summary>Whose power-ups it frees.</summary>
    public PlayerArkanoid? lastPlayerHit { get; private set; }

    /// <summary>Its speed limit.</summary>
    public float currentVelocity { get => limit.velocitaMassima; set => limit.velocitaMassima = value; }

    /// <summary>In game time.</summary>
    public float lastTimeGotHitbyPaddle { get; private set; }

    public Vector2 Position => body.Position;

    public Vector2 Velocity => body.Velocity;

    /// <summary>It is not in play: it waits, or dissolves.</summary>
    public bool IsKinematic => body.Kind == BodyKind.Kinematic;

    /// <param name="state">Nobody's trail is 0, a player's has the player's number.</param>
    public void SetTrailState(int state)
    {
        if (state is < 0 or > 2) throw new ArgumentOutOfRangeException(nameof(state), state, "ball state not found");
        trailRed.Emitting = state == 1;
        trailBlue.Emitting = state == 2;
    }

    public void SetLastPlayerHit(PlayerArkanoid player)
    {
        lastPlayerHit = player;
        SetTrailState((int)player.team);
    }

    public void GetHitByPaddle() => lastTimeGotHitbyPaddle = Clock.Now;

    /// <summary>Rides on a paddle.</summary>
    public void WaitOn(PlayerArkanoid player)
    {
        SetTrailState(0);
        animator.Set("ShouldBlink", true);
        Transform.SetParent(player.Transform);
        body.Simulated = false;
        Stop();
    }

    public void Release()
    {
        Transform.SetParent(game.Transform);
        body.Simulated = true;
    }

    public void Fly(Vector2 velocity)
    {
        Transform.SetParent(game.activeBallObjects.Transform);
        animator.Set("ShouldBlink", false);
        body.Kind = BodyKind.Dynamic;
        body.Velocity = velocity;
    }

    /// <summary>Leaves the match where it is.</summary>
    public void Dissolve()
    {
        TarselTween.Cancella(Owner);
        shape.Enabled = false;
        Stop();
        SetTrailState(0);
        animator.Trigger("Dissolve");
    }

    protected override void OnCreated()
    {
        body = Get<Body2D>()!;
        shape = Get<Collider2D>()!;
        animator = Get<Animator>()!;
        limit = Get<LimitaVelocita>()!;
    }

    protected override void OnPhysicsStep()
    {
        if (IsKinematic) return;
        PushWhenStalled();
        MeetSkippedPaddles();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Tag == "Porta") game.soundBallhitWall.Play(randomPitch: 0.1f, volume: 0.7f);
        body.Velocity = ArkanoidRules.CorrectBounce(body.Velocity, game.minimumBallWallsReflectAngle, game.redirectAngleRate);
    }

    /// <summary>A ball that comes to neither player for too long gets a push along the field.</summary>
    private void PushWhenStalled()
    {
        timeXWasZero = MathF.Abs(body.Velocity.X) < game.ballMinimumSpeedx ? timeXWasZero + Clock.PhysicsStep : 0;
        if (timeXWasZero <= game.redirectBallWhenStuckAfterSeconds) return;
        body.AddForce(new Vector2((body.Velocity.X >= 0 ? 1 : -1) * game.ballMinimumSpeedx * 0.1f, 0));
    }

    /// <summary>A paddle that the ball would jump over in this step meets it before.</summary>
    private void MeetSkippedPaddles()
    {
        var way = body.Velocity * Clock.PhysicsStep;
        if (MathF.Abs(way.X) < LongestWatchedWay) return;
        foreach (var player in game.players)
        {
            if (player.IsBetween(body.Position, body.Position + way)) player.Meet(this);
        }
    }

    private void Stop()
    {
        body.Kind = BodyKind.Kinematic;
        body.Velocity = Vector2.Zero;
        body.AngularVelocity = 0;
    }
}
