namespace Corvane.NPlayers.BallHit;

/// <summary>Brings back a ball that has left the pool.</summary>
public sealed class BallSafeguard : Component
{
    private BeachBallHandler ball = null!;
    private bool ballHasLeft;

    public Rect Pool { get; set; }

    /// <summary>At the upper and at the lower end. Beyond them the ball has gone through the goal.</summary>
    public GoalBehaviour[] Goals { get; set; } = [];

    protected override void OnCreated() => ball = Get<BeachBallHandler>()!;

    protected override void OnFrame()
    {
        if (!ball.game.inited || ball.game.gameWon) return;
        var place = Transform.Position2D;
        var isOutside = !Pool.Contains(place);
        if (isOutside && !ballHasLeft) BallOutsideOfPoolHandler(place);
        ballHasLeft = isOutside;
    }

    private void BallOutsideOfPoolHandler(Vector2 place)
    {
        if (place.X <= Pool.X || place.X >= Pool.Right) ball.ResetBallOnCenter();
        else ball.ProcessGoal(Goals[place.Y > 0 ? 0 : 1]);
    }
}
