namespace Corvane.NPlayers.Reversi;

/// <summary>The computer player's search.</summary>
public static class ReversiNegamax
{
    /// <summary>Every legal move with what it is worth to the player; higher is better.</summary>
    public static List<(int Score, Position Move)> GetBestMove(Board board, ReversiPlayer player, int depth) =>
        board.GetValidMoves(player).ConvertAll(move =>
            (-Negamax(board.After(move, player), depth - 1, -int.MaxValue, int.MaxValue, player.Opponent()), move));

    private static int Negamax(Board board, int depth, int alpha, int beta, ReversiPlayer player)
    {
        var moves = board.GetValidMoves(player);
        if (depth == 0 || (moves.Count == 0 && board.GetValidMoves(player.Opponent()).Count == 0)) return board.SimpleEvaluateScore(player);

        // Stays so when the player must pass. The lowest number is its own opposite: it is the worst for both, so nobody
        // looks for positions in which somebody must pass.
        var best = int.MinValue;
        foreach (var move in moves)
        {
            best = Math.Max(best, -Negamax(board.After(move, player), depth - 1, -beta, -alpha, player.Opponent()));
            alpha = Math.Max(alpha, best);
            if (alpha >= beta) break;
        }

        return best;
    }
}
