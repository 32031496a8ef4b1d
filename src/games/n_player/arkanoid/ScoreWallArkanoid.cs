using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>The goal behind a player's life blocks.</summary>
public sealed class ScoreWallArkanoid : Component
{
    public ControllerArkanoid game { get; set; } = null!;

    /// <summary>Who scores here.</summary>
    public Player opponent { get; set; }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        // Balls that dissolve count no more: only the first one of a rally does.
        if (!contact.Object.TryGet(out BallArkanoid? ball) || ball.IsKinematic) return;
        if (game.AddPoints(opponent.Side)) game.EndMatch(game.vitoryScreenDelay);
        ball.Owner.Destroy();
        game.StopBalls();
        game.Celebrate(game.players.First(player => player.team == opponent), contact.Point.Y);

        if (game.gameWon) return;
        TarselTween.DelayedCall(Owner, () => game.isWallOpen = false, game.delayBetweenScoreAndWallClose);
        TarselTween.DelayedCall(Owner, BeginRally, game.delayBetweenScoreAndWallClose + game.wallOpenAndCloseDuration);
    }

    private void BeginRally()
    {
        game.isWallOpen = true;
        game.RemoveAllBalls();
        game.ResetGame();
        game.Serve(game.startShotDelay, game.bluePlayer);
        game.Serve(game.startShotDelay, game.redPlayer);
    }
}
