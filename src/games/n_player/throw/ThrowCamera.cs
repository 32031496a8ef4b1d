namespace Corvane.NPlayers.Throw;

/// <summary>
/// Leans towards whoever acts, follows the ball, and steps back for strong throws. Both snowmen stay in view, unless the ball
/// flies so high that it would leave it.
/// </summary>
public sealed class ThrowCamera : Component
{
    /// <summary>Above a high ball: there are the health bars.</summary>
    private const float Headroom = 1.2f;

    private const float TimeToComeDown = 0.2f;

    private Transform? playerTarget;
    private Body2D? snowballTarget;
    private float? targetFOV;

    public event Action? OnMovementCompleted;

    public Camera gameCamera { get; set; } = null!;

    public float smoothSpeedForSnowball { get; set; } = 50;

    public float smoothSpeedForPlayer { get; set; } = 5;

    public float smoothSpeedFOV { get; set; } = 5;

    /// <summary>How far it sees and goes to each side at rest. The nearer it comes, the farther it may go.</summary>
    public Vector2 Reach { get; set; }

    /// <summary>Lies over the picture, whatever the camera does.</summary>
    public Transform Overlay { get; set; } = null!;

    /// <summary>What is so far away that it follows the camera a little.</summary>
    public Transform Backdrop { get; set; } = null!;

    /// <param name="fov">How far it sees to each side.</param>
    public void SetFOV(float fov, float duration)
    {
        targetFOV = null;
        TarselTween.Cancella(Owner, TweenKind.Valore);
        TarselTween.Valore(Owner, gameCamera.Size, fov, duration).SetOnUpdate((float value) => gameCamera.Size = value);
    }

    /// <summary>Goes there softly.</summary>
    public void SetTargetFOV(float fov)
    {
        TarselTween.Cancella(Owner, TweenKind.Valore);
        targetFOV = fov;
    }

    public void SetSnowballTarget(Body2D target)
    {
        playerTarget = null;
        snowballTarget = target;
    }

    public void SetPlayerTarget(Transform target)
    {
        snowballTarget = null;
        playerTarget = target;
    }

    public void RemoveFollowTarget()
    {
        snowballTarget = null;
        playerTarget = null;
        TarselTween.MuoviY(Owner, 0, TimeToComeDown);
    }

    public void MoveCameraToTarget(ThrowPlayer player, float duration, bool triggerOnComplete)
    {
        RemoveFollowTarget();
        TarselTween.MuoviX(Owner, Limit(player.GetBodyPosition().X), duration).SetOnComplete(() =>
        {
            if (triggerOnComplete) OnMovementCompleted?.Invoke();
        });
    }

    protected override void OnPhysicsStep()
    {
        if (snowballTarget is { Destroyed: false } ball)
        {
            // It waits until the ball has passed it.
            var isBehind = (ball.Position.X - Transform.Position.X) * ball.Velocity.X >= 0;
            var height = MathF.Max(0, ball.Position.Y + Headroom - gameCamera.Size * gameCamera.Aspect);
            Follow(new Vector2(isBehind ? ball.Position.X : Transform.Position.X, height), smoothSpeedForSnowball);
        }
        else if (playerTarget is not null)
        {
            Follow(new Vector2(playerTarget.Position.X, 0), smoothSpeedForPlayer);
        }
    }

    protected override void OnLateFrame()
    {
        if (targetFOV is { } fov) gameCamera.Size = TarselFramework.Lerpa(gameCamera.Size, fov, MathF.Min(Clock.Delta * smoothSpeedFOV, 1));
        Overlay.LocalScale = new Vector3(gameCamera.Size);
        Backdrop.LocalPosition = Transform.LocalPosition * 0.7f;
    }

    private void Follow(Vector2 place, float smoothSpeed) => Transform.Position2D =
        Vector2.Lerp(Transform.Position2D, place with { X = Limit(place.X) }, MathF.Min(Clock.Delta * smoothSpeed, 1));

    private float Limit(float x)
    {
        var reach = Reach.Y + MathF.Max(0, Reach.X - gameCamera.Size);
        return Math.Clamp(x, -reach, reach);
    }
}
