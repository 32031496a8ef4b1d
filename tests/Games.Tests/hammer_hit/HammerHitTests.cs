using Corvane.Lumira.HammerHit;
using static Match;

public sealed class HammerHitTests
{
    private ControllerHammerHit game = null!;

    [Theory]
    [InlineData(0, 100)]
    [InlineData(-0.8f, 100)]
    [InlineData(4, 87)]
    [InlineData(40, 28)]
    [InlineData(-90, 0)]
    [InlineData(130, 0)]
    public void TheNearerTheArmIsToUprightTheMoreAStrikeCounts(float angle, float score)
    {
        Begin(cpu: false);
        game.SetActivePendulum(false);
        game.pendulum.Transform.Angle = angle;
        Assert.Equal(score, game.GetCurvedScore());
    }

    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Medium)]
    [InlineData(Difficolta.Hard)]
    public void EveryStrongStrikeCanHappen(Difficolta difficulty)
    {
        Begin(cpu: true, difficulty);
        game.StopCpuPlayer();
        var scores = new HashSet<int>();
        PlayUntil(() => scores.Add((int)game.curvedScore) && Enumerable.Range(80, 21).All(scores.Contains), atMost: 120);
    }

    [Fact]
    public void TheBestStrikeOfEachSideCounts()
    {
        Begin(cpu: false);
        var isRedFirst = Hands.InTurn == Side.Red;
        foreach (var score in new[] { 30, 40, 70, 79, 20, 10, 60, 78, 50, 5 }) Strike(score);
        Assert.Equal(isRedFirst ? (70, 79) : (79, 70), (game.punteggioRosso, game.punteggioBlu));
        Assert.True(game.vinto);
        Assert.Equal(0, game.turns);
    }

    [Fact]
    public void EqualBestStrikesAreATie()
    {
        Begin(cpu: false);
        foreach (var score in new[] { 70, 30, 20, 70, 20, 20, 20, 20, 20, 20 }) Strike(score);
        Assert.True(game.vinto);
        Play(0.5f);
        Assert.Equal((0, 0), (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }

    [Fact]
    public void TheArmSwingsOnFromWhereItStopped()
    {
        Begin(cpu: false);
        PlayUntil(() => game.GetRawScore() > 95);
        game.Hit();
        var score = game.GetRawScore();
        PlayUntil(() => game.pendulum.Enabled);
        Assert.Equal(score, game.GetRawScore(), 8f);
    }

    [Theory]
    [InlineData(79, false, false)]
    [InlineData(80, true, false)]
    [InlineData(100, true, true)]
    public void AStrongStrikeIsSeenFromNearAndAFullOneRingsTheBell(int score, bool isNear, bool isFull)
    {
        Begin(cpu: false);
        var size = game.gameCamera.Size;
        game.touchInputButton.Owner.Active = false;
        game.turns--;
        game.PlayHitAnimation(score);
        Play(isNear ? 1.4f : 0.9f);
        Assert.Equal((isNear, isFull), (game.gameCamera.Size < 0.75f * size, game.scoreHundredEffect.Active));
        PlayUntil(() => game.touchInputButton.Owner.Active);
        Play(0.3f);
        Assert.Equal(size, game.gameCamera.Size, 0.001f);
    }

    [Fact]
    public void EvenTheWeakestComputerStrikes()
    {
        Begin(cpu: true);
        game.mediumlScoreProbabilityCurve = Curve.Through((0, 0), (1, 0));
        while (Hands.InTurn == Side.Red) Strike(50);
        var left = game.turns;
        PlayUntil(() => game.turns < left, atMost: 10);
    }

    /// <summary>Else an impatient Enter would press the button that leaves the match.</summary>
    [Fact]
    public void TheKeysStayWithTheGameWhileNobodyMayStrike()
    {
        Begin(cpu: false);
        game.Hit();
        Play(0.2f);
        Assert.False(game.touchInputButton.Owner.Active);
        Assert.True(Hands.Playing);
    }

    private void Begin(bool cpu, Difficolta difficulty = Difficolta.Medium)
    {
        game = Open<ControllerHammerHit>("14_HAMMERHIT", cpu, difficulty: difficulty);
        PlayUntil(() => game.inizializzato);
        Play(0.1f);
    }

    /// <summary>Strikes with that strength once the hammer is ready, and lets the turn pass.</summary>
    private void Strike(int score)
    {
        PlayUntil(() => game.touchInputButton.Owner.Active);
        game.touchInputButton.Owner.Active = false;
        game.turns--;
        game.PlayHitAnimation(score);
        PlayUntil(() => game.vinto || game.touchInputButton.Owner.Active || Controller.Instance.CPU);
    }
}
