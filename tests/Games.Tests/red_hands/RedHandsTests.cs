using Corvane.Lumira.RedHands;
using static Match;

/// <summary>Whole matches, played by fingers on both halves.</summary>
public class RedHandsTests
{
    /// <summary>Seconds that <see cref="Match.Tap(Vector2)"/> takes.</summary>
    private const float TapLength = 0.1f;

    private static ControllerRedHands game = null!;

    private static int AttackerScore => game.GetPunteggioGiocatore(game.GiacatoreTurn);

    private static int TotalScore => game.punteggioRosso + game.punteggioBlu;

    /// <summary>A slap takes 0.45 seconds to arrive. What counts is where the other hand is then.</summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(0.1f, true)]
    [InlineData(0.3f, false)]
    [InlineData(0.5f, true)]
    public void ADodgeSavesOnlyInItsMoment(float? dodgeAfter, bool hits)
    {
        Start(cpu: false);
        var (attacker, defender) = (game.GiacatoreTurn, game.GiacatoreCounterTurn);
        Tap(attacker);
        if (dodgeAfter is { } delay)
        {
            Play(delay - TapLength);
            Tap(defender);
        }

        Play(1.5f);
        Assert.Equal((hits ? 1 : 0, 0), (game.GetPunteggioGiocatore(attacker), game.GetPunteggioGiocatore(defender)));
        Assert.Equal(hits ? attacker : defender, game.GiacatoreTurn);
        Assert.Equal(hits ? 1 : 0, game._timesGotHit[defender.Side]);
    }

    [Fact]
    public void AFlinchCostsAPointUnlessASlapThenMisses()
    {
        Start(cpu: false);
        var defender = game.GiacatoreCounterTurn;
        Tap(defender);
        Play(1);
        Assert.Equal((1, 0), (AttackerScore, game._timesGotHit[defender.Side]));

        Tap(defender);
        Play(0.1f);
        Tap(game.GiacatoreTurn);
        Play(0.25f);
        Tap(defender);
        Play(1.5f);
        Assert.Equal(1, TotalScore);
        Assert.Equal(defender, game.GiacatoreTurn);
    }

    [Fact]
    public void HammeringSlapsNoFasterAndDodgesNothing()
    {
        Start(cpu: false);
        var (attacker, defender) = (game.GiacatoreTurn, game.GiacatoreCounterTurn);
        for (var taps = 0; taps < 9; taps++) Tap(attacker);
        Play(1);
        Assert.Equal(1, AttackerScore);

        for (var taps = 0; taps < 30; taps++) Tap(defender);
        Assert.InRange(AttackerScore, 4, 6);
    }

    [Fact]
    public void TheComputerSlapsOnAfterAnAttemptThatCameTooSoon()
    {
        Start(cpu: true);
        game._attackAttemptDelay = new Vector2(0.2f, 0.2f);
        PlayUntil(() => game.vinto);
        Assert.Equal(7, game.punteggioBlu);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void TheComputerFlinchesOnlyInTheMiddleOfAMatch(int redScore, bool flinches)
    {
        Start(cpu: true);
        PlayUntil(() =>
        {
            if (game.GiacatoreTurn.IsBlu() && Vector2.Distance(game._hands[Side.Blue].Transform.Position2D, game._handPoses[Side.Blue].ToVector2()) > 1) game.Hit(Side.Red);
            return game.GiacatoreTurn.IsRosso() && game._touchCanvas.Active;
        });
        game.punteggioRosso = redScore;
        Play(6);
        Assert.Equal(flinches ? redScore + 1 : redScore, game.punteggioRosso);
    }

    private static void Start(bool cpu)
    {
        game = Open<ControllerRedHands>("11_REDHANDS", cpu);
        game._hitAnimationLength = 0.9f;
        PlayUntil(() => game.inizializzato);

        // Until the loading cover no longer catches the fingers.
        Play(0.3f);
    }

    private static void Tap(Giocatore side) => Match.Tap(new Vector2(360, side.IsRosso() ? 300 : 1000));
}
