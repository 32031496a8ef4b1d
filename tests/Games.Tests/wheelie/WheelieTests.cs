using Corvane.NPlayers.Wheelie;
using static Match;
using State = Corvane.NPlayers.Wheelie.WheelieEntity.State;

/// <summary>Rides in which the test holds the buttons.</summary>
public class WheelieTests
{
    private const string Id = "78_WHEELIE";

    private readonly WheelieController game = Open<WheelieController>(Id, cpu: false);

    private WheelieEntity Red => game.Owner.GetAllInChildren<WheelieEntity>()[0];

    private WheelieEntity Blue => game.Owner.GetAllInChildren<WheelieEntity>()[1];

    public WheelieTests() => PlayUntil(() => game.inited);

    [Fact]
    public void WhoeverOnlyHoldsGasGetsHisCakeAndRidesAgainWithinASecond()
    {
        Red.SetAccelerationInput(true);
        PlayUntil(() => Red.state == State.Dead, 3);
        Red.ResetInputs();
        PlayUntil(() => Red.canMove, 1);
        Assert.Equal((State.Grounded, 0f, 0f), (Red.state, Red.rotationAngle, Red.currentScore));
        Assert.Equal(State.Grounded, Blue.state);
    }

    [Theory]
    [InlineData(0.58f, 0.36f, 0.12f)]
    [InlineData(0.7f, 0.72f, 0.24f)]
    [InlineData(0.9f, 0, 0.2f)]
    public void AFixedRhythmLosesClearlyToTheComputer(float gas, float nothing, float brake)
    {
        const int matches = 4;
        var points = Enumerable.Range(1, matches).Sum(seed =>
        {
            var match = Open<WheelieController>(Id, cpu: true, seed);
            PlayUntil(() => match.inited);
            var bike = match.GetInChildren<WheelieEntity>()!;
            var start = Clock.Now;
            PlayUntil(
                () =>
                {
                    var time = (Clock.Now - start) % (gas + nothing + brake);
                    bike.SetAccelerationInput(time < gas);
                    bike.SetBrakeInput(time >= gas + nothing);
                    return match.gameWon;
                },
                atMost: 300);
            return match.GetPoints(Side.Red);
        });
        Assert.InRange(points, 0, 0.75f * matches * 60);
    }

    /// <summary>Its hands are slow enough to fall now and then, but never always at the same place.</summary>
    [Theory]
    [InlineData(Difficolta.Easy, 300)]
    [InlineData(Difficolta.Medium, 60)]
    [InlineData(Difficolta.Hard, 60)]
    public void TheComputerGetsThereWhoeverLeads(Difficolta difficulty, float atMost)
    {
        foreach (var lead in new[] { 0, 10, 30 })
        {
            var match = Open<WheelieController>(Id, cpu: true, difficulty: difficulty);
            PlayUntil(() => match.inited);
            match.AddPoints(Side.Red, lead);
            PlayUntil(() => match.gameWon, atMost);
        }
    }

    [Fact]
    public void TheBandCountsTripleAndPointsComeFasterAndFaster()
    {
        var (times, last) = (new List<float>(), 0f);
        Ride(Red, until: () => Red.state == State.Wheeling, atMost: 3);
        for (var frame = 0; frame < 8 * Clock.FramesPerSecond; frame++)
        {
            Balance(Red);
            Play(Clock.FrameLength);
            if (Red.currentScore == last) continue;
            if (times.Count > 0) Assert.Equal(3, Red.currentScore - last);
            last = Red.currentScore;
            times.Add(Clock.Now);
        }

        Assert.True(times[^1] - times[^2] < times[1] - times[0] - 0.1f);
    }

    [Fact]
    public void TheBrakeSinksTheWheelAndWinsOverGas()
    {
        Ride(Red, until: () => Red.state == State.Wheeling, atMost: 3);
        Red.SetAccelerationInput(true);
        Red.SetBrakeInput(true);
        var speed = Red.speed;
        PlayUntil(() => Red.state == State.Grounded, 2);
        Assert.True(Red.speed >= speed);
    }

    [Fact]
    public void SixtyPointsWinAndNobodyRidesOn()
    {
        Ride(Red, until: () => game.gameWon, atMost: 60);
        Assert.True(Red.isGameFinished);
        Play(0.1f);
        Assert.Equal((60, 0), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
        Assert.True(Red.isGameFinished && Blue.isGameFinished);
        Red.SetAccelerationInput(true);
        Assert.Equal(WheelieEntity.InputState.Neutral, Red.inputState);
    }

    [Fact]
    public void TwoWhoGetThereInTheSameFrameTie()
    {
        PlayUntil(
            () =>
            {
                Balance(Red);
                Balance(Blue);
                return game.gameWon;
            },
            atMost: 60);
        Assert.Equal((60, 60), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
        Assert.Null(Controller.Instance.Winner);
    }

    [Fact]
    public void AloneThereIsAMinuteAndThenAnother()
    {
        var solo = Open<WheelieController>(Id, cpu: false, solo: true);
        PlayUntil(() => solo.inited);
        var bike = solo.GetInChildren<WheelieEntity>()!;
        Ride(bike, until: () => solo.gameWon, atMost: 61);
        Assert.True(bike.currentScore > 60);
        Assert.Equal(0, solo.GetInChildren<WheelieSoloModeController>()!.duration);

        solo.DoRestart();
        Play(0.1f);
        Assert.True(Controller.Instance.UI_gruppoUscita.Active);
        var next = solo.GetInChildren<WheelieEntity>()!;
        Assert.Equal((State.Preparing, 0f, 0), (next.state, next.currentScore, solo.GetPoints(Side.Red)));
        PlayUntil(() => next.state == State.Grounded, 6);
        Assert.Equal(60, solo.GetInChildren<WheelieSoloModeController>()!.duration);
    }

    [Fact]
    public void AloneARecordIsKeptForWhoeverLeavesInTheMiddle()
    {
        var solo = Open<WheelieController>(Id, cpu: false, solo: true);
        PlayUntil(() => solo.inited);
        Ride(solo.GetInChildren<WheelieEntity>()!, until: () => solo.GetPoints(Side.Red) > 0, atMost: 20);
        Controller.Instance.ChiudiScena();
        PlayUntil(() => solo.Destroyed);
        Assert.NotEqual(0, TemporalHighscores.FindOrInitialize(Id, (int)Difficulty.Medium).GetAllTime());
    }

    [Fact]
    public void TheSceneryHasNoGap()
    {
        Red.SetAccelerationInput(true);
        Red.SetBrakeInput(true);
        var ground = game.GetInChildren<WheelieParallaxController>()!.parallaxInstances[^1];
        for (var second = 0; second < 20; second++)
        {
            Play(1);
            Assert.InRange(ground.elements[0].LocalPosition.X, -3.5f * ground.distanceBetweenElements, -2 * ground.distanceBetweenElements);
            for (var i = 1; i < ground.elements.Count; i++)
                Assert.Equal(ground.distanceBetweenElements, ground.elements[i].LocalPosition.X - ground.elements[i - 1].LocalPosition.X, 0.01f);
        }
    }

    private static void Ride(WheelieEntity bike, Func<bool> until, float atMost) => PlayUntil(
        () =>
        {
            Balance(bike);
            return until();
        },
        atMost);

    /// <summary>Presses what keeps the wheel in the middle of the band.</summary>
    private static void Balance(WheelieEntity bike)
    {
        const float middle = 33;
        var soon = bike.rotationAngle + 0.25f * bike.rotationVelocity;
        bike.SetBrakeInput(soon > middle + 2);
        bike.SetAccelerationInput(soon < middle);
    }
}
