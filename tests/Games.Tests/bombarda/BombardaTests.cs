using Corvane.Lumira.Bombarda;
using static Match;

/// <summary>A field on which no knight marches unless a test sends it.</summary>
public class BombardaTests
{
    private ControllerBombarda game = null!;

    private Bombarda Red => game.giocatoreRosso;

    private float BlastRadius => Red.poolPalle.oggettiPool[0].Get<PallaBombarda>()!.raggioImpatto;

    [Fact]
    public void ABallHitsAllKnightsOfTheOtherSideAroundTheRing()
    {
        Start();
        var near = Send(Side.Blue, BlastRadius * new Vector2(0.5f, 0.4f));
        var beside = Send(Side.Blue, BlastRadius * new Vector2(0.8f, 0));
        var far = Send(Side.Blue, new Vector2(0.6f, 3));
        var own = Send(Side.Red, new Vector2(0.6f, 0));
        Fire(until: () => Red.Aim.Y >= 0);
        PlayUntil(() => !near.IsOnFoot, 2);
        Assert.Equal((false, true, true), (beside.IsOnFoot, far.IsOnFoot, own.IsOnFoot));
    }

    [Fact]
    public void TheNextBallFollowsWhileTheLastOneFlies()
    {
        Start();
        for (var i = 0; i < 2; i++)
        {
            Fire(until: () => Red.Aim.Y >= 0);
            Assert.Equal(i + 1, Red.poolPalle.oggettiPool.Count(ball => ball.Active));
            PlayUntil(() => Red.pendolo.isPlaying, 0.4f);
            Red.velocitaRiempimentoCannone = 100;
        }
    }

    [Fact]
    public void AfterAPressDuringTheLastShotTheNextOneFallsAtTheMuzzle()
    {
        Start();
        var atTheMuzzle = Send(Side.Blue, Red.boccaCannone.Position2D);
        Fire(until: () => Red.Aim.Y >= 0);
        Play(0.2f);
        Red.Premi();
        Play(0.3f);
        Assert.False(Red.Ring.Active);
        Red.Rilascia();
        PlayUntil(() => !atTheMuzzle.IsOnFoot, 1);
    }

    [Fact]
    public void TheCannonStandsWhileItFiresHoweverShortThePressWas()
    {
        Start();
        Red.pendolo.Enabled = true;
        Red.Rilascia();
        var angle = Red.boccaCannone.Angle;
        Play(0.3f);
        Assert.Equal(angle, Red.boccaCannone.Angle, 0.01f);
        PlayUntil(() => Red.boccaCannone.Angle != angle, 0.2f);
    }

    [Fact]
    public void AKnightAtTheWallStrikesUntilItIsHit()
    {
        Start();
        var knight = Send(Side.Blue, new Vector2(0, -game.Field.Y), seconds: 0.1f);
        PlayUntil(() => game.punteggioRosso == 15, 10);
        Fire(until: () => true);
        PlayUntil(() => !knight.IsOnFoot, 1);
    }

    /// <summary>Also when it errs, or aims at somebody who has only just set out.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheComputerNeverHoldsItsShotForLong(int seed)
    {
        game = Open<ControllerBombarda>("96_BOMBARDA", cpu: true, seed, difficulty: Difficolta.Easy);
        PlayUntil(() => game.canTap);
        for (var held = 0f; !game.vinto; held = game.giocatoreBlu.Ring.Active ? held + Clock.Delta : 0)
        {
            Assert.True(held < 2);
            EngineLoop.PlayFrame();
        }
    }

    /// <summary>A short press saves the wall, wherever somebody hammers at it.</summary>
    [Theory]
    [InlineData(-2.8f)]
    [InlineData(0)]
    [InlineData(2.8f)]
    public void AKnightAtTheWallCanBeHitOnceTheCannonPointsThere(float x)
    {
        Start();
        var knight = Send(Side.Blue, new Vector2(x, -game.Field.Y));
        Red.pendolo.Enabled = true;
        PlayUntil(() => MathF.Abs(Vector2.Cross(Rotations.Direction(Red.boccaCannone.Angle + 90), knight.Transform.Position2D - Red.boccaCannone.Position2D)) < 0.9f * BlastRadius, 5);
        Fire(until: () => Vector2.Distance(Red.Aim, knight.Transform.Position2D) < BlastRadius);
        PlayUntil(() => !knight.IsOnFoot, 1);
    }

    [Fact]
    public void TheLastLifeDecides()
    {
        Start();
        var knight = Send(Side.Blue, Vector2.Zero);
        for (var i = 0; i < 20; i++) game.PrendiDanno(knight);
        Assert.Equal((Giocatore.BLU, 0, 20), (Controller.Instance.Winner, game.punteggioRosso, game.punteggioBlu));
    }

    private void Start()
    {
        game = Open<ControllerBombarda>("96_BOMBARDA", cpu: false);
        PlayUntil(() => game.canTap);
        game.Enabled = false;
        Red.pendolo.Enabled = false;
        Red.pendolo.Transform.LocalAngle = 0;
    }

    private SoldatoMedievale Send(Side side, Vector2 place, float seconds = 1000)
    {
        var knight = game.poolSoldati.Istanzia(place.ToVector3())!.Get<SoldatoMedievale>()!;
        knight.Inizializza(side, side.Forward * game.Field.Y, seconds);
        return knight;
    }

    private void Fire(Func<bool> until)
    {
        Red.Premi();
        PlayUntil(until, 3);
        Red.Rilascia();
    }
}
