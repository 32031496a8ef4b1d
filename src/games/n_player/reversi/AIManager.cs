namespace Corvane.NPlayers.Reversi;

/// <summary>Chooses the computer's move.</summary>
public static class AIManager
{
    private const int MostPasses = 50;
    private const float LeastBestMoveProb = 0.05f;

    /// <summary>At this difficulty chance alone decides. Above it, the worst moves come first.</summary>
    private const int EasyDifficultyOfChance = 5;

    private static readonly float[] EasyBestMoveProbs = [0.5f, 0.4f, 0.3f, 0.2f, 0.12f, 0, 0.12f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f];

    /// <summary>Somebody who can't move isn't asked.</summary>
    public static Position ChooseMove(BotType type, BotStrength strength, Board board, ReversiPlayer player)
    {
        var moves = board.GetValidMoves(player);
        if (moves.Count == 1) return moves[0];
        return type switch
        {
            BotType.Minimax => SelectMove(ReversiMinimax.GetBestMove(board, player, strength.Depth), strength.BestMoveProb),
            BotType.NegaScout => ReversiNegaScout.GetBestMove(board, player, strength.Depth),
            BotType.ReversiBot => ReversiBot.GetBestMove(board, player, strength.Depth),
            BotType.Greedy => ReversiGreedy.GetBestMove(board, player),
            BotType.Negamax => SelectMove(ReversiNegamax.GetBestMove(board, player, strength.Depth), strength.BestMoveProb),
            _ => null,
        } ?? GetRandomPositionByHighScore(moves);
    }

    /// <summary>Goes through the moves from the best to the worst, again and again, until it takes one.</summary>
    /// <param name="deterministic">Of equal moves, the first comes first.</param>
    /// <param name="easyDifficulty">From 0 on, other chances than the given one, each easier to beat than the one before; -1 for none.</param>
    public static Position? SelectMove(
        IReadOnlyCollection<(int Score, Position Move)> allMoves, float bestMoveProb, bool deterministic = false, int easyDifficulty = -1)
    {
        if (allMoves.Count == 0) return null;
        if (!Enforce.GreaterThan(bestMoveProb, LeastBestMoveProb)) bestMoveProb = LeastBestMoveProb;
        var shuffled = deterministic ? allMoves : allMoves.Shuffled();
        var ranked = shuffled.OrderByDescending(move => move.Score).Select(move => move.Move).ToList();
        if (easyDifficulty == EasyDifficultyOfChance) return TarselFramework.RandomElemento(ranked);
        if (easyDifficulty != -1) bestMoveProb = GetEasyBestMoveProb(easyDifficulty, bestMoveProb);
        if (easyDifficulty > EasyDifficultyOfChance) ranked.Reverse();
        for (var pass = 0; pass < MostPasses; pass++)
        {
            foreach (var move in ranked)
            {
                if (Randomness.Value <= bestMoveProb) return move;
            }
        }

        Log.Error($"SelectMove() - gave up after {MostPasses} repeats, so returning first:{ranked[0]}");
        return ranked[0];
    }

    /// <summary>The square that is worth most; of equal ones the last. Nothing about it is random.</summary>
    public static Position GetRandomPositionByHighScore(IEnumerable<Position> possiblePositions) =>
        possiblePositions.OrderBy(place => BoardPositionScore.Quick[place.Row, place.Col]).Last();

    private static float GetEasyBestMoveProb(int easyDifficulty, float usual)
    {
        if (easyDifficulty >= 0 && easyDifficulty < EasyBestMoveProbs.Length) return EasyBestMoveProbs[easyDifficulty];
        Enforce.Fail($"SelectMove() - unexpected value for easyDifficulty:{easyDifficulty}");
        return easyDifficulty < 0 ? usual : 0.2f;
    }
}
