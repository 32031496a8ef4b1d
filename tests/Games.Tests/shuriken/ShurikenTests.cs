using Corvane.Lumira.Shuriken;
using static Match;

/// <summary>A garden in which a test throws the star.</summary>
public class ShurikenTests
{
    private ControllerShuriken game = null!;

    private Shuriken Star => game.shuriken;

    private (int Red, int Blue) Canes => (game.punteggioRosso, game.punteggioBlu);

    /// <summary>Also at a speed at which it would jump over the whole row between two steps.</summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(9, -4)]
    [InlineData(500, 2)]
    public void TheStarCutsTheCaneInItsWay(float speed, float x)
    {
        Start();
        Star.Get<LimitaVelocita>()!.Enabled = false;
        Throw(new Vector2(x, 0), new Vector2(0, speed));
        PlayUntil(() => !Star.IsInPlay, 2);
        Assert.Equal([x], game.Row(Side.Blue).Where(cane => cane.tagliata).Select(cane => cane.Transform.Position.X));
        Assert.Equal((5, 4), Canes);
    }

    [Fact]
    public void AStumpStopsTheStarAndCostsNothing()
    {
        Start();
        for (var i = 0; i < 2; i++)
        {
            var half = Star.Half;
            Throw(new Vector2(2, 0), new Vector2(0, 9));
            PlayUntil(() => !Star.IsInPlay, 2);
            PlayUntil(() => Star.IsInPlay, 2);
            Assert.Equal((5, 4), Canes);
            Assert.Equal(half.Other, Star.Half);
        }
    }

    [Fact]
    public void AFingerThrowsTheStarButCannotCarryItAcrossTheMiddle()
    {
        Start();
        Star.Transform.Position2D = new Vector2(0, -3);
        Play(0.1f);
        Fingers.Press(1, Pixel(0, -3));
        for (var y = -3f; y < 5; y += 0.25f)
        {
            Fingers.Move(1, Pixel(0, y));
            Play(1 / 60f);
            Assert.False(Star.isRaccolto && Star.myRigid.Position.Y > 0.3f);
        }

        PlayUntil(() => !Star.IsInPlay, 2);
        Assert.Equal((5, 4), Canes);
    }

    [Theory]
    [InlineData(0, -3.8f)]
    [InlineData(4, -1)]
    public void ATapInTheHalfWhereTheStarLiesThrowsIt(float x, float y)
    {
        Start(cpu: true);
        Fingers.Press(1, Pixel(x, y));
        Play(0.1f);
        Fingers.Release(1);
        Play(0.1f);
        Assert.True(Star.Threatens(Side.Blue));
    }

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.Space)]
    public void KeysPushTheStarAsideAndThrowIt(Key key)
    {
        Start(cpu: true);
        game.scriptCPU.Enabled = false;
        Keyboard.Press(Key.D);
        PlayUntil(() => Star.myRigid.Position.X > 1.8f, 1);
        Keyboard.Release(Key.D);
        Keyboard.Press(key);
        Play(0.1f);
        Keyboard.Release(key);
        PlayUntil(() => !Star.IsInPlay, 3);
        Assert.Equal([2], game.Row(Side.Blue).Where(cane => cane.tagliata).Select(cane => cane.Transform.Position.X));
    }

    /// <summary>Against the computer, its half is its own.</summary>
    [Theory]
    [InlineData(false, 3, true)]
    [InlineData(true, 3, false)]
    [InlineData(true, -3, true)]
    public void FingersTakeTheStarWhereAPersonPlays(bool cpu, float y, bool isTaken)
    {
        Start(cpu);
        game.scriptCPU.Enabled = false;
        Star.Transform.Position2D = new Vector2(0, y);
        Play(0.1f);
        Fingers.Press(1, Pixel(0, y));
        Play(0.1f);
        Assert.Equal(isTaken, Star.isRaccolto);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(3, false)]
    public void WhoeverGrabsBesideAThrownStarHasToLetItPass(float aside, bool isCaught)
    {
        Start();
        Throw(new Vector2(0, -1), new Vector2(0, 9));
        Play(0.4f);
        var place = Star.Transform.Position2D;
        Fingers.Press(1, Pixel(aside, place.Y + 0.2f));
        Play(0.05f);
        Fingers.Press(2, Pixel(0, Star.Transform.Position.Y + 0.2f));
        Play(0.05f);
        Assert.Equal((isCaught, !isCaught), (Star.isRaccolto, Star.IsFlying));
    }

    /// <summary>Both sides' pulls are added, so that equal ones leave its way straight.</summary>
    [Theory]
    [InlineData(Key.D, null, 1)]
    [InlineData(Key.D, Key.Left, 0)]
    [InlineData(Key.A, Key.Left, -2)]
    public void HandsBendTheFlight(Key red, Key? blue, int pulls)
    {
        Start();
        Throw(new Vector2(0, -4), new Vector2(0, 9));
        Keyboard.Press(red);
        if (blue is { } key) Keyboard.Press(key);
        Play(0.3f);
        Assert.Equal(pulls * 0.5f, Star.myRigid.Position.X, 0.2f);
    }

    /// <summary>Also one that has come to rest while it rolled back towards the middle.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-2.5f)]
    public void TheComputerTakesTheStarInItsHalfAndThrowsItBack(float speed)
    {
        Start(cpu: true);
        Throw(new Vector2(1, 4), new Vector2(0, speed));
        PlayUntil(() => Star.Threatens(Side.Red), 9);
        Assert.True(Star.myRigid.Position.Y > 0);
    }

    [Fact]
    public void TheLastCaneDecides()
    {
        Start();
        foreach (var cane in game.Row(Side.Red)) game.CannaTagliata(cane.giocatore);
        Assert.Equal((true, (0, 5)), (game.vinto, Canes));
    }

    private static Vector2 Pixel(float x, float y) => Camera.Main!.WorldToScreen(new Vector3(x, y, 0));

    private void Start(bool cpu = false)
    {
        game = Open<ControllerShuriken>("12_SHURIKEN", cpu);
        PlayUntil(() => game.inizializzato);
    }

    private void Throw(Vector2 from, Vector2 velocity)
    {
        Star.Transform.Position2D = from;
        Star.myRigid.Velocity = velocity;
    }
}
