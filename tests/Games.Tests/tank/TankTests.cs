using Corvane.Lumira.Tank;
using static Match;

/// <summary>Duels in which the tanks are put where they are needed, and fire when they are told to.</summary>
public class TankTests
{
    private const string Id = "72_TANK";
    private const int Finger = 1;
    private const int OtherFinger = 2;

    private ControllerTank game = null!;

    private Tank Red => game.tankRosso;

    private Tank Blue => game.tankBlu;

    private int Corks => Red.poolProiettili.oggettiPool.Count(static cork => cork.Active);

    [Fact]
    public void HoldingTheTriggerFiresAfterHalfAPauseAndThenOnceAPause()
    {
        Start(cpu: false);
        Play(3);
        var shots = new List<float>();
        var begin = Clock.Now;
        Keyboard.Press(Key.Space);
        for (var before = 0; Clock.Now < begin + 2.8f * Red.sogliaSparo; before = Corks)
        {
            Play(Clock.FrameLength);
            if (Corks > before) shots.Add((Clock.Now - begin) / Red.sogliaSparo);
        }

        Keyboard.Release(Key.Space);
        Assert.Equal([0.5f, 1.5f, 2.5f], shots, (expected, shot) => MathF.Abs(expected - shot) < 0.1f);
    }

    /// <summary>Blue hasn't driven yet.</summary>
    [Fact]
    public void TheMouseDrivesRedsTankBeyondTheMiddleWhileBlueAims()
    {
        Start(cpu: false);
        Drag(Screen.MiddleOf(Side.Red));
        Keyboard.Press(Key.J);
        Play(1.5f);
        var (red, blue) = (Red.Transform.Position, Blue.Transform.Position);
        Drag(Screen.MiddleOf(Side.Blue));
        Assert.Equal(blue, Blue.Transform.Position);
        Assert.NotEqual(red, Red.Transform.Position);

        void Drag(Vector2 place)
        {
            Fingers.Press(Fingers.Mouse, place);
            Fingers.Move(Fingers.Mouse, place + new Vector2(120, 0));
            Play(0.6f);
            Fingers.Release(Fingers.Mouse);
            Play(0.1f);
        }
    }

    /// <summary>Short taps fire nothing, and holding it again and again isn't faster than holding it.</summary>
    [Theory]
    [InlineData(0.4f, 0, 0)]
    [InlineData(0.55f, 1, 5)]
    public void HammeringTheTriggerDoesNotPay(float hold, int fewest, int most)
    {
        Start(cpu: false);
        Play(3);
        var shots = 0;
        for (var begin = Clock.Now; Clock.Now < begin + 5 * Red.sogliaSparo;)
        {
            var before = Corks;
            Keyboard.Press(Key.Space);
            Play(hold * Red.sogliaSparo);
            Keyboard.Release(Key.Space);
            Play(0.05f);
            shots += Math.Max(0, Corks - before);
        }

        Assert.InRange(shots, fewest, most);
    }

    [Fact]
    public void AHitCostsALifeAndTheLastOneTheMatch()
    {
        Start(cpu: false);
        Play(2);
        for (var lives = Blue.vitaIniziale - 1; lives >= 0; lives--)
        {
            HitBlue();
            Assert.Equal((7, lives, lives == 0), (Red.vita, Blue.vita, game.vinto));
        }

        HitBlue();
        Assert.Equal((0, 0), (Blue.vita, game.punteggioBlu));
        PlayUntil(() => Controller.Instance.redWinsCount == 1, atMost: 2);
    }

