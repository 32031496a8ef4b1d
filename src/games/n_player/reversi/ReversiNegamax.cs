namespace Corvane.NPlayers.Reversi;

/// <summary>The search that the computer uses in every match.</summary>
public sealed class ReversiNegamax
{
    private readonly ReversiBotTranspositionTable _transpositionTable = new();

    /// <summary>Every legal move with what it is worth to the player; higher is better.</summary>
    public static List<(int Score, Position Move)> GetBestMove(Board board, ReversiPlayer player, int depth)
    {
        var search = new ReversiNegamax();
        return board.GetValidMoves(player).ConvertAll(move =>
            (-search.Negamax(board.After(move, player), depth - 1, -int.MaxValue, int.MaxValue, player.Opponent()), move));
    }

    private int Negamax(Board board, int depth, int alpha, int beta, ReversiPlayer player) =>
        _transpositionTable.GetScore(board, depth, alpha, beta, () => Search(board, depth, alpha, beta, player));

    private int Search(Board board, int depth, int alpha, int beta, ReversiPlayer player)
    {
        if (depth == 0 || board.IsGameOver) return board.SimpleEvaluateScore(player);

        // Stays so when the player must pass. The lowest int is its own negative, and so the worst for both sides: the search
        // avoids positions in which somebody must pass.
        var best = int.MinValue;
        foreach (var move in board.GetValidMoves(player))
        {
            best = Math.Max(best, -Negamax(board.After(move, player), depth - 1, -beta, -alpha, player.Opponent()));
            alpha = Math.Max(alpha, best);
            if (alpha >= beta) break;
        }

        return best;
    }
}
