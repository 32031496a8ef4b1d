/*
 * Rates three aims at the goal line for each of its own discs, less a penalty for discs that
 * CountBetween finds before the ball or beyond it, and drags the best one backwards at full pull.
 */
using Corvane.Norvik.SoccerStars;

/// <summary>Shoots with the disc that stands best behind the ball and has a free way.</summary>
[Plays("10_SOCCERSTARS")]
internal sealed class SoccerPerson(Seat seat) : Person(seat)
{
    private const float Crowd = 0.5f;

    private SoccerController Soccer => Game.Get<SoccerController>()!;

    protected override float Thinking => 1.2f;

    protected override void Choose()
    {
        var ball = Soccer.ball;
        var goalY = Up > 0 ? Soccer.goalTop.Transform.Position2D.Y : Soccer.goalBottom.Transform.Position2D.Y;
        // To go along toGoal, the ball must be touched on the opposite side, both radii from its
        // middle. The dot product is 1 for a straight run and 0 for a sideways one, as much as two
        // discs in the way cost.
        var shots =
            from disc in Soccer.players
            where IsMine(disc.player)
            from x in new[] { -0.8f, 0, 0.8f }
            let toGoal = Vector2.Normalize(new Vector2(x, goalY) - ball.position)
            let meeting = ball.position - toGoal * (ball.radius + disc.radius)
            let way = meeting - disc.position
            select (disc, way, Value: Vector2.Dot(Vector2.Normalize(way), toGoal) - Crowd * CountBetween(disc, meeting) - Crowd * CountBetween(ball, new Vector2(x, goalY)));
        var best = Best(shots, shot => shot.Value);
        var pull = Vector2.Normalize(best.way) * best.disc.maxDragDistance;
        Hand.Drag(Pixel(best.disc), Pixel(best.disc.position - pull));
    }

    /// <summary>Discs in the way of one that goes there.</summary>
    private int CountBetween(SoccerPiece mover, Vector2 end) => Soccer.players.Count(other =>
    {
        if (other == mover) return false;
        var way = end - mover.position;
        // With way (4, 0), a disc at (1, 0.5) from the mover gives 4 / 16 = 0.25 and stands 0.5
        // off the line.
        var share = Vector2.Dot(other.position - mover.position, way) / way.LengthSquared();
        return share is > 0 and < 1 && Vector2.Distance(mover.position + share * way, other.position) < mover.radius + other.radius;
    });
}
