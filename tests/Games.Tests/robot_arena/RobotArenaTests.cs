using Corvane.Lumira.Robot;
using static Match;

/// <summary>An arena whose appliances do only what a test wants.</summary>
public class RobotArenaTests
{
    private ControllerRobotArena game = Start(cpu: false);

    private Robot Red => game.robotRosso;

    private Robot Blue => game.robotBlu;

    [Fact]
    public void ABladeTakesAboutTenPointsASecond()
    {
        game.lame[4].Compari();
        Play(1);
        Assert.Equal(100, Red.vita);
        Hold(Red, game.lame[4].Transform.Position2D, seconds: 2);
        Assert.InRange(game.punteggioRosso, 74, 84);
        Assert.Equal(Red.vita, game.punteggioRosso);
    }

    [Fact]
    public void ABeamHurtsOnlyAfterItsWarning()
    {
        var place = game.laser[0].Transform.ToWorld(new Vector3(0, 6, 0)).ToVector2();
        game.laser[0].Accendi();
        Hold(Red, place, seconds: 0.7f);
        Assert.Equal(100, Red.vita);
        Hold(Red, place, seconds: 1);
        Assert.InRange(Red.vita, 85, 95);
    }

    [Fact]
    public void ToastCostsTenPointsOnce()
    {
        game.cannoni[0].Accendi();
        var mouth = game.cannoni[0].boccaCannone;
        Hold(Red, mouth.Position2D + 3 * Rotations.Direction(mouth.Angle + 90), seconds: 2.3f);
        Assert.Equal(90, Red.vita);
    }

    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(0, -1, false)]
    public void WhoeverDrivesAtTheOtherShovesIt(float x, float y, bool isShoved)
    {
        (Red.myRigid.Position, Blue.myRigid.Position) = (new Vector2(0, -1), new Vector2(0, 0.55f));
        Red.myRigid.Velocity = new Vector2(x, y) * 5;
        Play(0.5f);
        Assert.Equal(isShoved, Blue.myRigid.Position.Y > 1.5f);
        Assert.True(Red.myRigid.Position.Y > -2.5f, "Whoever rams isn't thrown back.");
    }

    [Fact]
    public void WhoeverHasNoLifeLeftLoses()
    {
        Blue.PrendiDanno(95, cannone: true);
        Blue.PrendiDanno(10, cannone: true);
        PlayUntil(() => game.vinto, 2);
        Assert.Equal((100, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void TwoWhoLoseTheirLastLifeAtOnceTie()
    {
        foreach (var robot in new[] { Red, Blue }) robot.PrendiDanno(100, cannone: true);
        Play(1);
        Assert.Equal((true, 0, 0), (game.vinto, game.punteggioRosso, game.punteggioBlu));
        Assert.Equal((0, 0), (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }

    /// <summary>However the rounds and pauses fall, no appliance stays on for ever or hurts in the pause.</summary>
    [Fact]
    public void AppliancesRestBetweenRounds()
    {
        game = Start(cpu: false, quiet: false);
        foreach (var robot in new[] { Red, Blue }) robot.Owner.Active = false;
        var rests = 0;
        for (var step = 0; step < 1200; step++)
        {
            Play(0.1f);
            if (!game.lame.Any(blade => blade.lame.Active) && !game.laser.Any(torch => torch.raggio.Active)) rests++;
        }

        Assert.InRange(rests, 200, 900);
    }

    [Theory]
    [InlineData(0, 0, -7.8f)]
    [InlineData(1, 0, -7.8f)]
    [InlineData(-1, 0, -7.8f)]
    [InlineData(0, 1, -7.8f)]
    [InlineData(0, -1, -7.8f)]
    [InlineData(-1, -1, -7.8f)]
    [InlineData(1, 0, 0)]
    [InlineData(-1, 0, 0)]
    public void NobodyIsSafeWhoOnlyEverHoldsOneWay(float x, float y, float start)
    {
        game = Start(cpu: false, quiet: false);
        Red.myRigid.Position = new Vector2(0, start);
        Blue.Owner.Active = false;
        for (var left = 120; left > 0 && !game.vinto; left--)
        {
            Red.joystick.SetDirezione(new Vector2(x, y));
            Play(1);
        }

        Assert.True(game.vinto, $"It has {Red.vita} left at {Red.myRigid.Position}.");
    }

    /// <summary>Whoever found a place that no appliance reaches would win every match there.</summary>
    [Fact]
    public void WhoeverStaysAnywhereIsHurt()
    {
        foreach (var blade in game.lame) blade.Compari();
        foreach (var torch in game.laser) torch.Accendi();
        foreach (var toaster in game.cannoni) toaster.Accendi();
        Blue.Owner.Active = false;
        Play(3);
        for (var x = -4; x <= 4; x++)
        {
            for (var y = -8; y <= 8; y++)
            {
                game.punteggioRosso = 100;
                for (var left = 3f; left > 0 && game.punteggioRosso == 100; left -= 0.1f) Hold(Red, new Vector2(x, y), seconds: 0.1f);
                Assert.True(game.punteggioRosso < 100, $"Nothing comes to {x}, {y}.");
            }
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void AStrongComputerGoesWhereNoBladeTurns(int safe)
    {
        game = Start(cpu: true);
        game.intervalloDifficoltaMedium = Vector2.One;
        game.IniziaRound();
        foreach (var appliance in new Component[][] { game.lame, game.laser, game.cannoni }.SelectMany(all => all)) appliance.Owner.Active = false;
        for (var i = 0; i < game.listaSafeZone.Length; i++) game.listaSafeZone[i].sicura = i == safe;
        Play(5);
        Assert.InRange(Vector2.Distance(game.listaSafeZone[safe].posizione.Position2D, Blue.myRigid.Position), 0, 1);
    }

    /// <summary>Along it, it would burn until the beam goes out.</summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(0, 9)]
    [InlineData(1, 3)]
    [InlineData(1, 9)]
    public void TheComputerLeavesABeamSideways(int torch, float along)
    {
        game = Start(cpu: true);
        var beam = game.laser[torch];
        beam.Accendi();
        PlayUntil(() => beam.raggio.Active);
        Blue.myRigid.Position = beam.Transform.ToWorld(new Vector3(0, along, 0)).ToVector2();
        PlayUntil(() => MathF.Abs(beam.Transform.ToLocal(Blue.myRigid.Position.ToVector3()).X) > 1.2f, 1.5f);
    }

    private static ControllerRobotArena Start(bool cpu, bool quiet = true)
    {
        var game = Open<ControllerRobotArena>("79_ROBOTARENA", cpu);

        // No round begins or ends by itself then.
        if (quiet) game.durataPausa = game.durataRound = (1000, 1000);
        PlayUntil(() => game.inizializzato);
        return game;
    }

    private static void Hold(Robot robot, Vector2 place, float seconds)
    {
        for (var left = seconds; left > 0; left -= Clock.FrameLength)
        {
            robot.myRigid.Position = place;
            Play(Clock.FrameLength);
        }
    }
}
