using Corvane.NPlayers.StackJump;
using static Match;

/// <summary>Piles to which a test sends the books.</summary>
public class StackJumpTests
{
    private readonly ControllerStackJump game = Open<ControllerStackJump>("95_STACKJUMP", cpu: false);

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
        PlayUntil(() => Red.lastBrick is not { scoreCalculated: false }, 2);
        Assert.Equal((points, isSweptOff), (game.GetPoints(Side.Red), Red.isDead));
    }

    [Fact]
    public void WormsMayHopDuringTheCountdown()
    {
        var waiting = Open<ControllerStackJump>("95_STACKJUMP", cpu: false);
        Play(0.5f);
        Keyboard.Press(Key.Space);
        Play(0.1f);
        Assert.True(waiting.gameInstances[0].character.Height > 0);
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

    /// <summary>Nobody has won when both land in the same moment.</summary>
    [Theory]
    [InlineData(true, 1, 0)]
    [InlineData(false, 0, 0)]
    public void TheFirstToHaveEnoughPointsWins(bool isAlone, int redWins, int blueWins)
    {
        game.Enabled = true;
        foreach (var pile in game.gameInstances)
        {
            game.AddPoints(pile.player, game.scoreToWin - 1);
            pile.SpawnNewBrick(1, isRightSide: true, books: 1);
        }

        PlayUntil(() => Red.lastBrick!.SecondsLeft <= 0.5f);
        Keyboard.Press(Key.Space);
        if (!isAlone) Keyboard.Press(Key.Enter);
        PlayUntil(() => game.gameWon, 1);
        Play(1);
        Assert.Equal((redWins, blueWins), (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }
}
