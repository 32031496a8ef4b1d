using Corvane.Lumira.Dama;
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
}
