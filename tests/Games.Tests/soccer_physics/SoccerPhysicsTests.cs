using Corvane.NPlayers.SoccerPhysics;

public class SoccerPhysicsTests
{
    [Fact]
    public void EachGoalBringsAnotherSportAndABallForWhoeverLetItIn()
    {
        var match = new SoccerPhysicsMatch();
        match.Game.scoreToWin = int.MaxValue;
        var sports = new List<SoccerPhysicsMode> { match.Game.Mode };
        for (var goals = 1; goals < 5; goals++)
        {
            var isLeft = goals % 2 == 0;
            match.Game.HandleGoal(isLeft ? match.Game.currentLeftGoal : match.Game.currentRightGoal);

            // The same ball scores only once.
            match.Game.HandleGoal(match.Game.currentLeftGoal);
            match.PlayUntilNextBall();
            Assert.Equal(isLeft ? -1 : 1, MathF.Sign(match.Ball.Position.X));
            Assert.Equal((goals + 1) / 2, match.Game.GetPoints(Side.Red));
            Assert.Equal(goals / 2, match.Game.GetPoints(Side.Blue));
            sports.Add(match.Game.Mode);
        }

        Assert.Equal(5, sports.Distinct().Count());
        match.Game.HandleGoal(match.Game.currentLeftGoal);
        match.PlayUntilNextBall();
        Assert.Equal(match.Game.gameModes[0].mode, match.Game.Mode);
    }

    [Fact]
    public void ABallThatIsOutComesBackInTheSameSport()
    {
        var match = new SoccerPhysicsMatch();
        var sport = match.Game.Mode;
        match.Put(new Vector2(9, 0));
        match.PlayUntilNextBall();
        Assert.Equal(sport, match.Game.Mode);
        Assert.InRange(match.Ball.Position.X, -0.5f, 0.5f);
        Assert.Equal((0, 0), (match.Game.GetPoints(Side.Red), match.Game.GetPoints(Side.Blue)));
    }

    [Theory]
    [InlineData(SoccerPhysicsMode.BASKET, 0.7f, 3.2f)]
    [InlineData(SoccerPhysicsMode.FOOTBALL, 0.9f, 4.4f)]
    [InlineData(SoccerPhysicsMode.SOCCER, 0.9f, 1)]
    [InlineData(SoccerPhysicsMode.VOLLEY, 0.9f, 2.4f)]
    [InlineData(SoccerPhysicsMode.SQUARE, 0.9f, 1.8f)]
    public void EachSportHasItsOwnWayIntoBothGoals(SoccerPhysicsMode sport, float x, float height)
    {
        foreach (var side in Enum.GetValues<Side>())
        {
            var match = new SoccerPhysicsMatch(only: sport);
            var goal = match.Game.GetGoal(side).Transform.Position2D;
            match.Put(goal + new Vector2(side.Forward * x, height));
            match.Play(0.8f);
            Assert.Equal((1, 0), (match.Game.GetPoints(side), match.Game.GetPoints(side.Other)));
        }
    }

    [Fact]
    public void APressMakesBothFiguresLeapAndHoldsTheirLegsUp()
    {
        var match = new SoccerPhysicsMatch();
        var reds = match.Game.Figures.Where(figure => figure.Side == Side.Red).ToArray();
        var start = reds[0].Transform.Position.Y;
        match.Put(new Vector2(5, 3));
        match.Play(0.1f);
        match.Game.Press(Side.Red);
        match.Play(0.3f);
        Assert.All(reds, red => Assert.InRange(red.Transform.Position.Y - start, 0.8f, 2));
        Assert.All(reds, red => Assert.Equal(90, red.legPivot.LocalAngle, 1f));
        Assert.All(match.Game.Figures.Except(reds), blue => Assert.InRange(blue.Transform.Position.Y - start, -0.1f, 0.1f));
        match.Game.Release(Side.Red);
        match.Play(0.2f);
        Assert.All(reds, red => Assert.Equal(0, red.legPivot.LocalAngle, 1f));

        // Held again in the air, the legs go up, but nobody leaps twice.
        match.Game.Press(Side.Red);
        match.Play(1.5f);
        Assert.All(reds, red => Assert.True(red.isGrounded));
    }

