using Corvane.NPlayers.PingPong;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>Rallies with fingers that know where the ball is.</summary>
public class PingPongTests
{
    private const int Finger = 1;

    private ControllerPingPong game = Start(cpu: false);

    private Pallina Ball => game.Ball;

    private Vector2 BallPlace => Ball.Transform.Position2D;

    private Racchetta Server => Ball.giocatoreCheServe == Player.RED ? game.racchettaRossa : game.racchettaBlu;

    [Fact]
    public void ABatIsWhereItsFingerIsInTheSameFrame()
    {
        Hold(Side.Red, new Vector2(0, -15));
        Play(0.2f);
        for (var x = 0f; x < 8; x += 1.5f)
        {
            Hold(Side.Red, new Vector2(x, -15));
            EngineLoop.PlayFrame();
            Assert.Equal(x, game.racchettaRossa.Transform.Position.X, 0.01f);
        }
    }

    [Theory]
    [InlineData(0, 0.1f, 0, 8.3f)]
    [InlineData(0, 1, 0, 11)]
    [InlineData(0.05f, 0.05f, 4.55f, 8.15f)]
    [InlineData(0.5f, 0.5f, 5.4f, 9.5f)]
    [InlineData(-0.5f, 0.5f, -5.4f, 9.5f)]
    public void AStrokeIsAsFastAsTheBatMovesAndGoesWhereItDoes(float aside, float ahead, float x, float y)
    {
        Serve(new Vector2(aside, ahead));
        var start = Clock.Now;
        PlayUntil(() => Ball.ultimoCollisoreToccato == TipoCollisore.Tavolo, 2);
        var forward = Server.giocatore.Side.Forward;
        Assert.InRange(BallPlace.X, x - 1.6f, x + 1.6f);
        Assert.InRange(BallPlace.Y * forward, y - 0.7f, y + 0.7f);

        // It bounces shortly before the end of its flight.
        Assert.Equal(0.9f * (Ball.tempoAnimazioneIniziale - 0.2f * ahead), Clock.Now - start, 0.05f);
    }

    [Fact]
    public void ASwingWhileTheBallFliesBendsItsWay()
    {
        Serve(new Vector2(0, 0.5f));
        for (var x = 0f; Ball.ultimoCollisoreToccato != TipoCollisore.Tavolo; x = MathF.Min(x + 0.6f, 10))
        {
            Hold(Server.giocatore.Side, new Vector2(x, -15 * Server.giocatore.Side.Forward));
            EngineLoop.PlayFrame();
        }

        Assert.InRange(BallPlace.X, 0.5f, 5);
    }

    [Fact]
    public void TheBallBouncesOnTheWayItCame()
    {
        for (var ahead = 0.1f; ahead < 1; ahead += 0.09f)
        {
            game = Start(cpu: false);
            Serve(new Vector2(0.3f, ahead));
            var start = BallPlace;
            PlayUntil(() => Ball.ultimoCollisoreToccato == TipoCollisore.Tavolo, 2);
            var bounce = BallPlace;
            Play(0.1f);
            var turn = Rotations.Difference(Rotations.Of(bounce - start), Rotations.Of(BallPlace - bounce));
            Assert.InRange(MathF.Abs(turn), 0, 20);
        }
    }

