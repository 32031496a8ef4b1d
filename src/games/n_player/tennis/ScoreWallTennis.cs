using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tennis;

/// <summary>The tree at an end of the court, in which missed balls get stuck.</summary>
public sealed class ScoreWallTennis : Component
{
    private const float PauseAfterPoint = 1;

    public ControllerTennis game { get; set; } = null!;

    /// <summary>Who scores here.</summary>
    public Player opponent { get; set; }

    public Tree Tree { get; set; } = null!;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (!contact.Object.TryGet(out BallTennis? ball) || !ball.IsFlying) return;
        ball.Freeze();
        game.Score(opponent);
        Tree.Catch(ball.Position);
        if (!game.gameWon) TarselTween.DelayedCall(Owner, () => game.Serve(game.serveDelay), PauseAfterPoint);
    }
}
