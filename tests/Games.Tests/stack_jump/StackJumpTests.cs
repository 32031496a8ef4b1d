using Corvane.NPlayers.StackJump;
using static Match;

/// <summary>Piles to which a test sends the books.</summary>
public class StackJumpTests
{
    private readonly ControllerStackJump game = Open<ControllerStackJump>("17_STACKJUMP", cpu: false);

    public StackJumpTests()
    {
        PlayUntil(() => game.inited);
        game.Enabled = false;
    }

    private StackJump Red => game.gameInstances[0];

    /// <summary>In time, too early, too late and not at all.</summary>
    [Theory]
    [InlineData(0.5f, 1, 1, false)]
    [InlineData(0.5f, 2, 2, false)]
    [InlineData(0.75f, 1, 0, false)]
    [InlineData(0.3f, 1, 0, true)]
    [InlineData(0, 1, 0, true)]
    public void OnlyALandingInTheMiddleScores(float secondsBefore, int books, int points, bool isSweptOff)
    {
        Red.SpawnNewBrick(1, isRightSide: true, books);
        PlayUntil(() => Red.lastBrick!.SecondsLeft <= secondsBefore || Red.isDead, 2);
        Keyboard.Press(Key.Space);
        PlayUntil(() => !Red.IsWaiting, 2);
        Assert.Equal((points, isSweptOff), (game.GetPoints(Side.Red), Red.isDead));
    }

    [Fact]
    public void WhoeverWasSweptOffMissesBooksAndComesBack()
    {
        Red.SpawnNewBrick(0.8f, isRightSide: false, books: 1);
        PlayUntil(() => Red.isDead, 2);
        PlayUntil(() => Red.lastBrick is null, 2);
        Red.SpawnNewBrick(0.8f, isRightSide: false, books: 1);
        Assert.Null(Red.lastBrick);
        PlayUntil(() => !Red.isDead, 2);
        Red.SpawnNewBrick(0.8f, isRightSide: false, books: 1);
        Assert.NotNull(Red.lastBrick);
    }

    /// <summary>Both may reach the target with the same book.</summary>
    [Fact]
    public void LevelScoresPlayOn()
    {
        game.Enabled = true;
        foreach (var side in new[] { Side.Red, Side.Blue }) game.AddPoints(side, game.scoreToWin);
        Play(0.2f);
        Assert.False(game.gameWon);
        game.AddPoints(Side.Blue);
        Play(0.2f);
        Assert.True(game.gameWon);
    }

    /// <summary>Nobody is swept off by a book that was on its way when time ran out.</summary>
    [Fact]
    public void TheLastBookIsJudgedWhenTimeIsUp()
    {
        var clock = game.Get<MatchClock>()!;
        game.AddPoints(Side.Red);
        PlayUntil(() => clock.Left < 0.5f, 100);
        Red.SpawnNewBrick(1, isRightSide: true, books: 1);
        game.Enabled = true;
        PlayUntil(() => clock.Left == 0, 1);
        Play(0.1f);
        Assert.False(game.gameWon);
        PlayUntil(() => game.gameWon, 2);
        Assert.False(Red.IsWaiting);
    }
}
