namespace Corvane.NPlayers.GravityRun;

/// <summary>
/// The computer's runner. It looks ahead for what stands in its way and for gaps. Now and then it misses something, and
/// goes on missing it for a moment after it was hit.
/// </summary>
public sealed class GravityRunBot : GravityRunEntity
{
    /// <summary>Between two looks for a gap, along the track.</summary>
    private const float auxHoleRayXOffset = 1.2f;

    /// <summary>How far it looks ahead for what stands in its way (x), and for gaps (y).</summary>
    private Vector2 sight;

    /// <summary>None before the first one of a match, which it never misses.</summary>
    private SceneObject? lastCheckedObject;

    private bool shouldHitObstacle;
    private bool isRecovering;

    /// <summary>From its middle towards the ground, to find a gap.</summary>
    public float holeCheckRaycastDistance { get; set; }

    /// <summary>Around <see cref="collisionCheckTransform"/>, where it feels that it was hit.</summary>
    public float collisionCheckRadius { get; set; }

    public Transform collisionCheckTransform { get; set; } = null!;

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (!hasRoundStarted || isDead) return;
        CheckCollision();
        if (!isJumping) CheckHoles();
    }

    protected override void HandleVelocityChange(GravityRunTrackInfo info)
    {
        base.HandleVelocityChange(info);
        var goal = new Vector2(info.botHorizontalRaycastDistance, info.botVerticalRaycastXOffset);
        TarselTween.Valore(Owner, sight, goal, hasRoundStarted ? info.speedLerpDuration : 0)
            .SetCancellaTweenSimili().SetOnUpdate((Vector2 now) => sight = now);
    }

    private void CheckCollision()
    {
        if (shouldHitObstacle)
        {
            FeelHit();
            return;
        }

        if (Look(Transform.Position2D, Ahead, sight.X) is not { } hit) return;
        if (lastCheckedObject is not null && hit.Object != lastCheckedObject)
            shouldHitObstacle = Randomness.Value < game.difficultySetting.Pick(game.settings.chanceOfHittingObstacleEMH);
        lastCheckedObject = hit.Object;
        if (!shouldHitObstacle) Jump();
    }

    private void FeelHit()
    {
        if (isRecovering || Physics2D.OverlapCircle(collisionCheckTransform.Position2D, collisionCheckRadius, game.groundMask) is null) return;
        isRecovering = true;
        TarselTween.DelayedCall(
            Owner, () => isRecovering = shouldHitObstacle = false, game.difficultySetting.Pick(game.settings.recoveryDelayAfterHitEMH));
    }

    /// <summary>It leaps where the ground ends, unless it would fall onto more of it, and just before if nothing at all would stop its fall.</summary>
    private void CheckHoles()
    {
        var origin = Transform.Position2D + Ahead * sight.Y;
        var fall = Ahead * currentXVelocity + Down * game.settings.fallVelocity;
        var landing = Look(origin, Vector2.Normalize(fall), fall.Length());
        var isSafe = IsGap(origin) && IsGap(origin + Ahead * auxHoleRayXOffset)
            ? landing is { } ground && Vector2.Dot(ground.Normal, Down) < -0.99f
            : landing is not null;
        if (!isSafe) Jump();
    }

    private bool IsGap(Vector2 place) => Look(place, Down, holeCheckRaycastDistance) is null;

    private Hit2D? Look(Vector2 from, Vector2 way, float distance) => Physics2D.Raycast(from, way, distance, game.groundMask);
}
