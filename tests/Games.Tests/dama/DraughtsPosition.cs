using Corvane.Lumira.Dama;
using Corvane.Shared.NPlayers;

/// <summary>
/// Rows from blue's side down to red's, parted by strokes: r and b are men, R and B kings, and a digit that many free squares.
/// </summary>
internal static class DraughtsPosition
{
    public static Board Of(string rows)
    {
        var board = new Board();
        Put(board, rows, letter => new PezzoDama { player = char.ToLowerInvariant(letter) == 'r' ? Player.RED : Player.BLUE, isKing = char.IsUpper(letter) });
        return board;
    }

    /// <summary>Takes everything off the board, then puts there what is made for each letter.</summary>
    public static void Put(Board board, string rows, Func<char, PezzoDama> make)
    {
        for (var x = 0; x < Board.Size; x++)
        {
            for (var y = 0; y < Board.Size; y++) board[x, y].pezzoSopra = null;
        }

        foreach (var (index, row) in rows.Split('/').Index())
        {
            var x = 0;
            foreach (var letter in row)
            {
                if (char.IsDigit(letter)) x += letter - '0';
                else board[x++, Board.Size - 1 - index].pezzoSopra = make(letter);
            }
        }
    }

    public static string Name(Casella square) => $"{(char)('a' + square.coordinate.X)}{square.coordinate.Y + 1}";
}
