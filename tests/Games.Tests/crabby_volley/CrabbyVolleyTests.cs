using Corvane.Lumira.CrabbyVolley;
using static Match;

/// <summary>Rallies between crabs that are led frame by frame.</summary>
public sealed class CrabbyVolleyTests
{
    private const string Id = "74_CRABBYVOLLEY";

    private ControllerCrabbyVolley game = null!;

    private PallaVolley Ball => game.scriptPalla;

    [Fact]
    public void ABallThatLandsIsAPointForWhoeverStruckItAndTheOtherSideServes()
    {
        Start(cpu: false);
        var server = Server;
        PlayUntil(() => game.rimbalzi == 1, Serve);
        PlayUntil(() => !game.canTap, () => Hide(server.Inverso()));
        Assert.Equal((1, 0), (game.GetPunteggioGiocatore(server), game.GetPunteggioGiocatore(server.Inverso())));
        PlayUntil(() => game.canTap);
        Assert.Equal((server.Inverso(), true, 0), (Server, Ball.vergine, game.rimbalzi));
        PlayUntil(() => game.rimbalzi == 1, Serve);
        Assert.Equal(server.Inverso(), Ball.ultimoGiocatoreCheHaColpito);
    }

    /// <summary>From the first touch to the 25th, as its length at the start says.</summary>
    [Fact]
    public void ARallyBecomesFaster()
    {
        Start(cpu: false);
        game.velocitaPalla = 1.4f;
        var flights = new List<float>();
        for (var touch = 1; touch <= 26; touch++)
        {
            game.Rimbalza(new Vector3(0, -9, 0), Giocatore.ROSSO);
            var start = Clock.Now;
            PlayUntil(() => game.Flown >= 1, () =>
            {
                Hide(Giocatore.ROSSO);
                Hide(Giocatore.BLU);
            });
            flights.Add(Clock.Now - start);
        }

        Assert.Equal(1.372f, flights[0], 0.02f);
        Assert.Equal(1.036f, flights[12], 0.02f);
        Assert.Equal(0.7f, flights[24], 0.02f);
        Assert.Equal(0.7f, flights[25], 0.02f);
    }

    [Fact]
    public void ABallFliesOverACrabBelowItsTop()
    {
        Start(cpu: false);
        PlayUntil(() => game.rimbalzi == 1, Serve);
        PlayUntil(() => game.Flown > 0.6f, () => Hide(Server.Inverso()));
        var (striker, receiver) = (Ball.ultimoGiocatoreCheHaColpito, Ball.ultimoGiocatoreCheHaColpito.Inverso());
        PlayUntil(() => game.Flown > 0.8f, () => game.GranchioDi(receiver).Transform.Position2D = Ball.Transform.Position2D);
        Assert.Equal(striker, Ball.ultimoGiocatoreCheHaColpito);
        PlayUntil(() => game.rimbalzi == 2, () => game.GranchioDi(receiver).Transform.Position2D = game.posizioneArrivo.Position2D);
    }

