using Corvane.Lumira.Bowling;
using static Match;

/// <summary>Real throws at real pins. Where the points matter, pins are taken off the lane while the ball rolls past.</summary>
public class BowlingTests
{
    private ControllerBowling game = null!;

    [Theory]
    [InlineData(10, 0, 14)]
    [InlineData(3, 7, 12)]
    [InlineData(0, 10, 12)]
    [InlineData(3, 2, 5)]
    [InlineData(0, 0, 0)]
    public void AFrameScoresItsPinsAndMoreForAllOfThem(int first, int second, int points)
    {
        Start(Giocatore.ROSSO);
        PlayFrame(first, second);
        Assert.Equal((points, 1), (game.punteggioRosso, game.match));
    }

    [Fact]
    public void APinThatWasPushedAwayUprightStaysAndCountsAsDown()
    {
        Start(Giocatore.ROSSO);
        var pushed = game.birilli[3];
        pushed.Transform.Position += new Vector3(0, 0, -1.6f);
        PlayThrow(4);
        PlayUntil(() => !game.pallaLanciata);
        Assert.True(pushed.Owner.Active);
        PlayThrow(0);
        PlayUntil(() => game.match == 1);
        Assert.Equal(5, game.punteggioRosso);
    }

    [Theory]
    [InlineData(Giocatore.ROSSO, 0, 10)]
    [InlineData(Giocatore.ROSSO, 10, 12)]
    [InlineData(Giocatore.BLU, 1, 10)]
    public void BothSidesBowlFiveFramesAndAsManyMoreUntilTheScoresDiffer(Giocatore starts, int weakFrame, int frames)
    {
        Start(starts);
        while (!game.vinto) PlayFrame(game.match == weakFrame ? 9 : 10, 0);
        Assert.Equal(frames, game.match);
    }

    [Fact]
    public void AFlickThrowsTheBallAndOnlyThatFingerBendsItsWay()
    {
        float Throw(int bendingFinger, float way)
        {
            Start(Giocatore.ROSSO);
            Press(1, new Vector3(0, 0, Lane.FoulLine - 0.8f));
            for (var z = Lane.FoulLine - 0.8f; z < Lane.FoulLine + 0.8f; z += 0.2f) Move(1, new Vector3(0, 0, z));
            if (bendingFinger != 1) Press(bendingFinger, Vector3.Zero);
            for (var i = 0; i < 20; i++) Move(bendingFinger, new Vector3(i / 20f * way, 0, 0));
            return game.pallaRigid.Velocity.X;
        }

        Assert.Equal(0, Throw(1, 0), 0.05f);
        Assert.InRange(Throw(1, 1), 0.3f, 2);
        Assert.InRange(Throw(1, -1), -2, -0.3f);
        Assert.Equal(0, Throw(2, 1), 0.05f);
    }

    /// <summary>The view goes along with the ball, and what lies under the finger changes.</summary>
    [Fact]
    public void AFingerThatStaysBendsNothing()
    {
        Start(Giocatore.ROSSO);
        Press(1, new Vector3(1, 0, Lane.FoulLine - 0.8f));
        for (var i = 0; i < 30; i++) EngineLoop.PlayFrame();
        Move(1, new Vector3(1, 0, Lane.FoulLine + 0.8f));
        var sideways = game.pallaRigid.Velocity.X;
        for (var i = 0; i < 30; i++) EngineLoop.PlayFrame();
        Assert.Equal(sideways, game.pallaRigid.Velocity.X, 0.05f);
    }

    [Fact]
    public void AFingerBeyondTheLineHoldsNothing()
    {
        Start(Giocatore.ROSSO);
        Press(1, new Vector3(1, 0, Lane.FoulLine + 0.3f));
        for (var i = 0; i < 20; i++) Move(1, new Vector3(1, 0, Lane.FoulLine + 0.3f + i * 0.1f));
        Assert.Equal((false, 0), (game.pallaLanciata, game.pallaRigid.Transform.Position.X));
    }

