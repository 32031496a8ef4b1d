/*
 * Plays red against blue without a computer and checks the pull of a disc, goals, kick-offs and
 * the way back out of a goal. Pulls go through the mouse, while the other tests call Throw on a
 * disc, which needs no finger. Each case has a match of its own, in which red begins.
 */
using Corvane.Norvik.SoccerStars;
using Corvane.Shared.NPlayers;

public sealed class SoccerTests
{
    private readonly SoccerMatch match = new();

    private SoccerController Soccer => match.Controller;

    /// <summary>
    /// The four cases that throw nothing: a pull of 0.6 is too short, a finger that is taken away
    /// does not count, a press 2 units beside the disc misses it, and disc 5 is blue's while red is
    /// in turn.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 2, false, true)]
    [InlineData(0, 0, 5, false, true)]
    [InlineData(0, 0, 0.6f, false, false)]
    [InlineData(0, 0, 2, true, false)]
    [InlineData(0, 2, 2, false, false)]
    [InlineData(5, 0, 2, false, false)]
    public void APullThrowsADiscOfTheSideInTurnTheOtherWay(int disc, float beside, float pull, bool isTakenAway, bool isThrown)
    {
        var start = Soccer.players[disc].position;
        Fingers.Press(Fingers.Mouse, Pixel(start + new Vector2(beside, 0)));
        match.Play(0.1f);
        Fingers.Move(Fingers.Mouse, Pixel(start - new Vector2(0, pull)));
        match.Play(0.1f);
        Fingers.Release(Fingers.Mouse, isTakenAway);
        match.Play(0.1f);

        Assert.Equal(isThrown, Soccer.players[disc].position.Y > start.Y + 0.1f);
        Assert.Equal(isThrown, !Soccer.canTap);
    }

    [Theory]
    [InlineData(1, "1-0", Player.BLUE)]
    [InlineData(-1, "0-1", Player.RED)]
    public void TheSideThatConcededKicksOff(int end, string score, Player next)
    {
        Shoot(end);
        match.Play(1);
        Assert.Equal(score, match.Score);

        // A ball that gets about during the celebration counts no more.
        SoccerMatch.Put(Soccer.ball, 0, -end * 8);
        match.AwaitTurn(next);
        Assert.Equal(score, match.Score);
        Assert.InRange(Soccer.ball.position.Length(), 0, 0.01f);
        // Turning red's y round must give blue's place: both sides are back in formation, although
        // Shoot had moved them.
        Assert.InRange(Vector2.Distance(Soccer.players[0].position * new Vector2(1, -1), Soccer.players[5].position), 0, 0.01f);
    }

    [Fact]
    public void TheSecondGoalEndsTheMatch()
    {
        Shoot(1);
        match.AwaitTurn(Player.BLUE);
        // Blue is in turn here, but Throw acts on red's disc itself, so red scores again.
        Shoot(1);
        match.Play(5);
        Assert.True(Soccer.gameWon);
        Assert.False(Soccer.canTap);
        // The ball still lies in the goal after five seconds, so no new kick-off has followed.
        Assert.True(Soccer.ball.position.Y > Soccer.goalTop.edge);
    }

    [Fact]
    public void DiscsInAGoalComeBackOntoThePitch()
    {
        SoccerMatch.Put(Soccer.players[3], -0.7f, 8.2f);
        SoccerMatch.Put(Soccer.players[4], 0.7f, 8.2f);
        // A weak throw of another disc uses up red's turn; by blue's turn both discs must be back.
        Soccer.players[0].Throw(Vector2.UnitX, 0.1f);
        match.AwaitTurn(Player.BLUE);

        var (a, b) = (Soccer.players[3].position, Soccer.players[4].position);
        Assert.InRange(a.Y, 0, 6.7f);
        Assert.InRange(b.Y, 0, 6.7f);
        // More than two radii apart, so they do not overlap even though both came out of the same
        // goal.
        Assert.True(Vector2.Distance(a, b) > 2 * Soccer.players[3].radius);
    }

    [Fact]
    public void WithoutAFreePlaceADiscComesWhereMostRoomIs()
    {
        match.ClearTheMiddle();
        Soccer.goalTop.Area = new Rect(-0.6f, 3, 0.9f, 0);
        SoccerMatch.Put(Soccer.players[0], -0.6f, 3);
        // The disc lies at the left end, x = -0.6, so the most room is towards the other end at
        // -0.6 + 0.9 = 0.3.
        Assert.InRange(Soccer.goalTop.GetFreePosition().X, 0.1f, 0.3f);
    }

    /// <summary>Red's first disc drives the ball into the goal at that end.</summary>
    private void Shoot(int end)
    {
        // Must come first: it moves all discs, including the one that is placed behind the ball
        // below.
        match.ClearTheMiddle();
        SoccerMatch.Put(Soccer.ball, 0, end * 6.4f);
        SoccerMatch.Put(Soccer.players[0], 0, end * 5);
        Soccer.players[0].Throw(new Vector2(0, end), 8);
    }

    private Vector2 Pixel(Vector2 place) => Soccer.mainCamera.WorldToScreen(new Vector3(place, 0));
}
