namespace Corvane.Lumira.Chess2.Engine;

/// <summary>An alpha-beta search of what follows one move, up to a fixed depth.</summary>
/// <param name="board">The position after the move.</param>
public sealed class BranchSearch(Board board, int depth, TranspositionTable transpositionTable)
{
    public const int Infinity = 100_000_000;

    private const int DrawScore = 0;

    /// <summary>By level: the move that refuted a sister position last.</summary>
    private readonly ushort[] killers = new ushort[depth + 1];

    /// <summary>What the position is worth to the side in turn.</summary>
    public int Run(int alpha, int beta) => AlphaBetaTT(alpha, beta, depth, level: 0);

    /// <summary>The worth of the position once all captures are through.</summary>
    public int Quiescence(int alpha, int beta) => Quiescence_Limited(alpha, beta, depthLeft: -1);

    /// <param name="level">How many moves have been made since the search began.</param>
    private int AlphaBetaTT(int alpha, int beta, int depthLeft, int level)
    {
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
            : SearchMoves(alpha, beta, depthLeft, level);
        var type = best <= alpha ? EntryType.UpperBound : best >= beta ? EntryType.LowerBound : EntryType.ExactValue;
        transpositionTable.Add(new(board.ZobristHash, best, bestMove, depthLeft, type));
        return best;
    }

    private (int Score, ushort Move) SearchMoves(int alpha, int beta, int depthLeft, int level)
    {
        Span<ushort> moves = stackalloc ushort[Board.MaxNumberOfMoves];
        moves = moves[..board.GenerateMoves(moves)];
        if (moves.IndexOf(killers[level]) is > 0 and var place) (moves[0], moves[place]) = (moves[place], moves[0]);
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

    /// <summary>Captures only.</summary>
    /// <param name="depthLeft">Without a limit when it's negative.</param>
    private int Quiescence_Limited(int alpha, int beta, int depthLeft)
    {
        var stand = Evaluation2.EvaluateFromPerspectiveOf(board, board.sideToMove);
        if (depthLeft == 0) return stand;
        if (stand >= beta) return beta;

        var best = Math.Max(alpha, stand);
        Span<ushort> moves = stackalloc ushort[Board.MaxNumberOfMoves];
        moves = moves[..board.GenerateCaptureMoves(moves)];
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
}
