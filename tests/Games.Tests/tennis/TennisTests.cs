using Corvane.NPlayers.Tennis;
using Corvane.Shared.NPlayers;

public class TennisTests
{
    [Fact]
    public void TheFirstServerServesOnceAndThenEachSideTwice()
    {
        var match = new TennisMatch();
        var servers = new List<Player> { match.Game.currentTurn };
        for (var i = 0; i < 5; i++)
        {
            match.Game.Serve(0);
            servers.Add(match.Game.currentTurn);
        }

        Assert.Equal([Player.RED, Player.BLUE, Player.BLUE, Player.RED, Player.RED, Player.BLUE], servers);
    }

    [Fact]
    public void WhoeverOnlyStandsThereMissesTheServe()
    {
        var match = new TennisMatch();
        match.Play(5);
        Assert.Equal((1, 0), (match.Game.GetPoints(Side.Red), match.Game.GetPoints(Side.Blue)));
    }

    [Theory]
    [InlineData(0.6f)]
    [InlineData(-0.4f)]
    public void ABallGoesTheWayOfTheEdgeThatStruckIt(float tooHigh)
    {
        var match = new TennisMatch();
        match.ThrowAtBlue(tooHigh);
        match.Play(0.07f);
        Assert.True(match.Ball.IsFlying && match.Ball.Velocity.X < 0);
        Assert.Equal(MathF.Sign(tooHigh), MathF.Sign(match.Ball.Velocity.Y));
    }

    [Fact]
    public void TheMiddleOfTheRacketFreezesTheBallAndThenSmashesItFlat()
    {
        var match = new TennisMatch();
        var blue = match.Game.bluePlayer;
        match.ThrowAtBlue(0.1f);
        match.Play(0.1f);
        Assert.True(blue.isFrozen && !match.Ball.IsFlying);

        // A flap meanwhile is not lost.
        blue.Jump();
        match.Play(0.1f);
        Assert.Equal(0, blue.Speed);
        match.Play(blue.pauseDurationOnCritShot - 0.1f);
        Assert.InRange(blue.Speed, 4, blue.jumpForce);
        Assert.InRange(match.Ball.Velocity.X, -1.1f * blue.criticalPower, -blue.criticalPower);
        Assert.InRange(match.Ball.Velocity.Y, -1, 0);
    }

    [Fact]
    public void FlapsLiftAPigToTheFlagsAndHoldItThere()
    {
        var match = new TennisMatch();
        var red = match.Game.redPlayer;
        var start = red.Transform.Position.Y;
        match.Game.redInput = true;
        match.Play(0.43f);
        var once = red.Transform.Position.Y - start;
        for (var i = 0; i < 12; i++)
        {
            match.Game.redInput = true;
            match.Play(0.15f);
        }

        var room = match.Game.topCollider.Transform.Position.Y - start - 1.4f;
        Assert.InRange(once, room / 3, room / 2);
        Assert.InRange(red.Transform.Position.Y - start, room - 0.2f, room + 0.05f);
    }

    [Fact]
    public void TheLastPointEndsTheMatchAndNobodyServesAgain()
    {
        var match = new TennisMatch();
        match.Game.scoreToWin = 2;
        match.Throw(5, 2, 10);
        match.Play(0.5f);
        Assert.Equal(1, match.Game.GetPoints(Side.Red));
        match.Play(0.8f);
        match.Throw(5, 2, 10);
        match.Play(3);
        Assert.True(match.Game.gameWon);
        Assert.InRange(match.Ball.Position.X, 5.9f, 6.4f);
        Assert.Equal(2, match.Game.GetPoints(Side.Red));
    }

    [Theory]
    [InlineData(0, 8, 0)]
    [InlineData(2, 6, 5)]
    [InlineData(-2, 5, -6)]
    [InlineData(1, 14, -9)]
    public void TheComputerForeseesWhereABallWillCome(float y, float speedX, float speedY)
    {
        var match = new TennisMatch();
        match.Throw(-3, y, speedX, speedY);
        match.Play(0.05f);
        var foreseen = match.Ball.targetPosBlueSide.Y;
        var racket = match.Game.bluePlayer.racketNet.Position.X;
        while (match.Ball.Position.X < racket - 0.7f) match.Play(0.02f);
        var rest = (racket - match.Ball.Position.X) / match.Ball.Velocity.X;
        Assert.InRange(match.Ball.Position.Y + rest * match.Ball.Velocity.Y, foreseen - 0.5f, foreseen + 0.5f);
    }

    /// <summary>Two who always know where the ball is.</summary>
    [Fact]
    public void RalliesEndAndNoBallLeavesTheCourtOrSticks()
    {
        var match = new TennisMatch();
        match.Game.scoreToWin = int.MaxValue;
        var (crossed, strikes) = (Clock.Now, 0);
        PlayerTennis? striker = null;
        for (var end = Clock.Now + 600; Clock.Now < end;)
        {
            foreach (var player in match.Game.players)
            {
                if (player.racketNet.Position.Y < match.Ball.Position.Y - 0.3f && player.Speed < 2) player.Jump();
            }

            match.Play(0.02f);
            Assert.InRange(match.Ball.Position.Y, -2.6f, 3.4f);
            Assert.InRange(match.Ball.Position.X, -6.4f, 6.4f);
            if (match.Ball.LastStriker != striker)
            {
                (striker, crossed) = (match.Ball.LastStriker, Clock.Now);
                strikes++;
            }

            Assert.True(Clock.Now - crossed < 5, "The ball sticks.");
        }

        var points = match.Game.GetPoints(Side.Red) + match.Game.GetPoints(Side.Blue);
        Assert.InRange(points, 60, 200);
        Assert.True(strikes > 3 * points);
    }
}
