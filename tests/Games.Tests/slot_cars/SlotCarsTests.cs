using Corvane.NPlayers.SlotCars;
using static Match;

public sealed class SlotCarsTests
{
    private const string Id = "68_SLOTCARS";

    private SlotCarsController game = null!;

    private RaceCar Red => game.racingCars[Side.Red];

    private RaceCar Blue => game.racingCars[Side.Blue];

    /// <summary>However long the pedal is held, only speed above a bend's limit throws a car off. It drives again after 1.25 seconds.</summary>
    [Theory]
    [InlineData(0.26f, false)]
    [InlineData(0.3f, true)]
    public void ABendThrowsOffWhoeverIsTooFast(float speed, bool fliesOff)
    {
        Start(cpu: false);
        Red.MaxSpeed = speed;
        Keyboard.Press(Key.Space);
        PlayUntil(() => Red.TriggeredAccident || Red.CurrentLap == 1);
        Assert.Equal(fliesOff, Red.TriggeredAccident);
        if (!fliesOff) return;
        var share = Red.Share;
        Play(1.2f);
        Assert.True(Red.TriggeredAccident);
        Play(0.1f);
        Assert.False(Red.TriggeredAccident);
        Assert.Equal(share, Red.Share, 0.01f);
        PlayUntil(() => Red.CurrentSpeed > 0.05f, atMost: 0.5f);
    }

    [Fact]
    public void TimeAboveTheLimitAddsUpInABendAndIsForgottenAfterIt()
    {
        Start(cpu: false);
        var limit = game.trackSelected.Curves[0].MaxSpeedAllowed;
        (Red.AccelerationForce, Red.DecelerationForce) = (100, -100);
        Keyboard.Press(Key.Space);
        for (var bend = 0; bend < 2; bend++)
        {
            Red.MaxSpeed = limit;
            PlayUntil(() => game.trackSelected.CurveAt(Red.Share) is not null);
            TooFastFor(0.15f);
            PlayUntil(() => game.trackSelected.CurveAt(Red.Share) is null);
        }

        PlayUntil(() => game.trackSelected.CurveAt(Red.Share) is not null);
        TooFastFor(0.15f);
        Play(0.1f);
        Assert.False(Red.TriggeredAccident);
        TooFastFor(0.15f);
        Assert.True(Red.TriggeredAccident);

        void TooFastFor(float seconds)
        {
            Red.MaxSpeed = limit + 0.01f;
            Play(seconds);
            Red.MaxSpeed = limit;
        }
    }

    [Fact]
    public void APedalHeldDuringTheCountdownDrivesOffAtGo()
    {
        game = Open<SlotCarsController>(Id, cpu: false);
        Keyboard.Press(Key.Enter);
        PlayUntil(() => game.canTap);
        Assert.Equal((0, 0), (Red.CurrentSpeed, Blue.CurrentSpeed));
        Play(0.3f);
        Assert.True(Blue.CurrentSpeed > 0.04f);
        Assert.Equal(0, Red.TrackProgress, 0.01f);
    }

    [Fact]
    public void WhoeverTapsTheirWayThroughABendIsNotToldToHold()
    {
        Start(cpu: false);
        Keyboard.Press(Key.Space);
        Play(0.8f);
        Keyboard.Release(Key.Space);
        Play(0.05f);
        Press(Key.Space);
        Assert.DoesNotContain(Scenes.FindAll<TextRenderer>(), static text => text.Text == "Hold longer!");
    }

    /// <summary>On both tracks, whoever is told first.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.3f, 0)]
    [InlineData(0, 0.3f)]
    public void BothCanReadThatTheyShouldHoldLonger(float redWaits, float blueWaits)
    {
        foreach (var window in new[] { new Vector2(1920, 1080), Screen.Size, new Vector2(1920, 1080), Screen.Size })
        {
            Display.WindowSize = window;
            Start(cpu: false);
            TarselTween.DelayedCall(game.Owner, () => Tap(Key.Space), redWaits);
            TarselTween.DelayedCall(game.Owner, () => Tap(Key.Enter), blueWaits);
            var readable = 0;
            for (var frame = 0; frame < 60; frame++)
            {
                EngineLoop.PlayFrame();
                var words = Scenes.FindAll<TextRenderer>().Where(static text => text.Text == "Hold longer!").Select(static text => text.Bounds).ToList();
                if (words.Count < 2) continue;
                Assert.True(MathF.Abs(Vector2.Dot(words[0].Center - words[1].Center, Screen.Up)) > words.Max(static word => word.Height));
                readable++;
            }

            Assert.NotEqual(0, readable);
        }

        void Tap(Key key)
        {
            Keyboard.Press(key);
            TarselTween.DelayedCall(game.Owner, () => Keyboard.Release(key), 0.05f);
        }
    }

