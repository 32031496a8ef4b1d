namespace Corvane.NPlayers.Reversi;

/// <summary>The plainest search: the player's best move against the rival's best reply.</summary>
public static class ReversiBot
{
    /// <summary>The best move; of equal ones, the first.</summary>
    public static Position GetBestMove(Board board, ReversiPlayer player, int depth) =>
        Minimax(board, depth, player, player, int.MinValue, int.MaxValue).Move!.Value;

    /// <param name="player">For whom positions are judged.</param>
    /// <param name="mover">Whose turn it is.</param>
    private static (int Score, Position? Move) Minimax(Board board, int depth, ReversiPlayer player, ReversiPlayer mover, int alpha, int beta)
    {
        if (depth == 0 || board.IsGameOver) return (board.SimpleEvaluateScore(player), null);
        var isMaximizing = mover == player;
        var moves = board.GetValidMoves(mover);

        // Stays so for whoever must pass. If nothing is better than that, any move will do.
        var best = isMaximizing ? int.MinValue : int.MaxValue;
        Position? bestMove = moves.Count > 0 ? moves[0] : null;
        foreach (var move in moves)
        {
            var (score, _) = Minimax(board.After(move, mover), depth - 1, player, mover.Opponent(), alpha, beta);
            if (isMaximizing ? score > best : score < best) (best, bestMove) = (score, move);
            if (isMaximizing) alpha = Math.Max(alpha, best);
            else beta = Math.Min(beta, best);
            if (alpha >= beta) break;
        }

        return (best, bestMove);
    }
}
