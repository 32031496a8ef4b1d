using Corvane.NPlayers.BallHit;
using static Match;

public sealed class BallHitTests
{
    private BallHitController game = Start(cpu: false);

    private BeachBallHandler Ball => game.beachBallHandler;

    private Body2D Body => Ball.beachBallRigidbody;

    private (int Red, int Blue) Scores => (game.GetPoints(Side.Red), game.GetPoints(Side.Blue));

    [Theory]
    [InlineData(0, true)]
    [InlineData(44, true)]
    [InlineData(46, false)]
    [InlineData(180, false)]
    [InlineData(314, false)]
    [InlineData(316, true)]
    public void ADuckSpitsOnlyWhereItFacesThePool(float angle, bool spits)
    {
        foreach (var duck in new[] { game.redCannon, game.blueCannon })
        {
            duck.cannonObj.LocalAngle = angle;
            duck.Shoot();
            Assert.Equal(spits, !duck.canShoot);
        }
    }

    [Fact]
    public void ADuckStandsStillAfterAShotAndNeedsBreathForTheNextOne()
    {
        var duck = game.redCannon;
        duck.cannonObj.LocalAngle = 10;
        Press(Side.Red);
        var angle = duck.cannonObj.LocalAngle;
        Play(duck.timeToReArmCannon - 0.1f);
        Assert.Equal(angle, duck.cannonObj.LocalAngle);
        Play(0.2f);
        Assert.NotEqual(angle, duck.cannonObj.LocalAngle);
        Assert.False(duck.canShoot);
        Play(duck.cooldownBetweenShots - duck.timeToReArmCannon);
        Assert.True(duck.canShoot);
    }

    [Fact]
    public void NobodySpitsBeforeTheCountdownEnds()
    {
        game = Open<BallHitController>("71_BALLHIT", cpu: false);
        Play(0.5f);
        game.redCannon.cannonObj.LocalAngle = 0;
        game.redCannon.Shoot();
        Assert.True(game.redCannon.canShoot);
    }

    [Fact]
    public void AShotPushesTheBallAwayAndBurstsOnIt()
    {
        game.redCannon.cannonObj.LocalAngle = 0;
        game.redCannon.Shoot();
        PlayUntil(() => Ball.lastPlayerTouch is not null, 1);
        Assert.InRange(Body.Velocity.Y, 3, 10);
        Play(0.05f);
        Assert.Null(game.Owner.GetInChildren<BulletSettings>());
    }

    [Theory]
    [InlineData(1, Side.Red)]
    [InlineData(-1, Side.Red)]
    [InlineData(1, Side.Blue)]
    [InlineData(-1, Side.Blue)]
    public void AGoalCountsForTheSideThatAttacksItWhoeverShot(int end, Side striker)
    {
        Ball.Touch(striker.Player);
        Shoot(end);
        PlayUntil(() => Scores != (0, 0), 5);
        Assert.Equal(end > 0 ? (1, 0) : (0, 1), Scores);
        Play(1.5f);
        Assert.Equal((Vector2.Zero, Vector3.One), (Body.Position, Ball.Transform.LocalScale));
        Assert.Equal(game.redCannon.cannonObj.LocalAngle, game.blueCannon.cannonObj.LocalAngle, 0.5f);
    }

    [Fact]
    public void ABallThatNobodyHasTouchedComesBackWithoutAPoint()
    {
        Shoot(1);
        PlayUntil(() => Body.Position == Vector2.Zero, 5);
        Assert.Equal((0, 0), Scores);
    }

    [Fact]
    public void ABallOutsideThePoolComesBackOrCountsAsAGoal()
    {
        Ball.Touch(Side.Blue.Player);
        Body.Position = new Vector2(7, 1);
        Play(1);
        Assert.Equal((Vector2.Zero, (0, 0)), (Body.Position, Scores));

        Ball.Touch(Side.Blue.Player);
        Body.Position = new Vector2(0, -13);
        Play(1);
        Assert.Equal((Vector2.Zero, (0, 1)), (Body.Position, Scores));
    }

    [Fact]
    public void TheThirdGoalEndsTheMatch()
    {
        for (var goals = 1; goals <= 3; goals++)
        {
            Ball.Touch(Side.Red.Player);
            Shoot(1);
            PlayUntil(() => Scores.Red == goals, 5);
            Play(0.8f);
        }

        Assert.True(game.gameWon);
        game.redCannon.cannonObj.LocalAngle = 0;
        game.redCannon.Shoot();
        Assert.True(game.redCannon.canShoot);

        Play(1);
        var loser = game.blueCannon.cannonObj;
        Assert.Equal(0, Vector2.Distance(game.blueCannon.Transform.Position2D, loser.Position2D), 0.1f);
        Assert.True(loser.LocalScale.X < 0.6f);
    }

