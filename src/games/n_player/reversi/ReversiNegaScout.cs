namespace Corvane.NPlayers.Reversi;

/// <summary>Takes the first move for the best one, and only asks of the others whether they are better.</summary>
public static class ReversiNegaScout
{
    /// <summary>The best move; of equal ones, the first.</summary>
    public static Position GetBestMove(Board board, ReversiPlayer player, int depth)
    {
        var moves = board.GetValidMoves(player);
        var (best, bestMove) = (-int.MaxValue, moves[0]);
        foreach (var move in moves)
        {
            var score = -NegaScout(board.After(move, player), player.Opponent(), depth - 1, -int.MaxValue, -best);
            if (score > best) (best, bestMove) = (score, move);
        }

        return bestMove;
    }

    private static int NegaScout(Board board, ReversiPlayer player, int depth, int alpha, int beta)
    {
        if (depth == 0 || board.IsGameOver) return board.SimpleEvaluateScore(player);
        var rival = player.Opponent();
        var moves = board.GetValidMoves(player);
        if (moves.Count == 0) return -NegaScout(board, rival, depth - 1, -beta, -alpha);
        foreach (var move in moves)
        {
            var after = board.After(move, player);
            var isFirst = move == moves[0];
            var score = -NegaScout(after, rival, depth - 1, isFirst ? -beta : -alpha - 1, -alpha);
            if (!isFirst && score > alpha && score < beta) score = -NegaScout(after, rival, depth - 1, -beta, -score);
            alpha = Math.Max(alpha, score);
            if (alpha >= beta) break;
        }

        return alpha;
    }
}
