namespace Corvane.Lumira.Chess2.Engine;

/// <summary>
/// Chooses the computer's move: it looks further and further ahead, and follows all possible moves at once on the
/// processor's cores. The same position and random numbers always bring the same move, however fast the machine is.
/// </summary>
public sealed class AlphaBeta2
{
    private const int MinDepth = 2;
    private const int MaxDepth = 5;
    private const int Infinity = BranchSearch.Infinity;

    /// <summary>How far from the last score the next one is expected.</summary>
    private const int AspirationWindow = 30;

    private readonly TranspositionTable transpositionTable = new();
    private readonly int cores = Math.Max(Environment.ProcessorCount - 2, 2);

    public AlphaBeta2() => Log.Info($"AlphaBeta2 using {cores} processor cores.");

    /// <param name="handicap">0 plays the best move, 255 the worst one.</param>
    /// <param name="mostLost">How much worse than the best move it may be nevertheless, in hundredths of a pawn.</param>
    public SearchResult IDASParallel(Board board, int handicap, int mostLost = int.MaxValue, CancellationToken cancellation = default)
    {
        // Ranks are true only when every move is searched to its end.
        if (handicap > 0)
        {
            var ranked = RankMoves(board, MaxDepth, -Infinity, Infinity, cancellation);
            return ranked.Take(1 + ((handicap * ranked.Length) >> 8)).Last(move => ranked[0].Score - move.Score <= mostLost);
        }

        var result = RankMoves(board, MinDepth, -Infinity, Infinity, cancellation)[0];
        for (var depth = MinDepth + 1; depth <= MaxDepth; depth++) result = SearchNear(result.Score, board, depth, cancellation);
        return result;
    }

    private SearchResult SearchNear(int expected, Board board, int depth, CancellationToken cancellation)
    {
        var (low, high) = (expected - AspirationWindow, expected + AspirationWindow);
        var result = RankMoves(board, depth, low, high, cancellation)[0];
        if (result.Score <= low) return RankMoves(board, depth, -Infinity, result.Score + 1, cancellation)[0];
        if (result.Score >= high) return RankMoves(board, depth, result.Score - 1, Infinity, cancellation)[0];
        return result;
    }

    /// <summary>All legal moves, the best one first.</summary>
    private SearchResult[] RankMoves(Board board, int depth, int alpha, int beta, CancellationToken cancellation)
    {
        var moves = new ushort[Board.MaxNumberOfMoves];
        var count = board.GenerateMoves(moves);
        var results = new SearchResult?[count];
        var options = new ParallelOptions { MaxDegreeOfParallelism = cores, CancellationToken = cancellation };
        Parallel.For(0, count, options, i =>
        {
            var next = new Board(board.GetBoardState());
            if (!next.MakeMove(moves[i])) return;
            var branch = new BranchSearch(next, depth - 1, transpositionTable.GetPart(i, count));
            results[i] = new SearchResult(moves[i], depth, -branch.Run(-beta, -alpha));
        });

        var legal = results.OfType<SearchResult>().ToArray();
        TarselFramework.Mischia(legal);
        return [.. legal.OrderByDescending(result => result.Score)];
    }
}