    [Fact]
    public void EachLapIsHeard()
    {
        Start(cpu: false);
        Red.MaxSpeed = 0.25f;
        Keyboard.Press(Key.Space);
        for (var lap = 1; lap < 3; lap++)
        {
            PlayUntil(() => Red.CurrentLap == lap);
            var sounds = AudioManager.Instance!.Owner.GetAllInChildren<AudioSource>();
            Assert.Contains(sounds, static source => source.IsPlaying && source.Time == 0 && source.Clip == Side.Red.PointSound);
        }
    }

    [Fact]
    public void TheLastLapWinsAndBothCoast()
    {
        Start(cpu: false);
        game.scoreToWin = 2;
        Red.MaxSpeed = 0.25f;
        Keyboard.Press(Key.Space);
        PlayUntil(() => Red.CurrentLap == 1);
        Assert.Equal((1, 0), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
        PlayUntil(() => game.gameWon);
        Assert.Equal(Giocatore.ROSSO, Controller.Instance.Winner);
        Assert.InRange(Red.TrackProgress, 2, 2.02f);
        Assert.True(game.GetPoints(Side.Red) > game.GetPoints(Side.Blue));
        Play(1.1f);
        Assert.Equal((false, false), (Red.TriggeredAccident, Blue.TriggeredAccident));
        Assert.Equal((0, 0), (Red.CurrentSpeed, Blue.CurrentSpeed));
    }

    [Fact]
    public void TwoWhoDriveAlikeTie()
    {
        Start(cpu: false);
        game.scoreToWin = 1;
        Red.MaxSpeed = Blue.MaxSpeed = 0.25f;
        Keyboard.Press(Key.Space);
        Keyboard.Press(Key.Enter);
        PlayUntil(() => game.gameWon);
        Assert.Equal((1, 1), (game.GetPoints(Side.Red), game.GetPoints(Side.Blue)));
    }

    /// <summary>On both tracks, which take turns.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void TheComputerLetsGoInTimeWhenItKeepsControl(float control, bool fliesOff)
    {
        for (var match = 0; match < 2; match++) DriveThreeLaps(control, fliesOff);
    }

    [Theory]
    [InlineData(0, 0.8f, 0.9f)]
    [InlineData(0.3f, 0.824f, 0.927f)]
    [InlineData(-2, 0.72f, 0.81f)]
    public void TheComputerDrivesBetterWhenItIsBehind(float lead, float control, float speed)
    {
        var difficulty = new SlotCarsDifficulty { keepControlInCurvePercentage = 0.8f, speedDecreaseInCurvePercentage = 0.9f };
        difficulty.CalculateDifficultySwing(lead);
        Assert.Equal(control, difficulty.keepControlInCurveCalculated, 0.0001f);
        Assert.Equal(speed, difficulty.speedDecreaseInCurveCalculated, 0.0001f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void EachTrackHasItsTurnAndNoneComesTwiceInARow(int count)
    {
        var bag = new TrackBag([.. Enumerable.Range(0, count).Select(_ => SomeTrack())]);
        var drawn = Enumerable.Range(0, 30).Select(_ => bag.Draw()).ToArray();
        foreach (var round in drawn.Chunk(count)) Assert.Equal(count, round.Distinct().Count());
        Assert.Equal(count == 1, drawn.Zip(drawn.Skip(1)).Any(pair => pair.First == pair.Second));
    }

    private void DriveThreeLaps(float control, bool fliesOff)
    {
        game = Open<SlotCarsController>(Id, cpu: true);
        (game.gameCPU.normalDifficulty.keepControlInCurvePercentage, game.gameCPU.normalDifficulty.speedDecreaseInCurvePercentage) = (control, 0.9f);
        var flights = 0;
        for (var wasOff = false; Blue.CurrentLap < 3; EngineLoop.PlayFrame())
        {
            if (Blue.TriggeredAccident && !wasOff) flights++;
            wasOff = Blue.TriggeredAccident;
            Assert.True(Clock.RealNow < 40);
        }

        Assert.Equal(fliesOff, flights >= 3 * game.trackSelected.Curves.Length);
        if (!fliesOff) Assert.Equal(0, flights);
    }

    private static RaceTrack SomeTrack() =>
        new() { TrackSpline = new SplinePath([Vector3.Zero, Vector3.UnitX]), StartPoint = 0, Curves = [], Tureen = default, Plate = default };

    private void Start(bool cpu)
    {
        game = Open<SlotCarsController>(Id, cpu);
        PlayUntil(() => game.canTap);
    }
}
