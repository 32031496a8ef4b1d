using Corvane.Lumira.Fireworks;
using static Match;

/// <summary>Pinwheels that a test holds where it wants them.</summary>
public class FireworksTests
{
    private ControllerFireworks game = null!;

    private GirandolaRazzi Red => game.girandolaRossa;

    /// <summary>Forwards, rather well forwards, straight up, and at its own house.</summary>
    [Theory]
    [InlineData(0, 8, 7)]
    [InlineData(35, 8, 7)]
    [InlineData(-100, 8, 8)]
    [InlineData(172, 7, 8)]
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
    public void WhoseRocketTouchesTheLanternCallsADragonThatStopsRockets()
    {
        Start();
        game.powerUp.Attiva();
        game.powerUp.Transform.Position2D = new Vector2(0, Red.Transform.Position.Y);
        Fire(0);
        PlayUntil(() => Red.drago.Owner.Active, 2);
        Assert.False(game.powerUp.isAttivo);
        PlayUntil(() => !Red.razzo.Owner.Active, 4);
        PlayUntil(() => Red.isRazzoDisponibile && Red.drago.Touches(new Vector2(0, Red.Transform.Position.Y)), 5);
        var before = game.punteggioBlu;
        Fire(0);
        PlayUntil(() => !Red.razzo.Owner.Active, 4);
        Assert.Equal(before, game.punteggioBlu);
    }

    [Fact]
    public void TheLastWindowDecides()
    {
        Start();
        for (var i = 0; i < 8; i++) game.MuroColpito(Red, Vector2.Zero);
        Assert.Equal((true, 0, 8), (game.vinto, game.punteggioRosso, game.punteggioBlu));
    }

    private void Start()
    {
        game = Open<ControllerFireworks>("12_FIREWORKS", cpu: false);
        PlayUntil(() => game.inizializzato && Red.isRazzoDisponibile);
    }

    private void Fire(float turn)
    {
        Red.girandola.LocalAngle = turn;
        Red.Premi();
    }
}
