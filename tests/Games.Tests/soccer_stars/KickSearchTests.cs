/*
 * Lays out the discs and the ball by hand and checks which kick the computer's search picks. The
 * constructor moves all ten discs to the sides and the ball to the origin, so a test only places
 * the discs that matter. The search is then asked directly, without playing a frame in between.
 */
using Corvane.Norvik.SoccerStars;

/// <summary>What the computer sees. It attacks the lower goal.</summary>
public sealed class KickSearchTests
{
    private readonly SoccerMatch match = new(againstComputer: true);

    public KickSearchTests()
    {
        match.ClearTheMiddle();
        SoccerMatch.Put(match.Controller.ball, 0, 0);
    }

    private KickSearch Search => match.Controller.bot.Search;

    [Fact]
    public void TheDiscBehindTheBallShootsStraightThroughIt()
    {
        Put(6, 0, 3.5f);
        Put(7, 0, 2);
        AssertKick(7, new Vector2(0, -1));
    }

    [Fact]
    public void WithTheGoalBlockedTheFirstDiscTriesTheWall()
    {
        BlockTheGoal();
        Put(5, -1.5f, 1);
        var kick = Search.Find()!;
        Assert.Same(match.Controller.players[5], kick.Player);
        Assert.True(kick.Direction.X > 0.5f, $"{kick}");
    }

    [Fact]
    public void WithoutAWayToTheGoalTheBallIsPushedForwards()
    {
        BlockTheGoal();
        Put(5, -2.6f, -4);
        // Slightly off the middle line: the way to the ball is about (-0.025, -1), within the 0.1
        // that AssertKick allows.
        Put(8, 0.05f, 2);
        AssertKick(8, new Vector2(0, -1));
    }

    [Fact]
    public void NothingIsFoundFromTheWrongSide()
    {
        // The five blue discs stand from x = -2.2 to 2.2, all nearer the lower goal than the ball.
        for (var i = 5; i < 10; i++) Put(i, (i - 7) * 1.1f, -3);
        Assert.Null(Search.Find());
    }

    private void BlockTheGoal()
    {
        // Red's discs at x = -0.96, 0 and 0.96 close the straight way down.
        for (var i = 0; i < 3; i++) Put(i, (i - 1) * 0.96f, -2.5f);
    }

    private void AssertKick(int disc, Vector2 direction)
    {
        var kick = Search.Find()!;
        Assert.Same(match.Controller.players[disc], kick.Player);
        Assert.True(Vector2.Distance(direction, kick.Direction) < 0.1f, $"{kick}");
    }

    private void Put(int disc, float x, float y) => SoccerMatch.Put(match.Controller.players[disc], x, y);
}
