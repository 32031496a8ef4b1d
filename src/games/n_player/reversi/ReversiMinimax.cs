namespace Corvane.NPlayers.Reversi;

/// <summary>Judges positions by the phase that the match is in.</summary>
/// <param name="player">For whom it judges them.</param>
public sealed class ReversiMinimax(ReversiPlayer player)
{
    private readonly ReversiBotTranspositionTable _transpositionTable = new();

    /// <summary>Every legal move with what it is worth to the player; higher is better.</summary>
    public static List<(int Score, Position Move)> GetBestMove(Board board, ReversiPlayer player, int depth)
    {
        var search = new ReversiMinimax(player);
        return board.GetValidMoves(player).ConvertAll(move =>
            (search.CalculateBestMove(board.After(move, player), depth - 1, int.MinValue, int.MaxValue, isMaximizing: false), move));
    }

    /// <param name="isMaximizing">It's the player's turn, not the rival's.</param>
    private int CalculateBestMove(Board board, int depth, int alpha, int beta, bool isMaximizing) =>
        _transpositionTable.GetScore(board, depth, alpha, beta, () => Search(board, depth, alpha, beta, isMaximizing));

    private int Search(Board board, int depth, int alpha, int beta, bool isMaximizing)
    {
        if (depth == 0 || board.IsGameOver) return board.EvaluateScore(player);
        var mover = isMaximizing ? player : player.Opponent();

        // Stays so for whoever must pass.
        var best = isMaximizing ? int.MinValue : int.MaxValue;
        foreach (var move in board.GetValidMoves(mover))
        {
            var score = CalculateBestMove(board.After(move, mover), depth - 1, alpha, beta, !isMaximizing);
            best = isMaximizing ? Math.Max(best, score) : Math.Min(best, score);
            if (isMaximizing) alpha = Math.Max(alpha, best);
            else beta = Math.Min(beta, best);
            if (alpha >= beta) break;
        }

        return best;
    }
}
