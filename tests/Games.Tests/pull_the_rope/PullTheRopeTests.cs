using Corvane.Lumira.PullTheRope;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class PullTheRopeTests
{
    private ControllerPullTheRope game = null!;

    [Fact]
    public void OnlyTapsNearTheLastOneCount()
    {
        Begin(cpu: false);
        var here = new Vector2(0, -2);
        game.TouchInput(Player.RED, here);
        Assert.Equal(-Step(0), Settled(), 0.001f);
        game.TouchInput(Player.RED, here + new Vector2(2, 0));
        Assert.Equal(-Step(0), Settled(), 0.001f);
        game.TouchInput(Player.RED, here + new Vector2(2.5f, 0));
        Assert.Equal(-Step(0) - Step(1), Settled(), 0.001f);
        game.TouchInput(Player.BLUE, -here);
        Assert.Equal(-Step(1), Settled(), 0.001f);
    }

    [Fact]
    public void TwoRoundsWinAndEachBeginsInTheMiddle()
    {
        Begin(cpu: false);
        PullRedIntoTheMud();
        Assert.Equal((0, 1), Scores);

        game.TouchInput(Player.RED, Vector2.Zero);
        PlayUntil(() => game.isGameRunning);
        Assert.Equal(0, game.MovingParts.Transform.Position.Y);

        PullRedIntoTheMud();
        Play(game.delayAfterRoundWin + 0.1f);
        Assert.True(game.gameWon);
    }

    [Fact]
    public void OneTapMoreDecidesALongRound()
    {
        Begin(cpu: false);
        for (var tap = 0; tap < 320; tap++) foreach (var player in new[] { Player.RED, Player.BLUE }) game.TouchInput(player, Vector2.Zero);
        game.TouchInput(Player.RED, Vector2.Zero);
        PlayUntil(() => !game.isGameRunning, atMost: 2);
        Assert.Equal((1, 0), Scores);
    }

    [Fact]
    public void TheComputerPullsAndNobodyElseForIt()
    {
        Begin(cpu: true);
        PlayUntil(() => game.MovingParts.Transform.Position.Y > 0.3f, atMost: 3);
        var blue = game.MovingParts.Transform.Position.Y;
        for (var tap = 0; tap < 40; tap++) game.TouchInput(Player.BLUE, Vector2.Zero);
        Play(0.1f);
        Assert.True(game.MovingParts.Transform.Position.Y < blue + 1);
    }

    private static (long Red, long Blue) Scores => (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE));

    private void Begin(bool cpu)
    {
        game = Open<ControllerPullTheRope>("31_PULLTHEROPE", cpu);
        PlayUntil(() => game.isGameRunning);
    }

    private float Step(int taps) => game.yMovePerTap * game.yMovementIncreaseRatio.Evaluate((float)taps / game.increaseYForHowManyTaps);

    private float Settled()
    {
        Play(1);
        return game.MovingParts.Transform.Position.Y;
    }

    private void PullRedIntoTheMud()
    {
        for (var tap = 0; tap < 40; tap++) game.TouchInput(Player.BLUE, Vector2.Zero);
        PlayUntil(() => !game.isGameRunning);
    }
}