    [Fact]
    public void NobodyPlaysTheBallThatTheNetCarriesPast()
    {
        Hold(Server.giocatore.Side.Other, new Vector2(9, 18 * Server.giocatore.Side.Forward));
        Serve(new Vector2(0, 0.5f));
        PlayUntil(() => !Ball.IsFlying, 4);
        while (!Ball.isServing)
        {
            foreach (var side in Enum.GetValues<Side>()) Hold(side, BallPlace);
            EngineLoop.PlayFrame();
            Assert.False(Ball.IsFlying);
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(100, false)]
    public void WhoeverSendsTheBallPastTheRivalScoresUnlessItMissesTheTable(float bend, bool scores)
    {
        var server = Ball.giocatoreCheServe;
        Hold(server.Side.Other, new Vector2(9, 18 * server.Side.Forward));
        Ball.modificatoreSpin = bend;
        Serve(new Vector2(0.1f, 0.5f));
        PlayUntil(() => !Ball.IsFlying, 4);
        Assert.Equal(scores ? 1 : 0, game.GetPlayerScore(server));
        Assert.Equal(scores ? 0 : 1, game.GetPlayerScore(PlayerMethods.Invert(server)));
    }

    [Fact]
    public void TheServeChangesAfterEveryTwoPointsUntilSomebodyHasWon()
    {
        var first = Ball.giocatoreCheServe;
        var servers = new List<Player>();
        while (!game.gameWon)
        {
            servers.Add(Ball.giocatoreCheServe);
            Ball.Punto(servers.Count % 3 == 0 ? Player.BLUE : Player.RED);
            Play(1.1f);
        }

        var second = PlayerMethods.Invert(first);
        Assert.Equal([first, first, second, second, first, first, second], servers);
        Assert.Equal(5, game.GetPlayerScore(Player.RED));
    }

    /// <summary>Nobody's hand is as quick, and still the ball outruns them.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.4f)]
    public void ARallyEndsBetweenTwoWhoAlwaysKnowWhereTheBallIs(float push)
    {
        game.scoreToWin = 3;
        Serve(new Vector2(0, 0.5f));
        var strokes = 0;
        PlayUntil(
            () =>
            {
                strokes = Math.Max(strokes, Ball.Strokes);
                foreach (var bat in new[] { game.racchettaRossa, game.racchettaBlu })
                {
                    var forward = bat.giocatore.Side.Forward;
                    var comes = Ball.velocita.Y * forward < 0 && BallPlace.Y * forward < -10;
                    Hold(bat.giocatore.Side, new Vector2(BallPlace.X, forward * (comes ? -16 + push * 5 : -16)));
                }

                return !Ball.IsFlying;
            },
            90);
        Assert.True(strokes > 15, $"It ended after {strokes} strokes.");
    }

    [Fact]
    public void ABatThatSweepsOverTheBallNeverPassesThroughIt()
    {
        for (var speed = 2f; speed < 12; speed += 0.7f)
        {
            game = Start(cpu: false);
            Serve(new Vector2(0, speed));
            Assert.Equal(1, Ball.Strokes);
        }
    }

    [Fact]
    public void TheComputerServesAndReturns()
    {
        game = Start(cpu: true);
        Assert.Equal(Player.RED, Ball.giocatoreCheServe);
        Serve(new Vector2(0, 0.1f));
        PlayUntil(() => Ball.Strokes == 2, 3);
        Hold(Side.Red, new Vector2(9, -18));
        PlayUntil(() => Ball.isServing, 4);

        Ball.Punto(Player.RED);
        PlayUntil(() => Ball.giocatoreCheServe == Player.BLUE && Ball.Strokes == 1, 3);
    }

    private static ControllerPingPong Start(bool cpu)
    {
        var game = Open<ControllerPingPong>("67_PINGPONG", cpu);
        PlayUntil(() => game.inited);
        Play(0.5f);
        return game;
    }

    private static void Hold(Side side, Vector2 place)
    {
        var pixel = Camera.Main!.WorldToScreen(place.ToVector3());
        if (Fingers.Touches.Any(touch => touch.FingerId == Finger + (int)side)) Fingers.Move(Finger + (int)side, pixel);
        else Fingers.Press(Finger + (int)side, pixel);
    }

    /// <summary>Moves the server's bat evenly through the ball. The step is seen by the server: to the right and forwards.</summary>
    private void Serve(Vector2 step)
    {
        PlayUntil(() => Ball.isServing, 3);
        var side = Server.giocatore.Side;
        step = new Vector2(step.X, step.Y * side.Forward);
        var place = BallPlace - step * MathF.Ceiling(4 / step.Length() + 4);
        Hold(side, place);
        Play(0.6f);
        for (var steps = 0; Ball.isServing && steps < 200; steps++)
        {
            place += step;
            Hold(side, place);
            EngineLoop.PlayFrame();
        }
    }
}
