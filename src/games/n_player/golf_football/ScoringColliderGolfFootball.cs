/*
 * Hands a ball that enters this trigger to game.Sink; colliders whose owner has no
 * BallGolfFootball are ignored.
 */
namespace Corvane.NPlayers.GolfFootball;

/// <summary>The hole.</summary>
public sealed class ScoringColliderGolfFootball : Component
{
    public ControllerGolfFootball game { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<BallGolfFootball>() is { } ball) game.Sink(ball);
    }
}
