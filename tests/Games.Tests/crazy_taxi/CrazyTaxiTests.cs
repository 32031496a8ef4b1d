using Corvane.NPlayers.CrazyTaxi;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>What decides a race: hits, jumps, swipes, signs and the finish.</summary>
public sealed class CrazyTaxiTests
{
    private const string Id = "69_CRAZYTAXI";

    private CrazyTaxiController game = null!;

    private CrazyTaxiEntity Red => game.redCar;

    private CrazyTaxiEntity Blue => game.blueCar;

    [Fact]
    public void BothMeetTheSameTrafficAndACrashStopsOnlyWhoeverHasIt()
    {
        Start();
        PlayUntil(() => Red.isStunned);
        Assert.True(Blue.isStunned);
        Assert.Equal(0, Red.velocity);
        PlayUntil(() => !Red.isStunned, atMost: 1);
        Assert.Equal(Red.position, Blue.position);

        // The car drives on, and stops whoever only follows it again.
        PlayUntil(() => Red.isStunned, atMost: 2);
    }

    /// <summary>Too early and too late, it comes down on the car, or runs into it.</summary>
    [Theory]
    [InlineData(0.5f, true)]
    [InlineData(0.12f, false)]
    [InlineData(0.88f, false)]
    public void OnlyTheHeightOfAJumpClearsACar(float shareOfJump, bool clears)
    {
        Start();
        PlayUntil(() => Red.velocity == Red.currentMaxVelocity);
        var next = game.Traffic.obstacles.First(car => car.lane == Red.currentLane && WayTo(car, Red) > 0);
        var lead = shareOfJump * game.settings.carSettings.jumpDuration;
        PlayUntil(() => TimeTo(next) <= lead);
        Red.Jump();
        PlayUntil(() => Red.isStunned || TimeTo(next) < -0.1f);
        Assert.Equal(clears, !Red.isStunned);
    }

    [Fact]
    public void ALongSwipeCrossesTheRoadAndOneUpwardsJumps()
    {
        Start();
        var place = Screen.MiddleOf(Side.Red);
        Fingers.Press(1, place);
        Play(0.02f);
        Fingers.Move(1, place - new Vector2(game.settings.horizontalSwipeThreshold, 0));
        Play(0.05f);
        Assert.Equal(1, Red.currentLane);
        Fingers.Move(1, place - new Vector2(game.settings.horizontalSwipeThreshold + 1, 0));
        Play(0.3f);
        Assert.Equal(0, Red.currentLane);
        for (var step = 1; step <= 2; step++)
        {
            Fingers.Move(1, place + new Vector2((step - 1) * 60, 0));
            Play(0.3f);
        }

        Assert.Equal(2, Red.currentLane);
        Assert.False(Red.isJumping);
        Fingers.Move(1, place + new Vector2(60, 60));
        Play(0.05f);
        Assert.True(Red.isJumping);
        Assert.Equal(1, Blue.currentLane);
    }

    [Fact]
    public void TyresLeaveLinesInALaneChangeButNoneInAJump()
    {
        Start();
        Play(1);
        Red.Jump();
        Blue.ChangeLane(isMovingLeft: true);
        Play(0.1f);
        Assert.Empty(Red.myRoad.TireLines);
        Assert.NotEmpty(Blue.myRoad.TireLines);
    }

