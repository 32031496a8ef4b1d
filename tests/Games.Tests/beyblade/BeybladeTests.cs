using Corvane.Lumira.Beyblade;
using static Match;

public class BeybladeTests
{
    private ControllerBeyBlade game = Start();

    private Beyblade Red => game.giocatoreSUD;

    private Beyblade Blue => game.giocatoreNORD;

    [Theory]
    [InlineData(8, 0)]
    [InlineData(8, -5)]
    public void WhoeverIsSlowerIsThrownFarther(float red, float blue)
    {
        Put(Red, new Vector2(-1, 0), new Vector2(red, 0));
        Put(Blue, new Vector2(1, 0), new Vector2(blue, 0));
        var (redReach, blueReach) = (0f, 0f);
        for (var i = 0; i < 60; i++)
        {
            Play(Clock.FrameLength);
            redReach = MathF.Max(redReach, -Red.Transform.Position.X);
            blueReach = MathF.Max(blueReach, Blue.Transform.Position.X);
        }

        Assert.True(blueReach > redReach + 0.5f, $"Red came to {redReach}, blue to {blueReach}.");
    }

    [Fact]
    public void ClashesThrowHarderNearTheRim()
    {
        var usual = SpeedAfterClash(0);
        var harder = SpeedAfterClash(1.9f);
        Assert.True(harder > usual + 0.5f, $"{harder} instead of {usual}.");
    }

    [Fact]
    public void NobodyIsFasterThanTheTopSpeed()
    {
        Put(Blue, new Vector2(0, 2), Vector2.Zero);
        Put(Red, Vector2.Zero, new Vector2(0, -30));
        Play(0.05f);
        Assert.InRange(Red.Velocity.Length(), 0.9f * Red.velocitaMassima, Red.velocitaMassima);
    }

    [Fact]
    public void AFallIsAPointForTheOtherAndEndsInTheMiddle()
    {
        Put(Red, new Vector2(-2.5f, 0), new Vector2(-9, 0));
        PlayUntil(() => Red.morto, 0.5f);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        Play(1.4f);
        Assert.True(Red.morto);
        Put(Blue, new Vector2(0, 2.3f), Vector2.Zero);
        Play(0.15f);
        Assert.False(Red.morto);
        Assert.InRange(Red.DistanceFromMiddle, 0, 0.1f);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void BothMayFallAtOnce()
    {
        Put(Red, new Vector2(-2.8f, 0), new Vector2(-9, 0));
        Put(Blue, new Vector2(2.8f, 0), new Vector2(9, 0));
        Play(0.5f);
        Assert.Equal((1, 1), (game.punteggioRosso, game.punteggioBlu));
        Play(3);
        Assert.True(Vector3.Distance(Red.Transform.Position, Blue.Transform.Position) > 1.4f, "They stick in each other.");
    }

    /// <summary>Else they lean on each other for good.</summary>
    [Fact]
    public void WhoeverComesBackUnderTheOtherIsThrownOut()
    {
        Put(Red, new Vector2(-2.8f, 0), new Vector2(-9, 0));
        PlayUntil(() => Red.morto, 0.5f);
        Put(Blue, Vector2.Zero, Vector2.Zero);
        PlayUntil(() => !Red.morto, 2);
        PlayUntil(() => Vector3.Distance(Red.Transform.Position, Blue.Transform.Position) > 2, 1);
    }

    [Fact]
    public void TwoWhoComeBackAndPushEachOtherSlipApart()
    {
        Put(Red, new Vector2(-2.8f, 0), new Vector2(-9, 0));
        Put(Blue, new Vector2(2.8f, 0), new Vector2(9, 0));
        Play(2);
        Keyboard.Press(Key.D);
        Keyboard.Press(Key.Left);
        PlayUntil(() => MathF.Abs(Red.Transform.Position.Z) > 0.5f, 20);
    }

    [Fact]
    public void TheLastFallEndsTheMatch()
    {
        game.punteggioBlu = game.punteggioPerVincere - 1;
        Put(Red, new Vector2(-2.8f, 0), new Vector2(-9, 0));
        PlayUntil(() => game.vinto, 0.5f);
        Play(4);
        Assert.True(Red.morto);
        Assert.False(Blue.morto);
    }

    /// <summary>Neither does it help to hold one key.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(HandKey.Up)]
    [InlineData(HandKey.Right)]
    public void WhoeverNeverSteersLosesToTheComputer(HandKey? held)
    {
        game = Start(cpu: true);
        if (held is { } key) Keyboard.Press(Hands.KeyOf(Side.Red, key));
        PlayUntil(() => game.vinto, 90);
        Assert.InRange(game.punteggioRosso, 0, 2);
        Assert.Equal(game.punteggioPerVincere, game.punteggioBlu);
    }

    private static ControllerBeyBlade Start(bool cpu = false)
    {
        var game = Open<ControllerBeyBlade>("84_BEYBLADE", cpu);
        PlayUntil(() => game.inizializzato);
        return game;
    }

    private float SpeedAfterClash(float fromMiddle)
    {
        Put(Red, new Vector2(-1, fromMiddle), new Vector2(4, 0));
        Put(Blue, new Vector2(1, fromMiddle), new Vector2(-4, 0));
        PlayUntil(() => Red.Velocity.X < 0, 0.5f);
        return -Red.Velocity.X;
    }

    private static void Put(Beyblade top, Vector2 place, Vector2 velocity)
    {
        top.Transform.Position = place.ToVector3(Asse.Y);
        top.Get<Body3D>()!.Velocity = velocity.ToVector3(Asse.Y);
    }
}
