using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>
/// A brick-breaking duel. The field lies along the x axis: red defends its left end, blue its right one. A ball that
/// gets past the life blocks to an end counts for the other side, and the next rally has other blocks.
/// </summary>
public sealed partial class ControllerArkanoid : LevelController
{
    private const float FirstServeDelay = 2;
    private const float GoalDepth = 0.5f;
    private const float GoalX = 4.5f;
    private const float GoalWordX = 3.2f;
    private const float SlowestBounce = 0.1f;

    private static readonly StringaTradotta Goal = new("Goal!");

    /// <summary>Where no ball can get but by accident.</summary>
    private static readonly Vector2 Outside = new(6.5f, 3.2f);

    private bool currentWallOpen = true;

    /// <summary>A ball waits on the paddle, which launches it after the delay.</summary>
    public void Serve(float delay, PlayerArkanoid player)
    {
        var served = ball.Instantiate(Owner, item => item.Transform.Position = ballServPos[player.team.Side].Position);
        var waiting = served.Get<BallArkanoid>()!;
        waiting.game = this;
        waiting.currentVelocity = startingShotPower;
        waiting.WaitOn(player);
        TarselTween.DelayedCall(served, () => Launch(waiting, player), delay);
    }

    /// <summary>The rally is over: every ball dissolves where it is, also one that waits for its launch.</summary>
    public void StopBalls()
    {
        foreach (var stopped in Owner.GetAllInChildren<BallArkanoid>()) stopped.Dissolve();
    }

    public void RemoveAllBalls()
    {
        foreach (var removed in Owner.GetAllInChildren<BallArkanoid>()) removed.Owner.Destroy();
    }

    /// <summary>Whole blocks in a new layout, and at least one life in every life block.</summary>
    public void ResetGame()
    {
        TarselFramework.DestroyChildren(spawnedPowerUpsParent.Owner);
        foreach (var layout in layOutRandomizer.Transform.Children)
        {
            foreach (var block in layout.Children) block.Owner.Active = true;
        }

        bluePlayer.PowerUp(PowerUpsArkanoid.powerUpType.ResetHpBlock, 0, 0, playSound: false);
        redPlayer.PowerUp(PowerUpsArkanoid.powerUpType.ResetHpBlock, 0, 0, playSound: false);
        layOutRandomizer.Randomize();
        foreach (var player in players) player.Show(Mood.Awake);
    }

    /// <summary>A goal shakes the court, and everybody shows what they think of it.</summary>
    /// <param name="height">Where the ball went in.</param>
    public void Celebrate(PlayerArkanoid scorer, float height)
    {
        PlayScoringSound();
        var way = scorer.Transform.LocalScale.X;
        var place = new Vector3(way * GoalX, height, 0);
        gameCamera.Push(new Vector2(2 * way, 0));
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, place, Color.Black, 1.3f, orderLayer: 60);
        Effects.Confetti(place);
        Effects.Confetti(Vector3.Zero, 1.4f);
        Effects.Announce(new Vector3(way * GoalWordX, 0, 0), Goal, scorer.team.Side.Colors, 0.65f);
        scorer.Rejoice();
        scorer.opponent.Show(Mood.Ouch);
    }

    public void PlayScoringSound() => soundGoal.Play();

    /// <summary>The two walls slide to the field's sides, or meet in its middle.</summary>
    public void OpenWall(bool open)
    {
        currentWallOpen = open;
        Slide(botBackgroundWall, dynamicObjectsBotEdge);
        Slide(topBackgroundWall, dynamicObjectsTopEdge);

        void Slide(SceneObject wall, Transform edge) =>
            TarselTween.MuoviY(wall, open ? edge.Position.Y : 0, wallOpenAndCloseDuration)
                .SetCurvaAnimazione(open ? wallOpenCurve : wallCloseCurve);
    }

    /// <summary>Puts the goal walls behind the two ends of the view.</summary>
    public void SetColliderPositionsToScreen()
    {
        scoringColliderBlue.Position = gameCamera.ViewportToWorld(new Vector2(0.5f, 1)) + new Vector3(GoalDepth, 0, 0);
        scoringColliderRed.Position = gameCamera.ViewportToWorld(new Vector2(0.5f, 0)) - new Vector3(GoalDepth, 0, 0);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Physics2D.BounceThreshold = SlowestBounce;
        currentScale = redPlayer.Transform.LocalScale.X;
        if (powerUpsArkanoidDropChanceForEachPower.Sum() != 100)
        {
            throw new ArgumentOutOfRangeException(
                nameof(powerUpsArkanoidDropChanceForEachPower), powerUpsArkanoidDropChanceForEachPower, "drop chances do not sum to 100");
        }

        bluePlayer.InitPlayer();
        redPlayer.InitPlayer();
        SetColliderPositionsToScreen();
        Serve(FirstServeDelay, redPlayer);
        Serve(FirstServeDelay, bluePlayer);
        ResetGame();
    }

    protected override void OnPhysicsStep()
    {
        if (Side.Blue.IsComputer && FindClosestBall() is { } closest) bluePlayer.PlayBot(closest);
        if (isWallOpen != currentWallOpen) OpenWall(isWallOpen);
        ServeLostBalls();
    }

    private void Launch(BallArkanoid launched, PlayerArkanoid player)
    {
        soundSendingOutBall.Play();
        launched.Release();
        player.HitBall(launched);
    }

    /// <summary>The ball that blue should care for most, among those before its paddle.</summary>
    private BallArkanoid? FindClosestBall()
    {
        BallArkanoid? closest = null;
        var balls = activeBallObjects.Transform.Children;
        for (var i = 0; i < balls.Count; i++)
        {
            var candidate = balls[i].Owner.Get<BallArkanoid>()!;
            if (candidate.Position.X > bluePlayer.Transform.Position.X) continue;
            if (closest is null || (candidate.Position.X > closest.Position.X && candidate.Velocity.X > 0.1f)) closest = candidate;
        }

        return closest;
    }

    /// <summary>A ball that has left the field comes back to whoever struck it last.</summary>
    private void ServeLostBalls()
    {
        var balls = activeBallObjects.Transform.Children;
        for (var i = balls.Count - 1; i >= 0; i--)
        {
            var candidate = balls[i].Owner.Get<BallArkanoid>()!;
            if (MathF.Abs(candidate.Position.X) < Outside.X && MathF.Abs(candidate.Position.Y) < Outside.Y) continue;
            Serve(startShotDelay, candidate.lastPlayerHit!);
            candidate.Owner.Destroy();
        }
    }
}