    /// <summary>A kick takes on the way that leads to the goal, as far as the game helps.</summary>
    [Theory]
    [InlineData(-1, 2, 1)]
    [InlineData(-1, 0.5f, 0.5f)]
    [InlineData(-1, 0, 0)]
    [InlineData(3, 1, 0)]
    public void AKickTurnsTheBallTowardsTheGoal(float height, float ratio, float share)
    {
        var match = new SoccerPhysicsMatch(only: SoccerPhysicsMode.SOCCER);
        match.Game.defaultAimAssistRatio = ratio;
        match.Put(new Vector2(1, height));
        match.Ball.Velocity = new Vector2(-3, 0);
        match.Ball.AimAssistedKick(Side.Red);
        var way = match.Game.currentRightGoal.Pivot.Position2D - new Vector2(1, height);
        var speed = height > 0 ? Vector2.Zero : new Vector2(MathF.Sqrt(36 * way.X), MathF.Sqrt(36 * way.Y));
        var expected = Vector2.Lerp(new Vector2(-3, 0), speed, share);
        Assert.Equal(expected.X, match.Ball.Velocity.X, 0.01f);
        Assert.Equal(expected.Y, match.Ball.Velocity.Y, 0.01f);
    }

    [Fact]
    public void TheComputersFiguresLeapTogetherWhenTheBallComesNearOne()
    {
        var match = new SoccerPhysicsMatch(againstComputer: true);
        var blues = match.Game.Figures.OfType<SoccerPhysicsBot>().ToArray();
        Assert.Equal(2, blues.Length);
        match.Put(new Vector2(-5, 3));
        match.Play(0.3f);
        Assert.All(blues, blue => Assert.True(blue.isGrounded));
        var circle = match.Game.botSettings.First(setting => setting.difficulty == match.Game.difficultySetting).parameters[0];
        match.Put(blues[1].Transform.Position2D + circle.radiusCenterOffset);
        match.Play(0.2f);
        Assert.All(blues, blue => Assert.False(blue.isGrounded));
    }

    [Fact]
    public void TheThirdGoalEndsTheMatchAndNoBallFollows()
    {
        var match = new SoccerPhysicsMatch();
        match.Game.scoreToWin = 1;
        var ball = match.Ball;
        match.Game.HandleGoal(match.Game.currentRightGoal);
        match.Play(4);
        Assert.True(match.Game.gameWon && match.Ball == ball);
        Assert.Equal(1, Clock.TimeScale);
    }

    /// <summary>Two who press whenever the ball comes near, in every sport.</summary>
    [Theory]
    [InlineData(SoccerPhysicsMode.BASKET)]
    [InlineData(SoccerPhysicsMode.FOOTBALL)]
    [InlineData(SoccerPhysicsMode.SOCCER)]
    [InlineData(SoccerPhysicsMode.VOLLEY)]
    [InlineData(SoccerPhysicsMode.SQUARE)]
    public void GoalsFallAndNoBallSticksOrLeavesTheGym(SoccerPhysicsMode sport)
    {
        var match = new SoccerPhysicsMatch(only: sport);
        match.Game.scoreToWin = int.MaxValue;
        var (place, since) = (match.Ball.Position, Clock.Now);
        var effects = Effects.Instance.Owner.GetAllInChildren<Particles>();
        for (var end = Clock.Now + 300; Clock.Now < end;)
        {
            foreach (var side in Enum.GetValues<Side>())
            {
                var isNear = match.Game.Figures.Any(figure => figure.Side == side && Vector2.Distance(figure.Transform.Position2D, match.Ball.Position) < 1.6f);
                if (isNear) match.Game.Press(side);
                else match.Game.Release(side);
            }

            match.Play(0.02f);
            var now = match.Ball.Position;
            Assert.InRange(now.X, -6.3f, 6.3f);
            Assert.InRange(now.Y, SoccerPhysicsTemplate.Ground, 3.5f);
            Assert.All(effects, effect => Assert.InRange(effect.Transform.LocalScale.X, 0, 2));
            if (Vector2.Distance(now, place) > 0.5f || Clock.TimeScale < 1) (place, since) = (now, Clock.Now);
            Assert.True(Clock.Now - since < 3, "The ball sticks.");
        }

        Assert.InRange(match.Game.GetPoints(Side.Red) + match.Game.GetPoints(Side.Blue), 6, 100);
    }
}
