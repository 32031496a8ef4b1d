using System.Diagnostics;

namespace Corvane.Lumira.Chess2.Engine;

/// <summary>
/// Chooses the computer's move by iterative deepening: it looks further and further ahead, and follows all possible moves
/// at once on the processor's cores.
/// </summary>
public sealed class AlphaBeta2
{
    private const int MinDepth = 2;
    private const int MaxDepth = 4;
    private const int Infinity = BranchSearch.Infinity;

    /// <summary>How far from the last score the next one is expected.</summary>
    private const int AspirationWindow = 30;

    private readonly TranspositionTable transpositionTable = new();
    private readonly int cores = Math.Max(Environment.ProcessorCount - 2, 2);

    /// <summary>After it, no search looks further ahead. Where that never happens, a fast machine plays as a slow one does.</summary>
    public static int TimeLimitInMilliseconds { get; set; } = 1000;

    public AlphaBeta2() => Log.Info($"AlphaBeta2 using {cores} processor cores.");

    /// <param name="handicap">0 plays the best move, 255 the worst one.</param>
    public SearchResult IDASParallel(Board board, int handicap, CancellationToken cancellation = default)
    {
        var watch = Stopwatch.StartNew();
        var result = Search(MinDepth, -Infinity, Infinity);
        while (result.Depth < MaxDepth && (result.Depth == MinDepth || watch.ElapsedMilliseconds < TimeLimitInMilliseconds))
        {
            var (low, high) = (result.Score - AspirationWindow, result.Score + AspirationWindow);
            result = Search(result.Depth + 1, low, high);
            if (result.Score <= low) result = Search(result.Depth, -Infinity, result.Score);

            // From the score itself on, worse moves would get the same one.
            else if (result.Score >= high) result = Search(result.Depth, result.Score - 1, Infinity);
        }

        return result;

        SearchResult Search(int depth, int alpha, int beta)
        {
            var ranked = RankMoves(board, depth, alpha, beta, cancellation);
            return ranked[(handicap * ranked.Length) >> 8];
        }
    }

    /// <summary>Looks further and further ahead, too, but follows one move after the other, and always as far as asked.</summary>
    public SearchResult IterativeDeepening(Board board, int depth)
    {
        var result = new SearchResult(Move: 0, Depth: 0, Score: -Infinity / 10);
        for (var next = MinDepth; next <= depth; next++) result = RootAlphaBetaTT(board, next);
        return result;
    }

    /// <summary>The best move, so far ahead; of equal ones the first. When there is none, the score says that all is lost.</summary>
    public SearchResult RootAlphaBetaTT(Board board, int depth)
    {
        var moves = new ushort[Board.MaxNumberOfMoves];
        return moves[..board.GenerateMoves(moves)]
            .Select(move => Follow(board, move, depth, -Infinity, Infinity, transpositionTable))
            .OfType<SearchResult>()
            .DefaultIfEmpty(AllIsLost(moves, depth))
            .MaxBy(result => result.Score);
    }

    /// <summary>The answer when no move is legal.</summary>
    private static SearchResult AllIsLost(ushort[] moves, int depth) => new(moves[0], depth, -Infinity);

    /// <summary>None when the move leaves the own king attacked.</summary>
    private static SearchResult? Follow(Board board, ushort move, int depth, int alpha, int beta, TranspositionTable table)
    {
        var next = new Board(board.GetBoardState());
        return next.MakeMove(move) ? new SearchResult(move, depth, -new BranchSearch(next, depth - 1, table).Run(-beta, -alpha)) : null;
    }

    /// <summary>All legal moves, the best one first. Those outside alpha and beta are only known to be worse or better.</summary>
    private SearchResult[] RankMoves(Board board, int depth, int alpha, int beta, CancellationToken cancellation)
    {
        var moves = new ushort[Board.MaxNumberOfMoves];
        var count = board.GenerateMoves(moves);
        var results = new SearchResult?[count];
        var options = new ParallelOptions { MaxDegreeOfParallelism = cores, CancellationToken = cancellation };
        Parallel.For(0, count, options, i => results[i] = Follow(board, moves[i], depth, alpha, beta, transpositionTable.GetPart(i, count)));

        var legal = results.OfType<SearchResult>().ToArray();
        TarselFramework.Mischia(legal);
        return [.. legal.DefaultIfEmpty(AllIsLost(moves, depth)).OrderByDescending(result => result.Score)];
    }
}
