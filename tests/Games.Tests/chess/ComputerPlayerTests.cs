using Corvane.Lumira.Scacchi;

public class ComputerPlayerTests
{
    [Theory]
    [InlineData("It takes the king, however weak", 0, "b2 a1", "...k....", "........", "........", "........", "........", "R.......", ".b......", "K.......")]
    [InlineData("It takes the king before it saves its own", 1, "b2 a1", "R..k....", "........", "........", "........", "........", "........", ".b......", "K.......")]
    [InlineData("Its king flees to the first square that looks safe", 0, "d8 e8", "R..k....", "........", "........", "........", "q.......", "........", "........", ".......K")]
    [InlineData("It takes the first piece from the left", 1, "h8 b2", ".....k.b", "........", "........", "...P....", "..p.....", "........", ".P......", ".......K")]
    [InlineData("It saves what it would lose", 1, "h5 h4", "..k.....", "........", "........", "R......p", "........", ".......p", "........", ".......K")]
    [InlineData("It goes near the red king", 0, "a8 b7", "k.......", "........", "........", "........", "........", "........", "........", ".......K")]
    public void ItFollowsItsRules(string rule, float strength, string move, params string[] ranks)
    {
        var chosen = new ComputerPlayer(new Position(ranks).Board).Choose(strength)!.Value;
        Assert.True($"{Position.Name(chosen.Piece.casella)} {Position.Name(chosen.Goal)}" == move, rule);
    }

    [Fact]
    public void WithoutAMoveItChoosesNone()
    {
        var position = new Position("........", "........", "........", "........", "........", "........", "pp......", "kp.....K");
        Assert.Null(new ComputerPlayer(position.Board).Choose(1));
    }
}
