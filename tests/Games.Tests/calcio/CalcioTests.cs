using Corvane.Lumira.Calcio;
using static Match;

/// <summary>Matches in which the ball is put where it has to be, or players run at it.</summary>
public class CalcioTests
{
    private const string Id = "57_CALCIO";

    private static readonly Vector2 BluesHatch = new(0, 18.5f);

    private ControllerCalcio game = null!;

    private Body2D Ball => game.palla.Body;

    private IReadOnlyList<Runner> Reds => game.squadre[Side.Red].Runners;

    private IReadOnlyList<Runner> Blues => game.squadre[Side.Blue].Runners;

    [Fact]
    public void AGoalCountsOnceAndEverybodyBeginsAgain()
    {
        Start();
        Play(0.5f);
        var home = Reds[0].Home;
        Reds[0].Body.Position = new Vector2(-5, 8);
        Ball.Position = BluesHatch;
        PlayUntil(() => game.isScoringGoal, atMost: 0.2f);
        game.Goal(Giocatore.BLU);
        PlayUntil(() => game.canTap, atMost: 2.2f);
        Play(0.5f);
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));
        Assert.True(Ball.Position.Length() < 0.5f);
        Assert.True(Vector2.Distance(home, Reds[0].Body.Position) < 0.5f);
    }

    [Fact]
    public void NobodyKicksTheBallAfterTheWhistle()
    {
        Start();
        game.AddPoints(Side.Blue);
        KeepBallAway(game.tempoMatch + 0.1f);
        Assert.True(game.vinto);
        var place = Ball.Position;
        Reds[0].Body.Position = place - new Vector2(0, 3);
        Reds[0].Body.Velocity = new Vector2(0, 20);
        Play(1);
        Assert.Equal(place, Ball.Position);
    }

    [Fact]
    public void WhoeverLeadsWhenTimeIsUpHasWon()
    {
        Start();
        KeepBallAway(game.tempoMatch - 1.5f);
        Ball.Position = -BluesHatch;
        Play(1.2f);
        Assert.False(game.vinto);
        PlayUntil(() => game.vinto, atMost: 0.5f);
        Play(1);
        Assert.Equal((1, false), (Controller.Instance.blueWinsCount, game.canTap));
    }

    [Fact]
    public void ATieGoesOnUntilTheNextGoal()
    {
        Start();
        KeepBallAway(game.tempoMatch + 5);
        Assert.False(game.vinto);
        Ball.Position = -BluesHatch;
        PlayUntil(() => game.vinto, atMost: 1.3f);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void AGoalJustBeforeTheWhistleCounts(int blues, bool wins)
    {
        Start();
        game.AddPoints(Side.Blue, blues);
        KeepBallAway(game.tempoMatch - 0.5f);
        Ball.Position = BluesHatch;
        Play(2);
        Assert.Equal((1, wins), (game.punteggioRosso, game.vinto));
        Assert.Equal(wins ? 1 : 0, Controller.Instance.redWinsCount);
    }

    [Fact]
    public void OneStickMovesTheWholeTeamButEverybodyStaysInTheirPart()
    {
        Start();
        Ball.Position = new Vector2(-8, 0);
        Reds[0].Body.Position = new Vector2(7, -5);
        Keyboard.Press(Key.W);
        Play(3);
        Keyboard.Release(Key.W);
        Assert.True(Reds[0].Body.Position.Y > 10);
        Assert.InRange(Reds[1].Body.Position.Y, -2, -0.9f);
        Assert.InRange(Reds[2].Body.Position.Y, -16.2f, -15.9f);
        Assert.Equal(Blues[0].Home, Blues[0].Body.Position);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTouchesTheBallKicksIt(bool runs)
    {
        Start();
        if (runs) Keyboard.Press(Key.W);
        Play(0.1f);
        Ball.Velocity = Vector2.Zero;
        Ball.Position = Reds[0].Body.Position + new Vector2(0, 2);
        Play(0.1f);
        Keyboard.Release(Key.W);
        Assert.InRange(Ball.Velocity.Y, 18, 40);
    }

    [Fact]
    public void TheComputerScoresWhenNobodyDefends()
    {
        Start(cpu: true);
        PlayUntil(() => game.punteggioBlu > 0, atMost: 50);
    }

    private void Start(bool cpu = false)
    {
        game = Open<ControllerCalcio>(Id, cpu);
        PlayUntil(() => game.canTap);
    }

    private void KeepBallAway(float seconds)
    {
        for (var end = Clock.Now + seconds; Clock.Now < end; EngineLoop.PlayFrame()) Ball.Position = new Vector2(-8, 0);
    }
}
