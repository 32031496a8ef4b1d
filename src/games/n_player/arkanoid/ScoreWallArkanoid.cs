using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>The goal behind a player's life blocks.</summary>
public sealed class ScoreWallArkanoid : Component
{
    private const float EffectTime = 2;

    public ControllerArkanoid game { get; set; } = null!;

    /// <summary>Who scores here.</summary>
    public Player opponent { get; set; }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        // Balls that dissolve count no more: only the first one of a rally does.
        if (!contact.Object.TryGet(out BallArkanoid? ball) || ball.IsKinematic) return;
        game.IncreasePlayerScore(opponent, victoryScreenDelay: game.vitoryScreenDelay);
        var effect = game.scoreEffect.Instantiate(new Vector3(contact.Point, 0), game.Owner);
        TarselTween.DelayedCall(effect, effect.Destroy, EffectTime);
        game.gameCamera.Shake();
        ball.Owner.Destroy();
        game.PlayScoringSound();
        game.StopBalls();
        game.React(scorer: opponent);

        if (game.GetPlayerScore(opponent) >= game.scoreToWin) return;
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
