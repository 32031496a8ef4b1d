namespace Corvane.NPlayers.Connect4;

/// <summary>Plays blue by minimax: it tries every move and every answer, as far ahead as it can see.</summary>
public static class Ai
{
    private const int Red = 1;
    private const int Blue = 2;

    /// <summary>One of the columns that are best as far as it can see, or -1 when the match is over.</summary>
    /// <param name="depth">How many coins it looks ahead, its own one included.</param>
    public static int ChooseColumn(Connect4Board board, int depth, CancellationToken token)
    {
        if (board.Winner != 0 || board.IsFull) return -1;
        var best = new List<int>();
        var bestScore = int.MinValue;
        for (var column = 0; column < board.Columns; column++)
        {
            token.ThrowIfCancellationRequested();
            if (!board.DropCoin(Blue, column)) continue;
            var score = MinMax(depth, board, isMaximizing: false);
            board.RemoveTopCoin(column);
            if (score > bestScore) best.Clear();
            if (score < bestScore) continue;
            bestScore = score;
            best.Add(column);
        }

        return TarselFramework.RandomElemento(best);
    }

    /// <summary>What a position is worth to blue. The board is left as it was.</summary>
    /// <param name="isMaximizing">Blue is to move.</param>
    public static int MinMax(int depth, Connect4Board board, bool isMaximizing)
    {
        if (depth <= 0) return 0;
        if (board.Winner is not 0 and var winner) return winner == Blue ? depth : -depth;
        if (board.IsFull) return 0;
        var best = isMaximizing ? -1 : 1;
        for (var column = 0; column < board.Columns; column++)
        {
            if (!board.DropCoin(isMaximizing ? Blue : Red, column)) continue;
            var score = MinMax(depth - 1, board, !isMaximizing);
            board.RemoveTopCoin(column);
            best = isMaximizing ? Math.Max(best, score) : Math.Min(best, score);
        }

        return best;
    }
}
