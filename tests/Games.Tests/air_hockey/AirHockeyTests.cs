using Corvane.Lumira.AirHockey;
using static Match;

/// <summary>Whole matches with fingers that know what they want.</summary>
public class AirHockeyTests
{
    private const int Finger = 1;
    private const int OtherFinger = 2;

    private ControllerHockey game = Start(cpu: false);

    private Body2D puck => game.puck.Get<Body2D>()!;

    private Vector2 Paddle => game.paddleRosso.Transform.Position2D;

    [Theory]
    [InlineData(0, -9.7f)]
    [InlineData(1, -9.7f)]
    [InlineData(2, -5)]
    [InlineData(3, -2)]
    public void AWildPaddleNeitherSwallowsThePuckNorDrivesItThroughTheRail(int seed, float y)
    {
        var random = new Random(seed);
        game.punteggioPerVincere = int.MaxValue;
        Fingers.Press(Finger, ToPixel(Paddle));
        for (var frame = 0; frame < 3000; frame++)
        {
            if (frame == 0 || puck.Position.Y > -0.5f || !game.canTap) Put(new Vector2(Paddle.X > 0 ? -4.3f : 4.3f, y), Vector2.Zero);
            var before = puck.Position - Paddle;
            if (frame % 4 == 0) Fingers.Move(Finger, ToPixel(puck.Position + 3 * new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f)));
            EngineLoop.PlayFrame();
            var after = puck.Position - Paddle;
            Assert.True(after.Length() > 1.45f, "The paddle lies on the puck.");
            Assert.False(before.Length() < 2.5f && Vector2.Dot(before, after) < 0, "The puck went through the paddle.");
            Assert.True(MathF.Abs(puck.Position.X) < (puck.Position.Y < -10 ? 2.5f : 4.5f), "The puck left the table.");
        }
    }

    [Fact]
    public void APaddleIsWhereItsFingerIsInTheSameFrame()
    {
        Put(new Vector2(-4, 5), Vector2.Zero);
        for (var x = 0.4f; x < 3; x += 0.4f)
        {
            var place = ToPixel(new Vector2(x, -7.5f));
            if (Fingers.Touches.Count == 0) Fingers.Press(Finger, place);
            else Fingers.Move(Finger, place);
            EngineLoop.PlayFrame();
            Assert.InRange(x - Paddle.X, -0.01f, 0.15f);
        }
    }

    [Fact]
    public void TheFirstFingerHoldsThePaddle()
    {
        Put(new Vector2(0, 5), Vector2.Zero);
        Fingers.Press(Finger, ToPixel(new Vector2(-2, -8)));
        Fingers.Press(OtherFinger, ToPixel(new Vector2(3, -4)));
        Play(1);
        Fingers.Release(OtherFinger);
        Play(0.1f);
        Assert.True(game.paddleRosso.preso);
        Assert.InRange(Vector2.Distance(Paddle, new Vector2(-2, -8)), 0, 0.01f);
        Fingers.Release(Finger);
        Play(0.1f);
        Assert.False(game.paddleRosso.preso);
    }

    [Fact]
    public void KeysDriveBothPaddlesAsFastAsAHand()
    {
        Put(new Vector2(-4, 0), Vector2.Zero);
        Keyboard.Press(Key.D);
        Keyboard.Press(Key.Down);
        Play(5 * Clock.FrameLength);
        Assert.InRange(Paddle.X, 2, 3.9f);
        Assert.InRange(game.paddleBlu.Transform.Position2D.Y, 3.6f, 5.5f);
        Keyboard.Release(Key.D);
        Keyboard.Release(Key.Down);
        Play(0.1f);
        Assert.False(game.paddleRosso.preso || game.paddleBlu.preso);
    }

    /// <summary>Straight up, it would pass beside it.</summary>
    [Fact]
    public void AKeyThatNearlyLeadsToANearPuckHitsIt()
    {
        Put(Paddle + new Vector2(1.8f, 3), Vector2.Zero);
        Keyboard.Press(Key.W);
        Play(0.1f);
        Assert.True(puck.Velocity.Length() > 5);
    }

    [Fact]
    public void AKeyThatLeadsHomePassesBesideThePuck()
    {
        Put(new Vector2(-4, 5), Vector2.Zero);
        Fingers.Press(Finger, ToPixel(new Vector2(0, -3)));
        Play(0.3f);
        Fingers.Release(Finger);
        Play(0.1f);
        Put(Paddle + new Vector2(1.8f, -3), Vector2.Zero);
        Keyboard.Press(Key.S);
        Play(0.3f);
        Assert.True(Paddle.Y < -6);
        Assert.Equal(Vector2.Zero, puck.Velocity);
    }

    [Fact]
    public void EachGoalCountsForTheOtherSideAndTheServeAlternatesUntilTheLastPoint()
    {
        game.punteggioPerVincere = 2;
        var first = game.turno;
        Put(new Vector2(0, -9.2f), new Vector2(0, -20));
        Play(0.5f);
        Assert.Equal((0, 1, false), (game.punteggioRosso, game.punteggioBlu, game.canTap));
        Play(0.8f);
        Assert.Equal((first.Inverso(), true), (game.turno, game.canTap));

        Put(new Vector2(0, -9.2f), new Vector2(0, -20));
        Play(0.5f);
        Assert.Equal((0, 2, true), (game.punteggioRosso, game.punteggioBlu, game.vinto));
        Play(0.8f);
        Assert.Equal((first.Inverso(), false), (game.turno, game.canTap));
    }

    [Fact]
    public void OnlyHardPaddleHitsTireTheComputer()
    {
        game.collisioniMatchPerDifficoltaMinima = 5;
        Put(new Vector2(-2, -4), new Vector2(-30, 0));
        Play(0.15f);
        Put(new Vector2(0, -5), new Vector2(0, -6));
        Play(0.5f);
        Assert.Equal((0, 0.75f), (game.collisioniMatch, game.difficoltaCalcolata));

        Put(new Vector2(0, -5), new Vector2(0, -30));
        Play(0.1f);
        Assert.Equal(0.7f, game.difficoltaCalcolata, 3);
        foreach (var strength in new[] { 0.65f, 0.6f, 0.55f, 0.55f })
        {
            game.PuckCollisione();
            Assert.Equal(strength, game.difficoltaCalcolata, 3);
        }
    }

    [Fact]
    public void TheComputerBringsThePuckOutOfEveryCorner()
    {
        game = Start(cpu: true);
        game.punteggioPerVincere = int.MaxValue;
        for (var x = -4.3f; x < 4.4f; x += 0.86f)
        {
            for (var y = 0.1f; y < 9.8f; y += 0.96f)
            {
                PlayUntil(() => game.canTap, 3);
                Put(new Vector2(x, y), Vector2.Zero);
                PlayUntil(() => puck.Position.Y < 0 || !game.canTap, 5);
            }
        }
    }

    private static ControllerHockey Start(bool cpu)
    {
        var game = Open<ControllerHockey>("2_AIRHOCKEY", cpu);
        PlayUntil(() => game.inizializzato);
        return game;
    }

    private static Vector2 ToPixel(Vector2 point) => Camera.Main!.WorldToScreen(new Vector3(point, 0));

    private void Put(Vector2 position, Vector2 velocity) => (puck.Position, puck.Velocity) = (position, velocity);
}