    [Fact]
    public void TwoWhoLoseTheirLastLifeAtOnceTie()
    {
        Start(cpu: false);
        game.punteggioRosso = game.punteggioBlu = 1;
        game.Colpito(Red);
        game.Colpito(Blue);
        Play(2);
        Assert.Equal((true, 0, 0), (game.vinto, Red.vita, Blue.vita));
        Assert.Equal((0, 0), (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }

    [Fact]
    public void TanksStayOnTheirBankAndCorksFlyAcross()
    {
        Start(cpu: false);
        Red.joystick.SetDirezione(Vector2.UnitY);
        Play(4);
        Assert.InRange(Red.myRigid.Position.Y, -1.5f, -0.6f);
        Red.Spara();
        PlayUntil(() => Blue.vita < Blue.vitaIniziale, atMost: 3);
    }

    [Fact]
    public void ACorkBurstsOnAHouse()
    {
        Start(cpu: false);
        Play(2);
        var house = Scenes.FindAll<Cover>().First(cover => cover.Owner.Get<BoxCollider2D>() is not null && cover.Transform.Position.Y > 0);
        Red.Transform.Position2D = new Vector2(house.Transform.Position.X, -3);
        Blue.Transform.Position2D = new Vector2(house.Transform.Position.X, 3.4f);
        Play(1);
        Red.Spara();
        Play(2);
        Assert.Equal((0, 7), (Corks, Blue.vita));
    }

    /// <summary>A second finger aims; one alone, as a mouse is, fires ahead while it drives.</summary>
    [Fact]
    public void OneFingerDrivesAndFiresAndAnotherAims()
    {
        Start(cpu: false);
        Play(3);
        var place = Screen.MiddleOf(Side.Red);
        var start = Red.myRigid.Position;
        Fingers.Press(Finger, place);
        Fingers.Move(Finger, place + new Vector2(-100, 0));
        PlayUntil(() => Corks == 1, atMost: 1);
        Assert.True(Red.myRigid.Position.X < start.X - 0.2f);

        var besides = place + new Vector2(200, 0);
        Fingers.Press(OtherFinger, besides);
        Fingers.Move(OtherFinger, besides + new Vector2(0, -100));
        Play(0.6f);
        Assert.Equal(new Vector2(-1, 0), Red.joystick.direzione);
        Assert.Equal(180, Rotations.Wrap(Red.torretta.Angle), 8f);
        Fingers.Release(Finger);
        Fingers.Release(OtherFinger);
        Play(0.1f);
        Assert.False(Red.isShooting);
    }

    [Fact]
    public void LettingGoOfTheDirectionKeysLeavesTheTriggerAlone()
    {
        Start(cpu: false);
        Play(3);
        Keyboard.Press(Key.Space);
        Keyboard.Press(Key.W);
        Play(0.45f * Red.sogliaSparo);
        Keyboard.Release(Key.W);
        Play(0.1f * Red.sogliaSparo);
        Assert.Equal(1, Corks);
        Keyboard.Release(Key.Space);
    }

    [Fact]
    public void TheComputerAimsBeforeAMovingTankAndFleesFromCorks()
    {
        Start(cpu: true);
        Assert.Equal(1 / game.difficoltaCalcolata, Blue.sogliaSparo / Red.sogliaSparo, 0.01f);
        Red.joystick.SetDirezione(Vector2.UnitX);
        Play(0.2f);
        var goal = Red.myRigid.Position + new Vector2(1.5f * game.difficoltaCalcolata, 0);
        Assert.True(Vector2.Dot(Blue.joystickSparo.direzione, Vector2.Normalize(goal - Blue.myRigid.Position)) > 0.999f);
        Assert.Equal(Vector2.Zero, Blue.joystick.direzione);

        Red.joystick.SetDirezione(Vector2.Zero);
        Red.Transform.Position2D = Blue.myRigid.Position - new Vector2(0.1f, 2.4f);
        Play(0.5f);
        Red.Spara();
        PlayUntil(() => Blue.proiettilePiuVicino is not null, atMost: 1);
        Assert.True(Blue.joystick.direzione.Y > 0.9f);
    }

    [Fact]
    public void TheComputerAimsAtATankThatPushesAgainstAWall()
    {
        Start(cpu: true);
        Red.joystick.SetDirezione(Vector2.UnitX);
        Play(3);
        Assert.True(Vector2.Dot(Blue.joystickSparo.direzione, Vector2.Normalize(Red.myRigid.Position - Blue.myRigid.Position)) > 0.999f);
    }

    private void Start(bool cpu)
    {
        game = Open<ControllerTank>(Id, cpu);
        PlayUntil(() => game.canTap);
        Play(0.05f);
    }

    /// <summary>From near by, over a free line.</summary>
    private void HitBlue()
    {
        Red.Transform.Position2D = new Vector2(0, -0.9f);
        Play(0.2f);
        Red.Spara();
        Play(1.5f);
    }
}
