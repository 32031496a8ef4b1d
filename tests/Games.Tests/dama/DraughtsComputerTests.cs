using Corvane.Shared.NPlayers;

public class DraughtsComputerTests
{
    [Theory]
    [InlineData("The last man a step from its crown", 1, "8/8/8/1b6/8/8/1b1b1B2/8", "d2")]
    [InlineData("Any other, when it does not look", 0, "8/8/8/1b6/8/8/8/8", "b5")]
    public void ItLikesToBeCrowned(string rule, float strength, string rows, string choice)
    {
        var board = DraughtsPosition.Of(rows);
        var piece = new Corvane.Lumira.Dama.ComputerPlayer(board).ChoosePiece(board.FindEligible(Player.BLUE), strength);
        Assert.True(DraughtsPosition.Name(board.PrendiCasella(piece)) == choice, rule);
    }

    [Fact]
    public void WhenItLooksItDoesNotWalkIntoAMouth()
    {
        var board = DraughtsPosition.Of("8/8/3b4/8/1r6/8/8/8");
        var goals = Enumerable.Range(0, 20)
            .Select(_ => new Corvane.Lumira.Dama.ComputerPlayer(board).ChooseMove(board.FindEligible(Player.BLUE), strength: 1).Goal);
        Assert.All(goals, goal => Assert.Equal("e5", DraughtsPosition.Name(goal)));
    }
}
