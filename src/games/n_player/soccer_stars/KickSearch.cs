namespace Corvane.Norvik.SoccerStars;

/// <summary>Finds kicks that bring the ball into the bottom goal, or at least towards it.</summary>
public sealed class KickSearch(SoccerBall ball, IReadOnlyList<SoccerPlayer> players)
{
    private const float Tolerance = 0.1f;

    /// <summary>
    /// How far beside a disc's edge rays begin, so that it doesn't stand in its own way, or overlook another one just ahead.
    /// </summary>
    private const float Gap = 0.01f;

    /// <summary>Places in the goal to aim at.</summary>
    public Vector2[] Goals { get; init; } = [];

    /// <summary>The x of the side walls.</summary>
    public float leftWall { get; init; }

    public float rightWall { get; init; }

    /// <summary>Layers whose colliders block the way.</summary>
    public ulong rayMask { get; init; }

    /// <summary>How far up the wall a bank shot is aimed, as the ball leaves a wall flatter than it came.</summary>
    public float wallKickUpCorrection { get; init; }

    /// <summary>A kick has to score more than this.</summary>
    public float minimumScore { get; init; }

    /// <summary>Straight at the goal, else off a side wall, else forwards.</summary>
    public Kick? Find() => Best(GetDirectKicks()) ?? Best(GetWallKicks()) ?? Best(GetForwardKicks());

    public IEnumerable<Kick> GetDirectKicks() =>
        from goal in Goals
        where IsBallPathEmpty(ball.position, goal)
        from player in players
        select GetKick(player, Unit(goal - ball.position));

    /// <summary>Bank shots of the first disc.</summary>
    public IEnumerable<Kick> GetWallKicks() =>
        from wall in new[] { leftWall + ball.radius, rightWall - ball.radius }
        from goal in Goals
        let hitPoint = GetWallHitPoint(wall, goal)
        where IsBallPathEmpty(ball.position, hitPoint) && IsBallPathEmpty(hitPoint, goal)
        select GetKick(players[0], Unit(hitPoint - ball.position));

    public IEnumerable<Kick> GetForwardKicks() => players.Select(player => GetKick(player, -Vector2.UnitY));

    /// <summary>Where the ball has to meet a wall to go on into the goal.</summary>
    public Vector2 GetWallHitPoint(float wall, Vector2 goal)
    {
        var (toBall, toGoal) = (MathF.Abs(ball.position.X - wall), MathF.Abs(goal.X - wall));
        var hitPoint = new Vector2(wall, goal.Y + toGoal * (ball.position.Y - goal.Y) / (toGoal + toBall));
        var approach = MathF.Abs(Unit(hitPoint - ball.position).X);
        return hitPoint + new Vector2(0, wallKickUpCorrection * approach);
    }

    /// <summary>A direction of length 1, or none between two points that coincide.</summary>
    public static Vector2 Unit(Vector2 way) => way.Length() < 1e-5f ? Vector2.Zero : Vector2.Normalize(way);

    /// <summary>The throw with which a disc sends the ball that way. One without a free way scores nothing.</summary>
    private Kick GetKick(SoccerPlayer player, Vector2 ballDirection)
    {
        var meeting = ball.position - ballDirection * (ball.radius + player.radius);
        var direction = Unit(meeting - player.position);
        var isFree = IsPlayerPathEmpty(player, meeting);
        return new Kick(player, direction, isFree ? Vector2.Dot(direction, ballDirection) : -1);
    }

    private Kick? Best(IEnumerable<Kick> kicks) =>
        kicks.Where(kick => kick.Score > minimumScore).MaxBy(static kick => kick.Score);

    /// <summary>Looks ahead from both sides of the disc.</summary>
    private bool IsPlayerPathEmpty(SoccerPlayer player, Vector2 end)
    {
        var way = end - player.position;
        var length = MathF.Max(0, way.Length() - 2 * player.radius - Tolerance);
        var ahead = Unit(way);
        var (front, side) = (player.position + ahead * (player.radius + Gap), Rotations.Turn(ahead, 90) * (player.radius - Gap));
        return IsEmpty(front + side, way, length) && IsEmpty(front - side, way, length);
    }

    private bool IsBallPathEmpty(Vector2 start, Vector2 end) => IsEmpty(start, end - start, Vector2.Distance(start, end));

    private bool IsEmpty(Vector2 start, Vector2 direction, float length) =>
        Physics2D.Raycast(start, direction, length, rayMask, triggers: false) is null;
}