    /// <summary>Everything around the ball would keep a person's bullets from it, so those have to count, too.</summary>
    [Theory]
    [InlineData(Difficolta.Easy, true)]
    [InlineData(Difficolta.Medium, false)]
    public void AgainstTheEasyComputerEachHitSendsTheBallTowardsTheGoal(Difficolta difficulty, bool helps)
    {
        game = Start(cpu: true, difficulty);
        game.blueCannon.cooldownBetweenShots = 100;
        game.blueCannon.cannonObj.LocalAngle = 0;
        game.blueCannon.Shoot();
        Body.Position = new Vector2(2, 0);
        game.redCannon.cannonObj.LocalAngle = -16;
        game.redCannon.Shoot();
        PlayUntil(() => Ball.lastPlayerTouch == Side.Red.Player, 1);
        Assert.Equal(helps, Body.Velocity.X < 0);
        Assert.True(Body.Velocity.Y > 3);
    }

    /// <summary>Two who hammer on their keys. The same goes on in a wide window and in an upright one.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheBallNeitherSticksNorLeavesThePool(int seed)
    {
        var upright = PlayLong(seed);
        Display.WindowSize = new Vector2(1920, 1080);
        Assert.Equal(upright, PlayLong(seed));
        Assert.InRange(upright.Red + upright.Blue, 30, 120);
    }

    [Fact]
    public void TheStrongerTheComputerTheMoreItLeansTowardsItsLaterPlans()
    {
        var plans = new DifficultySetting(new(StateName.Missing, 0.2f), new(StateName.ShootOffAngle, 0.5f), new(StateName.ShootStraight, 0.8f));
        Assert.Equal(
            [StateName.Missing, StateName.Missing, StateName.ShootOffAngle, StateName.ShootStraight, StateName.ShootStraight],
            new[] { 0, 0.2f, 0.21f, 0.8f, 0.9f }.Select(plans.GetState));

        Assert.InRange(Share(StateName.Missing, strength: 0), 0.17f, 0.23f);
        Assert.InRange(Share(StateName.Missing, strength: 1), 0.01f, 0.1f);

        float Share(StateName state, float strength) => Enumerable.Range(0, 4000).Count(_ => plans.Roll(strength) == state) / 4000f;
    }

    [Fact]
    public void TheHardComputerBeatsWhoeverOnlyWatches()
    {
        game = Start(cpu: true, Difficolta.Hard);
        PlayUntil(() => game.gameWon, 90);
        Assert.Equal((0, 3), Scores);
    }

    private static BallHitController Start(bool cpu, Difficolta difficulty = Difficolta.Medium, int seed = 1)
    {
        var game = Open<BallHitController>("71_BALLHIT", cpu, seed, difficulty: difficulty);
        PlayUntil(() => game.inited);
        return game;
    }

    private static void Press(Side side)
    {
        Keyboard.Press(Hands.KeyOf(side, HandKey.Action));
        Play(0.05f);
        Keyboard.Release(Hands.KeyOf(side, HandKey.Action));
    }

    /// <summary>Sends the ball from behind a duck into the goal.</summary>
    private void Shoot(int end)
    {
        Body.Position = new Vector2(0, 9 * end);
        Body.Velocity = new Vector2(0, 5 * end);
    }

    /// <summary>Ten minutes.</summary>
    private (int Red, int Blue) PlayLong(int seed)
    {
        game = Start(cpu: false, seed: seed);
        game.scoreToWin = int.MaxValue;
        var random = new Random(seed);
        var (lastPlace, movedAt) = (Vector2.Zero, Clock.Now);
        for (var end = Clock.Now + 600; Clock.Now < end;)
        {
            Press((Side)random.Next(2));
            Play(0.02f * random.Next(12));
            var place = Body.Position;
            Assert.True(MathF.Abs(place.X) < 4.1f && MathF.Abs(place.Y) < 10.7f, $"The ball is at {place}.");
            Assert.True(DistanceTo(game.redCannon) > 2.6f && DistanceTo(game.blueCannon) > 2.6f, "The ball is in a duck.");
            if (Vector2.Distance(place, lastPlace) > 0.3f) (lastPlace, movedAt) = (place, Clock.Now);
            Assert.True(Clock.Now - movedAt < 40, $"The ball sticks at {place}.");
        }

        return Scores;

        float DistanceTo(CannonSettings duck) => Vector2.Distance(Body.Position, duck.Transform.Position2D);
    }
}
