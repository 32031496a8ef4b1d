using Corvane.Lumira.Pirati;
using static Match;

/// <summary>A sea on which a test sends the balls.</summary>
public class PiratiTests
{
    private ControllerPirati game = null!;

    private NavePirata Red => game.naveRossa;

    /// <summary>Also at a speed at which it would jump over the umbrella between two frames.</summary>
    [Theory]
    [InlineData(7, 0)]
    [InlineData(7, 1)]
    [InlineData(200, -1)]
    public void AnUmbrellaSendsABallToTheOtherShipAndAside(float speed, float aside)
    {
        Start();
        var ball = Send(new Vector2(aside, Red.scudo.Position.Y + 2), -Vector2.UnitY, speed);
        PlayUntil(() => ball.Velocity.Y > 0, 2);
        Assert.Equal(0.65f * aside, ball.Velocity.X / ball.Velocity.Y, 0.01f);
        Assert.Equal((20, 20), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void ABallThatSlipsPastCostsALifeAndIsGone()
    {
        Start();
        var ball = Send(new Vector2(2.5f, Red.scudo.Position.Y + 2), -Vector2.UnitY, speed: 7);
        PlayUntil(() => !ball.Owner.Active, 2);
        Assert.Equal((19, 20), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void TwoBallsAtOnceLeaveOneWordThatCanBeRead()
    {
        Start();
        foreach (var place in new[] { 1.5f, 2 }) Red.Danno(new Vector2(place, 0));
        Assert.Single(Scenes.FindAll<TextRenderer>(), static text => text.Text.EndsWith('!'));
    }

    [Fact]
    public void TheComputerChangesItsStrengthWithTheNextBallOnItsUmbrella()
    {
        Start(cpu: true);
        var strength = game.naveBlu.difficoltaCPU;
        game.Colpito(game.naveBlu, Vector2.Zero);
        Assert.Equal(strength, game.naveBlu.difficoltaCPU);
        game.naveBlu.Colpito(Vector2.Zero);
        Assert.Equal(game.difficoltaCalcolata, game.naveBlu.difficoltaCPU);
        Assert.True(game.difficoltaCalcolata > strength);
    }

    [Fact]
    public void OnlyTheSixthBounceMakesABallFaster()
    {
        Start();
        var ball = Send(Vector2.Zero, Vector2.UnitX, speed: 10);
        var speeds = new List<float>();
        for (var way = 1f; speeds.Count < 7; way = -way)
        {
            PlayUntil(() => ball.Velocity.X * way < 0, 3);
            speeds.Add(ball.Velocity.Length());
        }

        Assert.All(speeds.Take(5), speed => Assert.Equal(10, speed, 0.01f));
        Assert.True(speeds[6] > speeds[5] && speeds[5] > 10);
    }

    [Fact]
    public void EveryFiveSecondsOneBallMoreIsAllowed()
    {
        Start();
        game.Enabled = true;
        Play(4.8f);
        Assert.Equal(1, game.palleMassimeInGioco);
        Play(5);
        Assert.Equal(2, game.palleMassimeInGioco);
    }

    [Theory]
    [InlineData(Key.D, 1)]
    [InlineData(Key.A, -1)]
    public void KeysSlideTheUmbrellaAsFarAsItGoes(Key key, int way)
    {
        Start();
        Keyboard.Press(key);
        Play(1.5f);
        Assert.Equal(way * Red.vincoliMassimoScudo, Red.scudo.Position.X, 0.1f);
    }

    [Fact]
    public void TheLastLifeDecides()
    {
        Start();
        for (var i = 0; i < 20; i++) game.Colpito(Red, Vector2.Zero);
        Assert.Equal((true, 0, 20), (game.vinto, game.punteggioRosso, game.punteggioBlu));
    }

    private void Start(bool cpu = false)
    {
        game = Open<ControllerPirati>("93_PIRATI", cpu);
        PlayUntil(() => game.inizializzato);

        // The kraken fires nothing by itself then.
        game.Enabled = false;
    }

    private PallaCannone Send(Vector2 place, Vector2 way, float speed)
    {
        var ball = game.poolPalleCannone.Istanzia(place.ToVector3())!.Get<PallaCannone>()!;
        ball.velocita = speed;
        ball.velocitaMassima = MathF.Max(speed, 20);
        ball.Sputa(way);
        return ball;
    }
}
