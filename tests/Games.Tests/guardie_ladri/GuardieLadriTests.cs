using Corvane.Lumira.GuardieLadri;
using static Match;

/// <summary>Rounds in which both stand where a test puts them.</summary>
public class GuardieLadriTests
{
    /// <summary>Between the plants, with nothing in the way.</summary>
    private static readonly Vector2 Open = new(1, -4);

    private ControllerGuardieLadri game = null!;

    private PersonaggioGuardieLadri Thief => game.personaggioRosso.IsLadro() ? game.personaggioRosso : game.personaggioBlu;

    private PersonaggioGuardieLadri Guard => Thief.Rival;

    [Fact]
    public void ACaptureEndsTheRoundAndBothChangeRoles()
    {
        Start();
        var caught = Thief;
        Put(Thief, Guard.Place + new Vector2(0, 1.8f));
        PlayUntil(() => !game.matchInCorso, atMost: 0.3f);
        PlayUntil(() => game.matchInCorso, atMost: 5);
        Assert.True(caught.IsGuardia());
        Assert.Equal(2, game.match);
    }

    /// <summary>However early somebody leads, the other one has their turn as the thief.</summary>
    [Theory]
    [InlineData(4, 4, 4)]
    [InlineData(4, 2, 2)]
    [InlineData(0, 0, 4)]
    public void TheMatchEndsWhenBothWereTheThiefAndOneHasMore(int first, int second, int rounds)
    {
        Start();
        var early = Thief.Side;
        game.AddPoints(early, first);
        PlayRound();
        Assert.False(game.vinto);
        game.AddPoints(early.Other, second);
        if (first == second)
        {
            PlayRound();
            game.AddPoints(early);
            PlayRound();
        }

        PlayUntil(() => game.vinto, atMost: game.durataPartita + 5);
        Play(2);
        Assert.Equal(rounds, game.match);
        Assert.Equal(early == Side.Red ? 1 : 0, Controller.Instance.redWinsCount);
    }

    [Fact]
    public void NobodyCanLeaveAfterTheLastCapture()
    {
        Start();
        game.AddPoints(Side.Blue);
        PlayRound();
        Put(Thief, Guard.Place + new Vector2(0, 1.8f));
        PlayUntil(() => !game.matchInCorso, atMost: 0.3f);
        Controller.Instance.ChiudiScena();
        Play(2);
        Assert.Equal(1, Controller.Instance.blueWinsCount);
    }

    /// <summary>The thief stands in the beam, behind a plant in the beam, and beside it.</summary>
    [Theory]
    [InlineData(1, -4, 1, 3, true)]
    [InlineData(-1.9f, -12, -1.9f, -5, false)]
    [InlineData(1, -4, 6, -1, false)]
    public void LightSlowsAThiefWhoIsNotInAShadow(float guardX, float guardY, float thiefX, float thiefY, bool isSlow)
    {
        Start();
        Guard.braccio.Transform.Angle = 90;
        Put(Guard, new Vector2(guardX, guardY));
        Put(Thief, new Vector2(thiefX, thiefY));
        Play(0.1f);
        Assert.Equal(isSlow, Thief.IsLit);
        Assert.Equal(isSlow ? 0.4f : 1, Thief.personaggio.TopSpeed / Thief.velocitaMassimaLadro, 0.01f);
    }

    [Fact]
    public void OnlyTheThiefTakesMoney()
    {
        Start();
        PlayUntil(() => game.Money.Any());
        var money = game.PrendiMonetaPiuVicina(Open)!;
        var place = money.Transform.Position2D;
        Put(Guard, place);
        Play(0.2f);
        Assert.True(money.IsThere);
        Put(Guard, new Vector2(6, place.Y > 0 ? -14 : 14));
        Play(0.1f);
        Put(Thief, place);
        Play(0.1f);
        Assert.False(money.IsThere);
        Assert.Equal(money.Points, game.GetPoints(Thief.Side));
        Assert.Equal(0, game.GetPoints(Guard.Side));
    }

    /// <summary>Past every pot, against somebody who stands still.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheComputerStealsAndNeverPushesAgainstAPot(int seed)
    {
        Start(cpu: true, seed);
        var computer = game.personaggioBlu;
        var stuck = 0;
        while (!game.vinto)
        {
            Play(0.1f);
            var isStuck = game.canTap && game.Money.Any() && computer.IsLadro() && computer.personaggio.IsRunning && computer.personaggio.Body.Velocity.Length() < 0.5f;
            stuck = isStuck ? stuck + 1 : 0;
            Assert.True(stuck < 5, $"It is stuck at {computer.Place} as the {computer.ruolo}.");
        }

        Assert.True(game.punteggioBlu > game.punteggioRosso);
    }

    [Fact]
    public void TheComputerSoonLeavesTheLight()
    {
        Start(cpu: true, seed: 6);
        Assert.True(Thief.CPU);
        Guard.braccio.Transform.Angle = 90;
        Put(Guard, Open);
        Put(Thief, Open + new Vector2(0, 5));
        Play(0.1f);
        Assert.True(Thief.IsLit);
        PlayUntil(() => !Thief.IsLit, atMost: 1);
    }

    private static void Put(PersonaggioGuardieLadri somebody, Vector2 place)
    {
        somebody.personaggio.Body.Position = place;
        somebody.personaggio.Body.Velocity = Vector2.Zero;
    }

    private void PlayRound()
    {
        var round = game.match;
        PlayUntil(() => game.match > round, atMost: game.durataPartita + 6);
    }

    private void Start(bool cpu = false, int seed = 1)
    {
        game = Open<ControllerGuardieLadri>("87_GUARDIELADRI", cpu, seed);
        PlayUntil(() => game.matchInCorso);
    }
}
