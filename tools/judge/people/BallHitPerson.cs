using Corvane.NPlayers.BallHit;

/// <summary>Spits when the duck should face the place where the ball will be.</summary>
[Plays("71_BALLHIT")]
internal sealed class BallHitPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;
    private const float BulletSpeed = 20;

    /// <summary>Degrees past the ball at which they see that it is too late.</summary>
    private const float TooLate = 30;

    private static BallHitController Pool => Game.Get<BallHitController>()!;

    private CannonSettings Duck => Side == Side.Red ? Pool.redCannon : Pool.blueCannon;

    protected override void Watch()
    {
        var ball = See(Pool.beachBallHandler);
        var beak = See(Duck.cannonObj.Owner).AngleIn(FrameOfTheTouch + Slip);
        if (!Duck.canShoot) return;
        var start = Duck.Transform.Position2D;
        var flight = Vector2.Distance(start, ball.Place) / BulletSpeed;
        var past = Rotations.Difference(Rotations.Of(ball.In(flight) - start), beak + 90);
        if (past is >= 0 and < TooLate) Tap(OwnHalf);
    }
}
