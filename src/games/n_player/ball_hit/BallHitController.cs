using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BallHit;

/// <summary>
/// A paddling pool with a beach ball between two rubber ducks. They turn without stop, and spit when they are told to, but
/// only while they face the pool. Whoever gets the ball past the other duck scores.
/// </summary>
public sealed class BallHitController : LevelController
{
    private const float FinalPace = 0.8f;
    private const float HopHeight = 0.12f;

    /// <summary>From a goal until the ducks turn back.</summary>
    public float timeToRestartMatch { get; set; }

    /// <summary>What the ball needs to come back, and the ducks to turn back.</summary>
    public float timeToReArmCannon { get; set; }

    public float winScreenCallbackTime { get; set; } = 1.2f;

    public CannonSettings redCannon { get; set; } = null!;

    public CannonSettings blueCannon { get; set; } = null!;

    public CannonMovementHandler cannonMovementHandler { get; set; } = null!;

    public BeachBallHandler beachBallHandler { get; set; } = null!;

    public Camera gameCamera { get; set; } = null!;

    public Lifeguard Lifeguard { get; set; } = null!;

    /// <summary>The ball has slipped past a duck.</summary>
    public void ConfirmGoal(Player scorer)
    {
        var side = scorer.Side;
        if (AddPoints(side)) EndMatch(winScreenCallbackTime);
        gameCamera.Push(new Vector2(0, side.Forward));
        Lifeguard.Notice();
        if (gameWon)
        {
            SlowMotion.Start(FinalPace);
            Celebrate(side, HopHeight);
            Effects.Confetti(CannonOf(side).Transform.Position, size: 2.5f);
            CannonOf(side.Other).Duck.LoseAir();
        }
        else
        {
            CannonOf(side).Duck.Rejoice();
        }

        CannonOf(side.Other).Duck.GetDizzy(lasts: gameWon);
    }

    /// <summary>The ball comes back, and then both ducks face it.</summary>
    public void RestartMatch()
    {
        if (gameWon) return;
        beachBallHandler.ResetBallOnCenter();
        TarselTween.DelayedCall(Owner, () => cannonMovementHandler.RestartMatch(timeToReArmCannon), timeToRestartMatch);
    }

    private CannonSettings CannonOf(Side side) => side == Side.Red ? redCannon : blueCannon;
}
