using Corvane.Lumira.Spade;
using static Match;

/// <summary>Real fingers and keys throw the swords.</summary>
public class SpadeTests
{
    private ControllerSpade game = null!;

    private static Vector2 Home => new(0, -13);

    [Fact]
    public void AHeldSwordFollowsItsFingerUpToTheMiddleLine()
    {
        Start();
        var sword = Grab(Side.Red);
        MoveFinger(Side.Red, new Vector2(5, 9));
        Play(1);
        Assert.Equal(5, sword.Transform.Position.X, 0.1f);
        Assert.Equal(0, sword.Transform.Position.Y, 0.1f);
        Fingers.Press(7, Camera.Main!.WorldToScreen(new Vector3(5, 0, 0)));
        Play(0.1f);
        Fingers.Release(7);
        Play(0.1f);
        Assert.True(sword.presa);
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(40, 0)]
    [InlineData(20, 12)]
    public void AThrowGoesWhereTheFingerWentAndEquallyFar(float speed, float aside)
    {
        Start();
        game.SeaLions = [];
        var sword = Grab(Side.Red);
        var way = new Vector2(aside, speed);
        Swing(Side.Red, way);
        var from = sword.Transform.Position2D;
        Play(0.65f);
        var flown = sword.Transform.Position2D - from;
        Assert.Equal(0, Rotations.Difference(Rotations.Of(way), Rotations.Of(flown)), 1f);
        Assert.Equal(37, flown.Length(), 1.5f);
        Assert.True(game.spadaRossa!.triggerSpada.Active);
    }

    [Fact]
    public void WithoutASwingTheSwordDropsAndAnotherOneComes()
    {
        Start();
        var sword = Grab(Side.Red);
        MoveFinger(Side.Red, new Vector2(0, -5));
        Play(0.5f);
        Fingers.Release((int)Side.Red);
        Play(0.5f);
        Assert.False(sword.lama.Enabled);
        Assert.NotSame(sword, game.spadaRossa);
        Assert.True(game.spadaRossa!.triggerSpada.Active);
        Play(1);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void AShakeThrowsNoSwordOfAStillHand()
    {
        Start();
        var sword = Grab(Side.Red);
        Play(0.2f);
        game.telecamera.Shake();
        Play(0.05f);
        Fingers.Release((int)Side.Red);
        Play(0.1f);
        Assert.False(sword.lama.Enabled);
    }

    [Theory]
    [InlineData(Side.Red)]
    [InlineData(Side.Blue)]
    public void ATargetCountsOnceForWhoHitsIt(Side side)
    {
        Start();
        var target = game.SeaLions.First(seaLion => seaLion.Side != side);
        var sword = Grab(side);
        Swing(side, 20 * Vector2.Normalize(target.Transform.Position2D - sword.Transform.Position2D));
        Play(0.6f);
        Assert.Equal((1, 0), (game.GetPoints(side), game.GetPoints(side.Other)));
        Assert.InRange(Vector2.Distance(sword.Transform.Position2D, target.Transform.Position2D), 2, 6);
    }

    [Fact]
    public void NoSwordTouchesTheTargetsOfItsOwnSide()
    {
        Start();
        var own = game.SeaLions.First(seaLion => seaLion.Side == Side.Red);
        Grab(Side.Red);
        Swing(Side.Red, 20 * Vector2.Normalize(own.Transform.Position2D - Home));
        Play(0.7f);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>Also at a speed at which they would pass each other between two frames.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void TwoBladesThatMeetBreak(float faster)
    {
        Start();
        var (red, blue) = (Grab(Side.Red), Grab(Side.Blue));
        Swing((Side.Red, new Vector2(0, 20)), (Side.Blue, new Vector2(0, -20)));
        SlowMotion.Start(faster);
        Play(0.4f / faster);
        SlowMotion.End();
        Assert.Equal((true, true), (red.isRotta, blue.isRotta));
        Play(0.5f);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>The direction may be let go a moment before the sword.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(0.06f, true)]
    [InlineData(0.2f, false)]
    public void KeysThrowStraightAhead(float pause, bool flies)
    {
        Start();
        game.SeaLions = [];
        var sword = game.spadaRossa!;
        Keyboard.Press(Key.Space);
        Play(0.2f);
        Keyboard.Press(Key.W);
        Play(0.3f);
        Keyboard.Release(Key.W);
        Play(pause);
        Keyboard.Release(Key.Space);
        Play(0.3f);
        Assert.Equal(flies, sword.Transform.Position.Y > 0);
        Assert.Equal(0, sword.Transform.Position.X, 0.5f);
    }

    [Fact]
    public void AKeyTakesASwordThatOnlyComesYet()
    {
        Start();
        var first = game.spadaRossa!;
        Press(Key.Space);
        Assert.NotEqual(first, game.spadaRossa);
        Keyboard.Press(Key.Space);
        Play(0.1f);
        Assert.False(game.spadaRossa!.presa);
        PlayUntil(() => game.spadaRossa!.presa, atMost: 0.5f);
    }

    [Fact]
    public void AKeyTakesTheNextSwordAlsoWhenADirectionIsLetGoLate()
    {
        Start();
        game.SeaLions = [];
        Keyboard.Press(Key.Space);
        Play(0.2f);
        Keyboard.Press(Key.W);
        Play(0.15f);
        Keyboard.Release(Key.Space);
        Play(0.1f);
        Keyboard.Press(Key.Space);
        Play(0.3f);
        Keyboard.Release(Key.W);
        PlayUntil(() => game.spadaRossa!.presa, atMost: 0.5f);
    }

    [Fact]
    public void TheComputerTakesItsSwordAndHits()
    {
        game = Open<ControllerSpade>("98_SPADE", cpu: true, difficulty: Difficolta.Hard);
        PlayUntil(() => game.punteggioBlu == 3, atMost: 30);
        Assert.Equal(0, game.punteggioRosso);
    }

    private void Start()
    {
        game = Open<ControllerSpade>("98_SPADE", cpu: false);
        PlayUntil(() => game.canTap);
    }

    private Spada Grab(Side side)
    {
        var sword = game.SwordOf(side)!;
        Fingers.Press((int)side, Camera.Main!.WorldToScreen(sword.Transform.Position));
        Play(0.05f);
        Assert.True(sword.presa);
        return sword;
    }

    private static void MoveFinger(Side side, Vector2 place) => Fingers.Move((int)side, Camera.Main!.WorldToScreen(place.ToVector3()));

    private void Swing(Side side, Vector2 speed) => Swing((side, speed));

    /// <summary>All let go at once. Speeds are in units a second.</summary>
    private void Swing(params (Side Side, Vector2 Speed)[] swings)
    {
        var from = swings.Select(swing => game.SwordOf(swing.Side)!.Transform.Position2D).ToArray();
        for (var frame = 1; frame <= 12; frame++)
        {
            foreach (var ((side, speed), place) in swings.Zip(from)) MoveFinger(side, place + speed * frame * Clock.FrameLength);
            Play(Clock.FrameLength);
        }

        foreach (var (side, _) in swings) Fingers.Release((int)side);
        Play(Clock.FrameLength);
    }
}