    /// <summary>A direction key takes hold of the ball until the action key is let go.</summary>
    [Fact]
    public void WhoeverTakesTheMouseAfterAKeyThrowsNothingYet()
    {
        Start(Giocatore.ROSSO);
        Match.Press(Key.A, rest: 0.2f);
        Fingers.Move(Fingers.Mouse, new Vector2(300, 300));
        Play(0.5f);
        Assert.False(game.pallaLanciata);
    }

    [Fact]
    public void WhoeverWaitsAndClicksTakesNoBallFromTheKeys()
    {
        Start(Giocatore.ROSSO);
        Match.Press(Key.A, rest: 0.2f);
        Press(Fingers.Mouse, Vector3.Zero);
        Fingers.Release(Fingers.Mouse);
        Match.Press(Key.Space);
        Assert.True(game.pallaLanciata);
    }

    [Fact]
    public void AThrowBesideTheFirstPinKnocksMostOfThemDown()
    {
        Start(Giocatore.ROSSO);
        game.Lancia(new Vector3(0.03f, 0, 1));
        PlayUntil(() => game.pallaRigid.Transform.Position.Z > game.lineaFineLancio.Position.Z);
        Assert.InRange(game.NumeroBirilliInPiedi(), 0, 4);
    }

    [Fact]
    public void AThrowCountsHoweverLongNobodyLooks()
    {
        Start(Giocatore.ROSSO);
        game.Lancia(new Vector3(0.03f, 0, 1));
        Play(0.2f);
        Devices.AreAttended = false;
        Play(10);
        Devices.AreAttended = true;
        PlayUntil(() => game.tiro == 1 || game.match == 1);
        Assert.InRange(game.NumeroBirilliInPiedi(), 0, 4);
    }

    [Fact]
    public void AComputerThatNeverErrsHitsWhicheverPinIsLeft()
    {
        for (var left = 0; left < 10; left++)
        {
            Start(Giocatore.ROSSO);
            game.curvaMedium = Curve.Through((0, 0.5f));
            var pin = game.birilli[left];
            TakeAway(game.birilli.Where(other => other != pin));
            game.LanciaCPU(pin.Transform.Position);
            PlayUntil(() => game.pallaRigid.Transform.Position.Z > game.lineaFineLancio.Position.Z);
            Assert.True(pin.IsCaduto, $"Pin {left} stands.");
        }
    }

    private void Start(Giocatore starts)
    {
        game = Open<ControllerBowling>("8_BOWLING", cpu: false);
        Controller.Instance.LetBegin(starts.Side);
        PlayUntil(() => game.inizializzato);

        // The countdown's last word fades away.
        Play(1);
    }

    private void PlayFrame(int first, int second)
    {
        var match = game.match;
        PlayThrow(first);
        if (first < 10)
        {
            PlayUntil(() => !game.pallaLanciata);
            PlayThrow(second);
        }

        PlayUntil(() => game.match > match);
        PlayUntil(() => game.vinto || !game.pallaLanciata);
    }

    /// <summary>Rolls the ball down the gutter and takes as many standing pins away.</summary>
    private void PlayThrow(int down)
    {
        game.pallaRigid.Transform.Position = game.pallaRigid.Transform.Position with { X = game.fugaDestra.Position.X };
        game.Lancia(Vector3.UnitZ);
        TakeAway(game.PrendiBirilliInPiedi().Take(down));
    }

    private static void TakeAway(IEnumerable<Pin> pins)
    {
        foreach (var pin in pins.ToList())
        {
            pin.Transform.Position += new Vector3(8, 0, 0);
            pin.Transform.Rotation = Rotations.FromAngles(90, 0, 0);
        }
    }

    private static void Press(int finger, Vector3 place)
    {
        Fingers.Press(finger, Camera.Main!.WorldToScreen(place));
        EngineLoop.PlayFrame();
    }

    private static void Move(int finger, Vector3 place)
    {
        Fingers.Move(finger, Camera.Main!.WorldToScreen(place));
        EngineLoop.PlayFrame();
    }
}