    [Fact]
    public void WhoeverStruckTheBallBendsItButNeverOutOfTheCourt()
    {
        Start(cpu: false);
        PlayUntil(() => game.rimbalzi == 1, Serve);
        var (striker, receiver) = (Ball.ultimoGiocatoreCheHaColpito, Ball.ultimoGiocatoreCheHaColpito.Inverso());
        PlayUntil(() => game.Flown > 0.15f);
        var start = game.posizioneArrivo.Position2D;
        game.EffettoPalla(Vector2.UnitX, receiver);
        Assert.Equal(start, game.posizioneArrivo.Position2D);
        game.EffettoPalla(Vector2.UnitX, striker);
        var early = game.posizioneArrivo.Position.X - start.X;
        PlayUntil(() => game.Flown > 0.8f);
        start = game.posizioneArrivo.Position2D;
        game.EffettoPalla(Vector2.UnitX, striker);
        Assert.InRange(game.posizioneArrivo.Position.X - start.X, 0.001f, early / 2);
        for (var i = 0; i < 500; i++) game.EffettoPalla(Vector2.One, striker);
        var court = striker.IsRosso() ? game.campoNord : game.campoSud;
        Assert.Equal((court.xMassima, court.yMassima), (game.posizioneArrivo.Position.X, game.posizioneArrivo.Position.Y));
    }

    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Hard)]
    public void TheComputerServesAndRunsAfterABentBall(Difficolta difficulty)
    {
        game = Open<ControllerCrabbyVolley>(Id, cpu: true, difficulty: difficulty);
        PlayUntil(() => game.canTap);
        game.ResettaPosizioni(Giocatore.ROSSO);
        PlayUntil(() => game.rimbalzi == 1, atMost: 6);
        Assert.Equal(Giocatore.BLU, Ball.ultimoGiocatoreCheHaColpito);
        PlayUntil(() => game.rimbalzi == 2, () => Lead(Giocatore.ROSSO, game.posizioneArrivo.Position2D));
        PlayUntil(() => Ball.Transform.Position.Y > 0);
        game.posizioneArrivo.Position = new Vector3(5, 12, 0);
        var before = Way();
        Play(0.1f);
        Assert.InRange(Way(), 0, before - 0.2f);

        float Way() => Vector2.Distance(game.granchioBlu.Transform.Position2D, game.posizioneArrivo.Position2D);
    }

    [Fact]
    public void ACrabStopsUnderTheFingerAndNeverLeavesItsHalf()
    {
        Start(cpu: false);
        var crab = game.granchioRosso;
        var goal = new Vector2(5, -14);
        Fingers.Press(1, Camera.Main!.WorldToScreen(goal.ToVector3()));
        Play(2);
        var place = crab.Transform.Position2D;
        Assert.InRange(Vector2.Distance(place, goal), 0, crab.sogliaMovimento + 0.02f);
        Assert.Equal(Stato.Idle, crab.stato);
        Play(0.5f);
        Assert.Equal(place, crab.Transform.Position2D);
        Fingers.Move(1, Camera.Main.WorldToScreen(new Vector3(5, 14, 0)));
        Play(3);
        Fingers.Release(1);
        Assert.Equal(crab.boxMovimento.yMassima, crab.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void AMatchGoesAlikeInAWideWindowAndInAnUprightOne()
    {
        var ends = new[] { Screen.Size, new Vector2(1920, 1080) }.Select(window =>
        {
            Display.WindowSize = window;
            Start(cpu: true);
            PlayUntil(() => game.vinto, () => PlayPerfectly(), atMost: 300);
            return (Clock.Now, game.punteggioRosso, game.punteggioBlu);
        }).ToList();
        Assert.Equal(ends[0], ends[1]);
    }

    private Giocatore Server => Ball.Transform.Position.Y < 0 ? Giocatore.ROSSO : Giocatore.BLU;

    private void Start(bool cpu)
    {
        game = Open<ControllerCrabbyVolley>(Id, cpu);
        PlayUntil(() => game.canTap);
    }

    private static void PlayUntil(Func<bool> condition, Action everyFrame, float atMost = 20) => Match.PlayUntil(() =>
    {
        if (condition()) return true;
        everyFrame();
        return false;
    }, atMost);

    private static void PlayUntil(Func<bool> condition, float atMost = 20) => Match.PlayUntil(condition, atMost);

    private void Serve() => Lead(Server, Ball.Transform.Position2D);

    /// <summary>In the corner where no ball comes.</summary>
    private void Hide(Giocatore side) => game.GranchioDi(side).Transform.Position2D = new Vector2(40, 0);

    private void PlayPerfectly()
    {
        foreach (var side in new[] { Giocatore.ROSSO, Giocatore.BLU })
        {
            if (side == Giocatore.BLU && game.CPU) continue;
            if (Ball.vergine)
            {
                if (side == Server) Serve();
            }
            else if (side != Ball.ultimoGiocatoreCheHaColpito)
            {
                Lead(side, game.posizioneArrivo.Position2D);
            }
            else
            {
                // Away from the rival, and home again once that helps no more.
                var rival = game.GranchioDi(side.Inverso()).Transform.Position.X;
                if (game.Flown < 0.4f) game.GranchioDi(side).Muovi(new Vector2(rival > 0 ? -1 : 1, 0));
                else Lead(side, new Vector2(0, -9.4f * side.Side.Forward));
            }
        }
    }

    private void Lead(Giocatore side, Vector2 goal)
    {
        var crab = game.GranchioDi(side);
        crab.Muovi(crab.WayTo(goal));
    }
}
