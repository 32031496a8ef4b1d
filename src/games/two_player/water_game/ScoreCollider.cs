namespace Corvane.Lumira.WaterGame;

/// <summary>One of a hoop's two openings: the rim, or the end of the net.</summary>
public sealed class ScoreCollider : Component
{
    public bool isTopCollider { get; set; }

    public ControllerWaterGame waterGame { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<BallWaterGame>() is not { } ball) return;
        if (!isTopCollider) waterGame.OnTriggerEnterBottom(ball);
        else if (ball.Transform.Position.Y > Transform.Position.Y) waterGame.OnTriggerEnterTop(ball);
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (isTopCollider && other.Owner.Get<BallWaterGame>() is { } ball) waterGame.OnTriggerExitTop(ball);
    }
}
