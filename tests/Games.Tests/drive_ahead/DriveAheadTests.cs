using Corvane.NPlayers.DriveAhead;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DriveAheadTests
{
    private DriveAheadController game = null!;

    private static (long Red, long Blue) Scores => (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));

    [Fact]
    public void AHeadOnTheFloorLosesTheRoundAndThreeRoundsTheMatch()
    {
        Begin(cpu: false);
        var arenas = new HashSet<string>();
        for (var round = 1; round <= 3; round++)
        {
            arenas.Add(game.currentArena!.Name);
            TurnOver(Player.BLUE);
            PlayUntil(() => Scores == (round, 0), atMost: 2);
            Assert.True(Clock.TimeScale < 1);
            if (round < 3) PlayUntil(() => game.canTap, atMost: 6);
        }

        Assert.Equal(3, arenas.Count);
        PlayUntil(() => game.gameWon, atMost: 3);

        // It comes to rest without another leap.
        PlayUntil(() => Clock.TimeScale is < 0.1f or > 0.5f);
        Assert.True(Clock.TimeScale < 0.1f);
    }

    [Fact]
    public void NobodyCanLeaveAfterTheLastHit()
    {
        Begin(cpu: false);
        game.scoreToWin = 1;
        TurnOver(Player.RED);
        PlayUntil(() => game.hasCollided, atMost: 2);
        using var errors = new LoggedErrors();
        Controller.Instance.ChiudiScena();
        Play(3);
        Assert.Equal((1, 0), (Controller.Instance.blueWinsCount, errors.Number));
    }

    [Fact]
    public void HeadsThatHitEachOtherGiveNobodyAPoint()
    {
        Begin(cpu: false);
        LetHeadsMeet();
        PlayUntil(() => game.hasCollided, atMost: 1);
        Assert.True(game.isDraw);
        PlayUntil(() => game.canTap, atMost: 6);
        Assert.Equal((0, 0), Scores);
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void HeadsThatMeetAfterTheLastPointDoNotTakeItBack()
    {
        Begin(cpu: false);
        game.scoreToWin = 1;
        TurnOver(Player.BLUE);
        PlayUntil(() => game.hasCollided, atMost: 2);
        LetHeadsMeet();
        PlayUntil(() => game.gameWon, atMost: 4);
        Assert.Equal((1, 0), Scores);
    }

    [Fact]
    public void TheConcreteEndsRoundsOfSleepersAndFavoursNobody()
    {
        Begin(cpu: false);
        game.scoreToWin = int.MaxValue;
        PlayUntil(() => Scores.Red + Scores.Blue == 12, atMost: 12 * 30);
        Assert.InRange(Scores.Red, 1, 11);
    }

    [Fact]
    public void AFingerSlidesFromPedalToPedalWhateverTheOtherSideDoes()
    {
        Begin(cpu: false);
        var (red, blue) = (CarOf(Player.RED), CarOf(Player.BLUE));
        Fingers.Press(1, new Vector2(360, 20));
        Fingers.Press(2, new Vector2(360, 1260));
        Play(0.05f);
        Assert.Equal((-1, 1), (red.movementInput, blue.movementInput));
        Fingers.Move(1, new Vector2(360, 200));
        Play(0.05f);
        Assert.Equal((1, 1), (red.movementInput, blue.movementInput));
        Fingers.Release(1);
        Play(0.05f);
        Assert.Equal((0, 1), (red.movementInput, blue.movementInput));
    }

    [Fact]
    public void TheComputerHuntsASleeperWithoutWaitingOrTrembling()
    {
        Begin(cpu: true);
        var (still, changes, last, time) = (0f, 0, 0, 0f);
        for (; Scores.Blue < 2; time += Clock.FrameLength)
        {
            Play(Clock.FrameLength);
            Assert.True(time < 60, "It does not find the other car.");
            if (!game.canTap) continue;
            var bot = CarOf(Player.BLUE);
            still = bot.vehicleBodyRigidbody.Velocity.Length() < 0.2f ? still + Clock.FrameLength : 0;
            Assert.True(still < 2.5f, "It waits.");
            if (bot.movementInput != last) changes++;
            last = bot.movementInput;
        }

        Assert.True(changes < 4 * time, $"It changed its mind {changes} times in {time} s.");
    }

    private void Begin(bool cpu)
    {
        game = Open<DriveAheadController>("49_DRIVEAHEAD", cpu);
        PlayUntil(() => game.canTap);
    }

    private DriveAheadEntity CarOf(Player player) => game.playersEntity.Find(car => car.myPlayer == player)!;

    private void TurnOver(Player player) => Put(player, CarOf(player).vehicleBodyRigidbody.Position + new Vector2(0, 2), 180);

    private void LetHeadsMeet()
    {
        Put(Player.RED, new Vector2(-1.5f, 2.5f), -90);
        Put(Player.BLUE, new Vector2(1.5f, 2.5f), 90);
    }

    private void Put(Player player, Vector2 place, float angle)
    {
        var car = CarOf(player);
        foreach (var body in new[] { car.frontWheelRigidbody, car.backWheelRigidbody })
        {
            body.Position = place + Rotations.Turn(body.Position - car.vehicleBodyRigidbody.Position, angle - car.vehicleBodyRigidbody.Angle);
        }

        car.vehicleBodyRigidbody.Position = place;
        car.vehicleBodyRigidbody.Angle = angle;
    }
}
