using Corvane.Lumira.Fireworks;
using static Match;

/// <summary>Pinwheels that a test holds where it wants them.</summary>
public class FireworksTests
{
    private ControllerFireworks game = null!;

    private GirandolaRazzi Red => game.girandolaRossa;

    /// <summary>Forwards, rather well forwards, straight up, and at its own house.</summary>
    [Theory]
    [InlineData(0, 10, 9)]
    [InlineData(35, 10, 9)]
    [InlineData(-100, 10, 10)]
    [InlineData(172, 9, 10)]
    public void ARocketHitsWhatItWasLaunchedAt(float turn, int red, int blue)
    {
        Start();
        Fire(turn);
        PlayUntil(() => !Red.razzo.Owner.Active, 4);
        Assert.Equal((red, blue), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void ThereIsOneRocketAtATime()
    {
        Start();
        Fire(0);
        Play(0.3f);
        var place = Red.razzo.Transform.Position2D;
        Fire(0);
        Play(0.1f);
        Assert.True(Red.razzo.Transform.Position2D.X > place.X);
        PlayUntil(() => Red.isRazzoDisponibile, 5);
    }

    [Fact]
    public void WhoseRocketTouchesTheLanternCallsADragonThatStopsTheOthersRockets()
    {
        Start();
        game.powerUp.Attiva();
        PlayUntil(() => game.powerUp.isAttivo, 1);
        game.powerUp.Transform.Position2D = new Vector2(0, Red.Transform.Position.Y);
        Fire(0);
        PlayUntil(() => Red.drago.Owner.Active, 2);
        Assert.False(game.powerUp.isAttivo);
        PlayUntil(() => Red.isRazzoDisponibile && Red.drago.Touches(new Vector2(0, Red.Transform.Position.Y)), 5);
        var blueBefore = game.punteggioBlu;
        Fire(0);
        game.girandolaBlu.girandola.LocalAngle = 0;
        game.girandolaBlu.Premi();
        PlayUntil(() => game.punteggioBlu == blueBefore - 1, 4);
        Assert.Equal(10, game.punteggioRosso);
    }

    [Fact]
    public void TheLastWindowDecides()
    {
        Start();
        for (var i = 0; i < 10; i++) game.MuroColpito(Red, Vector2.Zero);
        EngineLoop.PlayFrame();
        Assert.Equal((Giocatore.BLU, 0, 10), (Controller.Instance.Winner, game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void OfTwoWhoLoseTheirLastWindowsAtOnceEitherMayWin()
    {
        Chance.PicksBetween((1, 0), (0, 1), seed =>
        {
            Start(seed);
            while (!game.vinto)
            {
                game.MuroColpito(Red, Vector2.Zero);
                game.MuroColpito(game.girandolaBlu, Vector2.Zero);
                EngineLoop.PlayFrame();
            }

            return (game.punteggioRosso, game.punteggioBlu);
        });
    }

    private void Start(int seed = 1)
    {
        game = Open<ControllerFireworks>("94_FIREWORKS", cpu: false, seed);
        PlayUntil(() => game.inizializzato && Red.isRazzoDisponibile);
    }

    private void Fire(float turn)
    {
        Red.girandola.LocalAngle = turn;
        Red.Premi();
    }
}
