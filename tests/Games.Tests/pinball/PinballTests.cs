using Corvane.Lumira.Pinball;
using Corvane.Shared.NPlayers;
using static Match;

public class PinballTests
{
    private const int Finger = 1;

    private ControllerPinball game = Start(cpu: false);

    private Body2D Ball => game.pallina;

    private (long Red, long Blue) Score => (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE));

    private bool[] Lifted => [.. game.bracciPinball.Select(beak => beak.alzato)];

    [Fact]
    public void TheBallFallsToTheEndOfItsHalfAndCountsForTheOtherSide()
    {
        Put(new Vector2(0, 1), Vector2.Zero);
        PlayUntil(() => Score == (1, 0), 2);
        Assert.InRange(Ball.Position.Length(), 0, 0.1f);
        Assert.Equal(Vector2.One, Vector2.Abs(Ball.Velocity));
        Put(new Vector2(0, -1), Vector2.Zero);
        PlayUntil(() => Score == (1, 1), 2);
    }

    [Fact]
    public void OnlyGoalsBetweenGoAndTheLastPointCount()
    {
        game = Open<ControllerPinball>("28_PINBALL", cpu: false);
        Put(new Vector2(0, -4.6f), Vector2.Zero);
        Play(0.5f);
        Assert.Equal((0, 0), Score);

        PlayUntil(() => game.inited);
        game.scoreToWin = 1;
        Put(new Vector2(0, -4.6f), Vector2.Zero);
        Play(0.1f);
        Assert.Equal((0, 1, true), (Score.Red, Score.Blue, game.gameWon));
        Assert.InRange(Ball.Position.Y, -10, -4.5f);
        Play(0.5f);
        Assert.Equal((0, 1), Score);
    }

    [Theory]
    [InlineData(Key.A, true, false)]
    [InlineData(Key.D, false, true)]
    [InlineData(Key.Space, true, true)]
    public void KeysLiftBeaksForAsLongAsTheyAreHeld(Key key, bool left, bool right)
    {
        Keyboard.Press(key);
        Play(0.1f);
        Assert.Equal([left, right, false, false], Lifted);
        Keyboard.Release(key);
        Play(0.1f);
        Assert.Equal([false, false, false, false], Lifted);
    }

    [Theory]
    [InlineData(-1.5f, 3, true, false)]
    [InlineData(2.5f, 1, false, true)]
    [InlineData(0.2f, 4, true, true)]
    public void AFingerLiftsTheBeakOnItsSideAndBothInTheMiddle(float x, float y, bool left, bool right)
    {
        Fingers.Press(Finger, Camera.Main!.WorldToScreen(new Vector3(x, y, 0)));
        Play(0.1f);
        Assert.Equal([false, false, left, right], Lifted);
        Fingers.Release(Finger);
    }

    [Fact]
    public void ATapInTimeThrowsTheBallAcrossAndBeaksThatAreHeldUpLetItThrough()
    {
        game.scoreToWin = int.MaxValue;
        var thrown = 0;
        foreach (var x in new[] { -0.5f, -0.3f, 0.3f, 0.5f })
        {
            Drop(x);
            PlayUntil(() => Ball.Position.Y < -2.95f, 2);
            Lift(true);
            Play(0.1f);
            Lift(false);
            for (var frame = 0; frame < 120 && Ball.Position.Y <= 0.5f; frame++) EngineLoop.PlayFrame();
            if (Ball.Position.Y > 0.5f) thrown++;
        }

        // A beak's very tip may send one astray.
        Assert.InRange(thrown, 3, 4);

        Lift(true);
        foreach (var x in new[] { -1.8f, -1.2f, -0.5f, 0, 0.5f, 1.2f, 1.8f })
        {
            var before = Score.Blue;
            Drop(x);
            PlayUntil(() => Score.Blue > before, 30);
        }
    }

    [Fact]
    public void HoweverWildlyTheBeaksSnapTheBallStaysOnTheTableAndInMotion()
    {
        game.scoreToWin = int.MaxValue;
        var random = new Random(1);
        var rest = 0;
        for (var frame = 0; frame < 3 * 3600; frame++)
        {
            var beak = random.Next(4);
            if (random.Next(8) == 0) game.PremiBraccio(beak);
            else if (random.Next(8) == 0) game.LasciaBraccio(beak);
            EngineLoop.PlayFrame();
            var (x, y) = (MathF.Abs(Ball.Position.X), MathF.Abs(Ball.Position.Y));
            Assert.True(x < (y > 3.6f ? 1.25f : 1.95f) && y < 4.8f, $"The ball left the table at {Ball.Position}.");
            rest = Ball.Velocity.Length() < 0.1f ? rest + 1 : 0;
            Assert.True(rest < 60, $"The ball rests at {Ball.Position}.");
        }
    }

    [Fact]
    public void TheComputerLiftsTheBeakBelowTheBallAndLowersItOnlyWhenTheBallIsGone()
    {
        game = Start(cpu: true);
        game.SetDifficulty(1);
        var line = game.limiteCPU.Position.Y;
        Hold(new Vector2(1, line - 0.05f));
        Assert.Equal([false, false], Lifted[2..]);
        Hold(new Vector2(1, line + 0.05f));
        Assert.Equal([false, true], Lifted[2..]);
        Hold(new Vector2(1, line - 0.2f));
        Assert.Equal([false, true], Lifted[2..]);
        Hold(new Vector2(1, line - 0.3f));
        Assert.Equal([false, false], Lifted[2..]);
        Hold(new Vector2(-1, line + 0.05f));
        Assert.Equal([true, false], Lifted[2..]);
    }

    [Fact]
    public void TheGongKicksTheBallAwayButLetsItBegin()
    {
        PlayUntil(() => game.bumper.Active, 10);
        Put(new Vector2(0.3f, -1.5f), new Vector2(0, 8));
        PlayUntil(() => Ball.Velocity.Y < 0, 1);
        Assert.InRange(Ball.Velocity.Length(), 5, 10);

        Put(new Vector2(1.7f, -1.5f), Vector2.Zero);
        Play(0.1f);
        game.ResettaPallina();
        Play(0.1f);
        Assert.InRange(Ball.Velocity.Length(), 1.3f, 2.5f);
    }

    private static ControllerPinball Start(bool cpu)
    {
        var game = Open<ControllerPinball>("28_PINBALL", cpu);
        PlayUntil(() => game.inited);
        Play(0.3f);
        return game;
    }

    private void Put(Vector2 position, Vector2 velocity) => (Ball.Position, Ball.Velocity) = (position, velocity);

    /// <summary>Waits until the beaks are where they belong, and lets the ball fall on red's.</summary>
    private void Drop(float x)
    {
        for (var frame = 0; frame < 90; frame++)
        {
            Put(new Vector2(0, 1.5f), Vector2.Zero);
            EngineLoop.PlayFrame();
        }

        Put(new Vector2(x, -1.2f), Vector2.Zero);
    }

    private void Hold(Vector2 place)
    {
        for (var frame = 0; frame < 5; frame++)
        {
            Put(place, Vector2.Zero);
            EngineLoop.PlayFrame();
        }
    }

    private void Lift(bool up)
    {
        for (var beak = 0; beak < 2; beak++)
        {
            if (up) game.PremiBraccio(beak);
            else game.LasciaBraccio(beak);
        }
    }
}
