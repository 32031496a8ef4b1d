namespace Corvane.NPlayers.Throw;

/// <summary>
/// Leans towards whoever acts, follows the ball, and steps back for strong throws and high balls. Both snowmen always stay in view.
/// </summary>
public sealed class ThrowCamera : Component
{
    /// <summary>The share of the picture's height below the health bars.</summary>
    private const float FreeHeight = 0.84f;

    private const float LiftSpeed = 10;

    /// <summary>The share of the camera's way that the backdrop goes along.</summary>
    private const float Farness = 0.7f;

    private Transform? playerTarget;
    private Body2D? snowballTarget;
    private float? targetFOV;

    /// <summary>How far it sees to each side while no ball is high.</summary>
    private float usualFOV;

    /// <summary>How far its middle is raised by a high ball. The lower edge of the picture stays where it is.</summary>
    private float lift;

    public event Action? OnMovementCompleted;

    public Camera gameCamera { get; set; } = null!;

    public float smoothSpeedForSnowball { get; set; } = 50;

    public float smoothSpeedForPlayer { get; set; } = 5;

    public float smoothSpeedFOV { get; set; } = 5;

    /// <summary>How far it sees and goes to each side at rest. The nearer it comes, the farther it may go.</summary>
    public Vector2 Reach { get; set; }

    /// <summary>It steps back for a high ball. An upright window shows enough of the sky without that.</summary>
    public bool SeeksHighBall { get; set; }

    /// <summary>Lies over the picture, whatever the camera does.</summary>
    public Transform Overlay { get; set; } = null!;

    /// <summary>What is so far away that it follows the camera a little.</summary>
    public Transform Backdrop { get; set; } = null!;

    /// <summary>As much as the ball needs where it will be once the camera is there.</summary>
    private float NeededLift
    {
        get
        {
            if (!SeeksHighBall || snowballTarget is not { Destroyed: false } ball) return 0;
            var (height, usual) = (ball.Transform.Position.Y + ball.Velocity.Y / LiftSpeed, usualFOV * gameCamera.Aspect);
            return MathF.Max(0, (usual + height) / (2 * FreeHeight) - usual);
        }
    }

    /// <param name="fov">How far it sees to each side.</param>
    public void SetFOV(float fov, float duration)
    {
        targetFOV = null;
        TarselTween.Cancella(Owner, TweenKind.Valore);
        TarselTween.Valore(Owner, usualFOV, fov, duration).SetOnUpdate((float value) => usualFOV = value);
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
    }

    public void MoveCameraToTarget(ThrowPlayer player, float duration, bool triggerOnComplete)
    {
        RemoveFollowTarget();
        TarselTween.MuoviX(Owner, Limit(player.GetBodyPosition().X), duration).SetOnComplete(() =>
        {
            if (triggerOnComplete) OnMovementCompleted?.Invoke();
        });
    }

    protected override void OnCreated() => usualFOV = gameCamera.Size;

    protected override void OnPhysicsStep()
    {
        if (snowballTarget is { Destroyed: false } ball)
        {
            // It waits until the ball has passed it.
            var isBehind = (ball.Position.X - Transform.Position.X) * ball.Velocity.X >= 0;
            if (isBehind) Follow(ball.Position.X, smoothSpeedForSnowball);
        }
        else if (playerTarget is not null)
        {
            Follow(playerTarget.Position.X, smoothSpeedForPlayer);
        }
    }

    protected override void OnLateFrame()
    {
        if (targetFOV is { } target) usualFOV = TarselFramework.Lerpa(usualFOV, target, MathF.Min(Clock.Delta * smoothSpeedFOV, 1));
        lift = TarselFramework.Lerpa(lift, NeededLift, MathF.Min(Clock.Delta * LiftSpeed, 1));
        gameCamera.Size = usualFOV + lift / gameCamera.Aspect;
        Transform.Position = Transform.Position with { Y = lift };
        Overlay.LocalScale = new Vector3(gameCamera.Size);
        Backdrop.LocalPosition = Transform.LocalPosition * Farness;
        Backdrop.LocalScale = new Vector3(float.Lerp(1, gameCamera.Size / usualFOV, Farness));
    }

    private void Follow(float x, float smoothSpeed)
    {
        var place = Transform.Position;
        Transform.Position = place with { X = TarselFramework.Lerpa(place.X, Limit(x), MathF.Min(Clock.Delta * smoothSpeed, 1)) };
    }

    private float Limit(float x)
    {
        var reach = Reach.Y + MathF.Max(0, Reach.X - gameCamera.Size);
        return Math.Clamp(x, -reach, reach);
    }
}
