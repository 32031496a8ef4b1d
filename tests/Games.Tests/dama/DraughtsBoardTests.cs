using Corvane.Lumira.Dama;
using Corvane.Shared.NPlayers;

public class DraughtsBoardTests
{
    private const string Start = "1b1b1b1b/b1b1b1b1/1b1b1b1b/8/8/r1r1r1r1/1r1r1r1r/r1r1r1r1";

    [Theory]
    [InlineData("Men step forward", "8/8/8/8/3r4/8/8/8", Player.RED, "d4-e5 d4-c5")]
    [InlineData("Blue's men come down", "8/8/8/8/3b4/8/8/8", Player.BLUE, "d4-e3 d4-c3")]
    [InlineData("Kings go one step anywhere", "8/8/8/8/3R4/8/8/8", Player.RED, "d4-e5 d4-c5 d4-e3 d4-c3")]
    [InlineData("Men capture kings, but not backwards", "8/8/8/4B3/3r4/2b5/8/8", Player.RED, "d4-f6")]
    [InlineData("Kings capture anywhere", "8/8/8/4r3/3B4/2R5/8/8", Player.BLUE, "d4-f6 d4-b2")]
    [InlineData("While one can capture, no other may move", "8/8/8/b7/1r6/8/5r2/b7", Player.RED, "f2-g3 f2-e3 b4-c5")]
    [InlineData("While one can capture, no other may move", "8/8/8/2b5/1r6/8/5r2/8", Player.RED, "b4-d6")]
    [InlineData("Nobody jumps over two, over their own or off the board", "8/8/5b2/4b2b/3r2r1/8/8/8", Player.RED, "d4-c5 g4-f5")]
    public void PiecesMoveAsInDraughts(string rule, string rows, Player player, string moves)
    {
        var board = DraughtsPosition.Of(rows);
        var found =
            from piece in board.FindEligible(player)
            from goal in board.PrendiCaselleInCuiPuoMuoversi(piece)
            select $"{DraughtsPosition.Name(board.PrendiCasella(piece))}-{DraughtsPosition.Name(goal)}";
        Assert.True(found.Order().SequenceEqual(moves.Split(' ').Order()), $"{rule}: {string.Join(' ', found)}");
    }

    /// <summary>The match's flow without its scene, from the start to the end, with what must hold in every position.</summary>
    [Fact]
    public void EveryMatchOfRandomMovesEnds()
    {
        var random = new Random(1);
        for (var match = 0; match < 300; match++)
        {
            var board = DraughtsPosition.Of(Start);
            var player = Player.RED;
            var eligible = board.FindEligible(player);
            while (eligible.Count > 0 && board.QuietMovesLeft > 0)
            {
                var piece = eligible[random.Next(eligible.Count)];
                bool captures;
                do
                {
                    var pieces = Count(board);
                    var goals = board.PrendiCaselleInCuiPuoMuoversi(piece);
                    captures = piece.puoMangiare;
                    Assert.Equal(captures, board.Move(piece, goals[random.Next(goals.Count)]) is not null);
                    Assert.Equal(captures ? pieces - 1 : pieces, Count(board));
                    board.PrendiCaselleInCuiPuoMuoversi(piece);
                }
                while (captures && piece.puoMangiare);

                piece.isKing |= board.IsOnFarRow(piece);
                player = PlayerMethods.Invert(player);
                eligible = board.FindEligible(player);
            }
        }
    }

    private static int Count(Board board) => board.PrendiPezziGiocatore(Player.RED).Count + board.PrendiPezziGiocatore(Player.BLUE).Count;
}
