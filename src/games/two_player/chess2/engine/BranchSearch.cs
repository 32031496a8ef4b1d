namespace Corvane.Lumira.Chess2.Engine;

/// <summary>Searches what follows one move, up to a fixed depth.</summary>
/// <param name="board">The position after the move.</param>
public sealed class BranchSearch(Board board, int depth, TranspositionTable transpositionTable)
{
    public const int Infinity = 100_000_000;

    private const int DrawScore = 0;

    /// <summary>By level: the move that refuted a sister position last.</summary>
    private readonly ushort[] killers = new ushort[depth + 1];

    /// <summary>Positions looked at, which measures the work.</summary>
    public int Nodes { get; private set; }

    /// <summary>What the position is worth to the side in turn.</summary>
    public int Run(int alpha, int beta) => AlphaBetaTT(alpha, beta, depth, level: 0);

    /// <param name="level">How many moves have been made since the search began.</param>
    private int AlphaBetaTT(int alpha, int beta, int depthLeft, int level)
    {
        Nodes++;
        var known = transpositionTable.Retrieve(board.ZobristHash);
        if (known.Type != EntryType.None && known.DepthSearched >= depthLeft)
        {
            if (known.Type == EntryType.ExactValue) return known.Score;
            if (known.Type == EntryType.LowerBound) alpha = Math.Max(alpha, known.Score);
            else beta = Math.Min(beta, known.Score);
            if (alpha >= beta) return known.Score;
        }

        var (best, bestMove) = depthLeft == 0
            ? (Quiescence_Limited(alpha, beta, (level + 1) % 2), (ushort)0)
            : SearchMoves(alpha, beta, depthLeft, level, known.BestMove);
        var type = best <= alpha ? EntryType.UpperBound : best >= beta ? EntryType.LowerBound : EntryType.ExactValue;
        transpositionTable.Add(new(board.ZobristHash, best, bestMove, depthLeft, type));
        return best;
    }

    private (int Score, ushort Move) SearchMoves(int alpha, int beta, int depthLeft, int level, ushort knownMove)
    {
        Span<ushort> moves = stackalloc ushort[Board.MaxNumberOfMoves];
        moves = moves[..board.GenerateMoves(moves)];
        SortCaptures(moves);
        TryFirst(killers[level], moves);
        TryFirst(knownMove, moves);
        killers[level + 1] = 0;

        var lost = level - Infinity;
        var (best, bestMove) = (lost, (ushort)0);
        var before = board.GetBoardState();
        foreach (var move in moves)
        {
            if (!board.MakeMove(move)) continue;
            var score = -AlphaBetaTT(-beta, -alpha, depthLeft - 1, level + 1);
            board.RestoreState(before);
            if (score > best) (best, bestMove) = (score, move);
            alpha = Math.Max(alpha, best);
            if (best < beta) continue;
            killers[level] = move;
            break;
        }

        return best == lost && !board.IsInCheck(board.sideToMove) ? (DrawScore, bestMove) : (best, bestMove);
    }

    private static void TryFirst(ushort move, Span<ushort> moves)
    {
        if (moves.IndexOf(move) is > 0 and var place) (moves[0], moves[place]) = (moves[place], moves[0]);
    }

    /// <summary>Captures only.</summary>
    private int Quiescence_Limited(int alpha, int beta, int depthLeft)
    {
        var stand = Evaluation2.EvaluateFromPerspectiveOf(board, board.sideToMove);
        if (depthLeft == 0) return stand;
        if (stand >= beta) return beta;

        var best = Math.Max(alpha, stand);
        Span<ushort> moves = stackalloc ushort[Board.MaxNumberOfMoves];
        moves = moves[..board.GenerateCaptureMoves(moves)];
        SortCaptures(moves);
        var before = board.GetBoardState();
        foreach (var move in moves)
        {
            if (!board.MakeMove(move)) continue;
            var score = -Quiescence_Limited(-beta, -best, depthLeft - 1);
            board.RestoreState(before);
            if (score >= beta) return beta;
            best = Math.Max(best, score);
        }

        return best;
    }

    /// <summary>The greatest prey first, taken by whoever is worth least: good moves spare the search the others.</summary>
    private void SortCaptures(Span<ushort> moves)
    {
        Span<int> ranks = stackalloc int[moves.Length];
        var captures = 0;
        for (; captures < moves.Length && moves[captures].IsCapture(); captures++)
        {
            var (taker, prey) = (board[moves[captures].GetFromSquare()], board[moves[captures].GetToSquare()]);
            ranks[captures] = 8 * Math.Abs(prey.Number) - Math.Abs(taker.Number);
        }

        ranks[..captures].Sort(moves[..captures]);
    }
}
