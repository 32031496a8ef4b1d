namespace Corvane.NPlayers.Reversi;

/// <summary>Remembers what a search has found out about positions.</summary>
public sealed class ReversiBotTranspositionTable
{
    private readonly ReversiBotZobristHash _zobristHash = new();
    private readonly Dictionary<ulong, (int Score, int Depth)> _table = [];

    /// <summary>Searches only where nobody has looked as far ahead yet.</summary>
    public int GetScore(Board board, int depth, int alpha, int beta, Func<int> search)
    {
        var hash = _zobristHash.ComputeHash(board);
        if (_table.TryGetValue(hash, out var entry) && entry.Depth >= depth) return entry.Score;
        var score = search();

        // One that isn't between the bounds may lie even further out.
        if (score > alpha && score < beta) _table[hash] = (score, depth);
        return score;
    }
}
