using Corvane.Lumira.Chess2.Engine;
using Side = Corvane.Lumira.Chess2.Engine.Side;

public class Evaluation2Tests
{
    [Theory]
    [InlineData("rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq -", -95, -95)]
    [InlineData("rnbqkbnr/pppppppp/8/8/4P3/8/PPPP1PPP/RNBQKBNR b KQkq e3", -55, -95)]
    [InlineData("4k3/8/8/8/8/8/8/4K3 w - -", -30, -30)]
    public void ASideCountsItsPiecesAndTheirPlaces(string position, int white, int black)
    {
        var board = new Board(new BoardState(position));
        Assert.Equal(white, Evaluation2.EvaluateFromPerspectiveOf(board, Side.White));
        Assert.Equal(black, Evaluation2.EvaluateFromPerspectiveOf(board, Side.Black));
    }
}
