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
    [InlineData(9, -3)]
    [InlineData(500, 1.5)]
    public void TheStarCutsTheCaneInItsWay(float speed, float x)
    {
        Start();
        Throw(new Vector2(x, 0), new Vector2(0, speed));
        PlayUntil(() => Canes == (7, 6), 2);
        Assert.Equal([x], game.Row(Side.Blue).Where(cane => cane.tagliata).Select(cane => cane.Transform.Position.X));
        Assert.Equal(Side.Red, Star.Half);
    }

    [Fact]
    public void AStumpCostsNothing()
    {
        Start();
        for (var i = 0; i < 2; i++)
        {
            Throw(new Vector2(1.5f, 0), new Vector2(0, 9));
            PlayUntil(() => Star.Transform.Position.Y > 6, 2);
            PlayUntil(() => MathF.Abs(Star.Transform.Position.Y) < 4, 1);
            Assert.Equal((7, 6), Canes);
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
            Play(Clock.FrameLength);
            Assert.False(Star.isRaccolto && Star.myRigid.Position.Y > 0.3f);
        }

        PlayUntil(() => Canes == (7, 6), 2);
    }

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.Space)]
    public void KeysPushTheStarAsideAndThrowIt(Key key)
    {
        Start(cpu: true);
        game.scriptCPU.Enabled = false;
        Throw(new Vector2(0, -Star.StartDistance), Vector2.Zero);
        Keyboard.Press(Key.D);
        PlayUntil(() => Star.myRigid.Position.X > 1.3f, 1);
        Keyboard.Release(Key.D);
        Keyboard.Press(key);
        Play(0.1f);
        Keyboard.Release(key);
        PlayUntil(() => Canes == (7, 6), 3);
        Assert.Equal([1.5f], game.Row(Side.Blue).Where(cane => cane.tagliata).Select(cane => cane.Transform.Position.X));
    }

    [Fact]
    public void ATapOfOneFrameThrowsTheStar()
    {
        Start();
        Throw(new Vector2(0, -Star.StartDistance), Vector2.Zero);
        Play(0.5f);
        Keyboard.Press(Key.Space);
        EngineLoop.PlayFrame();
        Keyboard.Release(Key.Space);
        PlayUntil(() => Canes == (7, 6), 2);
    }

    /// <summary>The star is back before the key is up.</summary>
    [Fact]
    public void WhoGrabsTooLateDoesntThrowTheNextStar()
    {
        Start();
        Throw(new Vector2(3, -5.5f), new Vector2(0, -9));
        Keyboard.Press(Key.Space);
        PlayUntil(() => Canes == (6, 7), 1);
        Play(0.1f);
        Keyboard.Release(Key.Space);
        Play(0.3f);
        Assert.Equal((Side.Red, false), (Star.Half, Star.IsFlying));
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
        Assert.Equal(pulls * 1.8f, Star.myRigid.Position.X, 0.3f);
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
    public void TheComputerFirstLooksForTheStarWhenItsTimeHasCome()
    {
        game = Open<ControllerShuriken>("101_SHURIKEN", cpu: true);
        Controller.Instance.LetBegin(Side.Blue);
        PlayUntil(() => game.inizializzato);
        Throw(new Vector2(0, Star.StartDistance), Vector2.Zero);
        Play(game.scriptCPU.tempoLoopCpuDifficile);
        Assert.False(game.scriptCPU.Glove.Active);
        PlayUntil(() => game.scriptCPU.Glove.Active, game.scriptCPU.tempoLoopCpuFacile);
    }

    [Fact]
    public void TheLastCaneDecides()
    {
        Start();
        foreach (var cane in game.Row(Side.Red)) game.CannaTagliata(cane.giocatore);
        Assert.Equal((Giocatore.BLU, (0, 7)), (Controller.Instance.Winner, Canes));
    }

    private static Vector2 Pixel(float x, float y) => Camera.Main!.WorldToScreen(new Vector3(x, y, 0));

    /// <summary>The second star comes to red.</summary>
    private void Start(bool cpu = false)
    {
        game = Open<ControllerShuriken>("101_SHURIKEN", cpu);
        Controller.Instance.LetBegin(Side.Blue);
        PlayUntil(() => game.inizializzato);
    }

    private void Throw(Vector2 from, Vector2 velocity)
    {
        Star.Transform.Position2D = from;
        Star.myRigid.Velocity = velocity;
    }
}
