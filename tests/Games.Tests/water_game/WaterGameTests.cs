using Corvane.Lumira.WaterGame;
using static Match;

/// <summary>Matches in which balls are put where they are needed, and pumps are pressed at a pace.</summary>
public class WaterGameTests
{
    private const string Id = "70_WATERGAME";

    private ControllerWaterGame game = null!;

    private BallWaterGame[] Red => [.. game.ballsPublic.Where(ball => ball.Side == Side.Red)];

    private Vector2 RedMiddle => game.redWaterContainer.Transform.Position2D;

    [Theory]
    [InlineData(0.9f, 0, 1)]
    [InlineData(-0.35f, 3, 0)]
    public void ABallCountsOnceAndOnlyFromAbove(float height, float speed, int points)
    {
        Start(cpu: false);
        Play(5);
        Assert.Equal(0, game.punteggioRosso);
        var ball = Red[0];
        ball.Transform.Position2D = RedMiddle + new Vector2(0, height);
        ball.Get<Body2D>()!.Velocity = new Vector2(0, speed);
        Play(5);
        Assert.Equal((points, 0), (game.punteggioRosso, game.punteggioBlu));
        Assert.True(ball.Transform.Position.Y < -1);
    }

    /// <summary>It pins the balls high up. When it ends, all of them come down again, and none stays in a hoop.</summary>
    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Medium)]
    [InlineData(Difficolta.Hard)]
    public void HammeringBothPumpsScoresNothing(Difficolta difficulty)
    {
        Start(cpu: true, difficulty);
        for (var i = 0; i < 200; i++)
        {
            if (i % 2 == 0) game.PressLeftButton(Side.Red);
            else game.PressRightButton(Side.Red);
            Play(0.08f);
        }

        Assert.Equal(0, game.punteggioRosso);
        Assert.All(Red, ball => Assert.True(ball.Transform.Position.Y > -0.5f));
        Play(8);
        Assert.All(Red, ball => Assert.True(ball.Transform.Position.Y < -0.5f, $"It hangs at {ball.Transform.Position2D - RedMiddle}."));
    }

    [Fact]
    public void TheComputerPlaysOnAfterTheVictory()
    {
        Start(cpu: true);
        game.Vittoria(Giocatore.ROSSO, tempoAttesa: 10);
        var presses = 0;
        for (var (end, last) = (Clock.Now + 5, game.timeLeftToPressButtonAi); Clock.Now < end; last = game.timeLeftToPressButtonAi)
        {
            Play(Clock.FrameLength);
            if (game.timeLeftToPressButtonAi > last) presses++;
        }

        Assert.True(presses > 1);
    }

    [Fact]
    public void BallsLieStillInCalmWater()
    {
        Start(cpu: false);
        Play(8);
        var places = Red.Select(ball => ball.Transform.Position2D).ToList();
        Play(5);
        Assert.All(Red.Zip(places), pair => Assert.Equal(0, Vector2.Distance(pair.First.Transform.Position2D, pair.Second), 0.01f));
    }

    [Fact]
    public void KeysAndFingersPressTheirOwnPumps()
    {
        Start(cpu: true);
        Play(5);
        Keyboard.Press(Key.A);
        Play(0.05f);
        Keyboard.Release(Key.A);
        Assert.True(Red[0].leftFlowMultiplier > 100);
        Assert.True(Red[0].rightFlowMultiplier < 10);

        Tap(game.Views.InFront(Side.Red, (RedMiddle + new Vector2(0.5f, 0)).ToVector3()));
        Assert.True(Red[0].rightFlowMultiplier > 100);
    }

    [Fact]
    public void ASwirlDiesAwayStepByStep()
    {
        Start(cpu: false);
        Play(10);
        var ball = Red[0];
        ball.waterFlowDecreaseRatio = 0.1f;
        game.PressLeftButton(Side.Red);
        var fresh = ball.leftFlowMultiplier;
        Play(0.2f);
        Assert.Equal(0.35f, ball.leftFlowMultiplier / fresh, 0.02f);
    }

    [Fact]
    public void AWeightMovesOnlyOnceWithinItsPause()
    {
        Start(cpu: false);
        Play(5);
        var (ball, weight) = (Red[0], Red[0].gravitionalObject.Transform);
        ball.ResetGravitionalPoint(new Vector3(1, 0, 0));
        ball.ResetGravitionalPoint(new Vector3(2, 0, 0));
        Assert.Equal(1, weight.Position.X);
        Play(ball.delayBetweenEachReset + 0.05f);
        ball.ResetGravitionalPoint(new Vector3(2, 0, 0));
        Assert.Equal(2, weight.Position.X);
    }

    [Theory]
    [InlineData(true, Difficolta.Easy, 0)]
    [InlineData(true, Difficolta.Hard, 2)]
    [InlineData(false, Difficolta.Hard, 1)]
    public void TheHoopsFitTheStrengthOfTheComputer(bool cpu, Difficolta difficulty, int shown)
    {
        Start(cpu, difficulty);
        SceneObject[][] sets = [game.easyBaskets, game.mediumBaskets, game.hardBaskets];
        for (var i = 0; i < sets.Length; i++) Assert.All(sets[i], basket => Assert.Equal(i == shown, basket.Active));
        Assert.Equal(cpu, game.blueWaterContainer.Magnet.Owner.Active);
    }

    [Fact]
    public void AHiddenHandPushesBallsAboveTheHoopToItsMiddle()
    {
        Start(cpu: true);
        Play(5);
        var (above, below) = (Red[0], Red[1]);
        above.Transform.Position2D = RedMiddle + new Vector2(0.8f, 0.8f);
        below.Transform.Position2D = RedMiddle + new Vector2(0.8f, -0.8f);
        above.Get<Body2D>()!.Velocity = below.Get<Body2D>()!.Velocity = Vector2.Zero;
        game.RedirectRedBallsIntoBasket();
        Assert.True(above.Get<Body2D>()!.Velocity.X < 0);
        Assert.Equal(0, below.Get<Body2D>()!.Velocity.X);
    }

    private void Start(bool cpu, Difficolta difficulty = Difficolta.Medium)
    {
        game = Open<ControllerWaterGame>(Id, cpu, difficulty: difficulty);
        PlayUntil(() => game.canTap);
    }
}
