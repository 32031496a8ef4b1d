using Corvane.NPlayers.RudeRace;
using static Match;

/// <summary>Races in which the obstacles come where the test wants them.</summary>
public class RudeRaceTests
{
    private const int MiddleLane = 1;

    private ContollerRudeRace game = Start(cpu: false);

    private CarRudeRace Red => game.roads[Side.Red].car;

    private CarRudeRace Blue => game.roads[Side.Blue].car;

    [Fact]
    public void ATapKicksTheTrolleyTheOtherWay()
    {
        Tap(Screen.MiddleOf(Side.Red));
        Assert.Equal((1, 0), (Red.direction, Blue.direction));
        Tap(Screen.MiddleOf(Side.Red));
        Assert.Equal((-1, 0), (Red.direction, Blue.direction));
    }

    [Fact]
    public void AnObstacleCostsALifeAndForAWhileNoOther()
    {
        Place(game.roads[Side.Red], MiddleLane, ahead: 2);
        PlayUntil(() => Red.currentHp == 2, 3);
        Assert.True(Red.isImmune);

        var spared = Place(game.roads[Side.Red], MiddleLane, ahead: 2);
        PlayUntil(() => spared.Transform.Position.Y < Red.Transform.Position.Y - 2, 3);
        Assert.Equal(2, Red.currentHp);
    }

    [Fact]
    public void AShelfCostsALifeAndThrowsTheTrolleyBack()
    {
        Red.MoveCar();
        PlayUntil(() => Red.currentHp == 2, 5);
        Assert.True(Red.direction < -1);
        Red.MoveCar();
        Assert.True(Red.direction < -1);
        Play(game.lockDirectionAfterHittingWallDuration + 0.1f);
        Assert.Equal(-1, Red.direction);
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(2.4f, 0)]
    public void WhoeverHasNoLivesLeftLosesAndBothAtOnceTie(float aheadOfBlue, int blueLives)
    {
        foreach (var road in game.roads) road.car.SetLives(1);
        Place(game.roads[Side.Red], MiddleLane, ahead: 2);
        Place(game.roads[Side.Blue], MiddleLane, aheadOfBlue);
        PlayUntil(() => game.gameWon, 5);
        Assert.Equal((0, blueLives), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void DoingNothingIsNoWayToWin(int seed)
    {
        game = Start(cpu: false, seed);
        PlayUntil(() => Red.currentHp < 3 && Blue.currentHp < 3, 12);
    }

    [Fact]
    public void TwoWhoNeverTouchAnythingGetAnEnd()
    {
        PlayUntil(() => game.gameWon, 120);
        Assert.Equal((0, 0), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
    }

    [Fact]
    public void TheGroundHasNoGapAndObstaclesAreUsedAgain()
    {
        foreach (var road in game.roads) road.car.Owner.Active = false;
        for (var second = 0; second < 90; second++)
        {
            Play(1);
            var pieces = game.roads[Side.Red].groundParts.Take(4).Select(piece => piece.Position.Y).Order().ToList();
            for (var i = 1; i < pieces.Count; i++) Assert.Equal(6, pieces[i] - pieces[i - 1], 0.01f);
            Assert.Equal(2 * game.poolCount, game.readyObstaclesParent.Children.Count + game.roads.Sum(road => road.liveObstacles.Count));
        }

        Assert.NotEmpty(game.roads[Side.Red].liveObstacles);
    }

    [Fact]
    public void TheComputerPaysAttentionLongerWithEachLifeItLoses()
    {
        game = Start(cpu: true);
        var spans = new List<float>();
        for (var lives = 3; lives > 0; lives--)
        {
            Blue.SetLives(lives);
            game.UpdateNextHitTime();
            spans.Add(game.currentBotLifespanCalculated);
        }

        // Its strength follows the score, so only the order is certain.
        Assert.True(spans[0] < spans[1] / 3 && spans[1] < spans[2]);
    }

    [Fact]
    public void AComputerThatPaysAttentionPassesAnObstacleInTheMiddle()
    {
        game = Start(cpu: true);
        var obstacle = Place(game.roads[Side.Blue], MiddleLane, ahead: 8);
        PlayUntil(() => obstacle.Transform.Position.Y < Blue.Transform.Position.Y - 2, 4);
        Assert.Equal(3, Blue.currentHp);
    }

    private static ContollerRudeRace Start(bool cpu, int seed = 1)
    {
        var game = Open<ContollerRudeRace>("75_RUDERACE", cpu, seed);
        PlayUntil(() => game.isGameStarted);
        return game;
    }

    private ObstacleRudeRace Place(RoadRudeRace road, int lane, float ahead)
    {
        var obstacle = game.readyObstaclesParent.Children[0].Owner.Get<ObstacleRudeRace>()!;
        obstacle.InitObstacle(road, lane, 1);
        obstacle.Transform.Position2D = obstacle.Transform.Position2D with { Y = road.car.Transform.Position.Y + ahead };
        road.liveObstacles.Add(obstacle);
        return obstacle;
    }
}