    [Fact]
    public void WhoeverPlaysAloneSwipesAnywhere()
    {
        Start(cpu: true);
        var place = Screen.MiddleOf(Side.Blue);
        Fingers.Press(1, place);
        Play(0.02f);
        Fingers.Move(1, place + new Vector2(game.settings.horizontalSwipeThreshold + 1, 0));
        Play(0.05f);
        Assert.Equal(2, Red.currentLane);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void KeysSwipeTheSameWayInEveryWindow(bool isWide)
    {
        Display.WindowSize = isWide ? new Vector2(1920, 1080) : Screen.Size;
        Start();
        Press(Key.Right, rest: 0.25f);
        Assert.Equal((1, 2), (Red.currentLane, Blue.currentLane));
        Press(Key.A, rest: 0.25f);
        Assert.Equal((0, 2), (Red.currentLane, Blue.currentLane));
        Press(Key.W, rest: 0.25f);
        Assert.Equal((true, false), (Red.isJumping, Blue.isJumping));
    }

    [Fact]
    public void SignsCountAndTheFirstAtTheFinishWins()
    {
        Start();
        var scores = new HashSet<long>();
        PlayUntil(
            () =>
            {
                Evade(Blue);
                scores.Add(game.GetPlayerScore(Player.BLUE));
                return game.gameWon;
            },
            atMost: 100);

        Assert.Equal(Giocatore.BLU, Controller.Instance.Winner);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], scores);
        Assert.True(game.GetPlayerScore(Player.RED) < 6);
        Play(1.5f);
        Assert.Equal(0, Red.velocity);
        Assert.Equal(game.Traffic.currentVelocity, Blue.velocity);
    }

    [Fact]
    public void TheWinnerHitsNobodyBehindTheFinishAndDrivesThroughNobody()
    {
        Start();
        PlayUntil(() => Red.velocity == Red.currentMaxVelocity);
        var next = game.Traffic.obstacles.First(car => car.lane == Red.currentLane && WayTo(car, Red) > 0);
        PlayUntil(() => WayTo(next, Red) < 60);
        game.HandleWin(Red);
        for (var end = Clock.Now + 1.5f; Clock.Now < end; EngineLoop.PlayFrame()) Assert.False(Red.isStunned);
        Assert.True(WayTo(next, Red) > 0);
    }

    [Fact]
    public void EveryRowCanBePassedAndTheRoadEndsStraight()
    {
        Start();
        Assert.All(game.Traffic.obstacles.GroupBy(car => car.waveID), row =>
        {
            Assert.Equal(row.Count(), row.Select(car => car.lane).Distinct().Count());
            Assert.Single(row.Select(car => car.initialPosition).Distinct());
        });
        var bends = game.Course.curveInformation;
        Assert.Equal((0, 0), (bends[^1].Bend, bends[^2].Bend));
        Assert.All(bends.Zip(bends.Skip(1)), pair =>
        {
            Assert.True(pair.First.Bend * pair.Second.Bend >= 0);
            Assert.True(MathF.Abs(pair.First.Bend - pair.Second.Bend) <= game.settings.maxAdjacentAmplitudeDifference + 0.001f);
        });
    }

    [Theory]
    [InlineData(0, 0, 8)]
    [InlineData(1, 50, 150)]
    public void TheComputerCrashesAsOftenAsItMisses(float misses, int fewest, int most)
    {
        Start(cpu: true);
        game.difficultyInvervalMedium = new Vector2(misses);
        var crashes = 0;
        for (var wasStunned = false; !game.gameWon; wasStunned = Blue.isStunned)
        {
            Play(0.1f);
            if (Blue.isStunned && !wasStunned) crashes++;
        }

        Assert.InRange(crashes, fewest, most);
    }

    private void Start(bool cpu = false)
    {
        game = Open<CrazyTaxiController>(Id, cpu);
        PlayUntil(() => game.canTap);
    }

    private float WayTo(CrazyTaxiObstacleInformation car, CrazyTaxiEntity taxi) =>
        car.GetRealPosition(game.currentTime, game.Traffic.currentVelocity, taxi.Side) - taxi.position;

    private float TimeTo(CrazyTaxiObstacleInformation car) => WayTo(car, Red) / (Red.velocity - game.Traffic.currentVelocity);

    /// <summary>Jumps over whatever comes.</summary>
    private void Evade(CrazyTaxiEntity taxi)
    {
        var speed = taxi.velocity - game.Traffic.currentVelocity;
        var next = game.Traffic.obstacles.Find(car => car.lane == taxi.currentLane && WayTo(car, taxi) > 0);
        if (next is not null && speed > 0 && WayTo(next, taxi) / speed < game.settings.carSettings.jumpDuration / 2) taxi.Jump();
    }
}
