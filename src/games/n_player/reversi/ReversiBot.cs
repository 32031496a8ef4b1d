namespace Corvane.NPlayers.Reversi;

/// <summary>How well the computer plays.</summary>
/// <param name="Depth">Moves that it looks ahead.</param>
/// <param name="BestMoveProb">How often it takes the best move; else it considers the next one, as often, and so on.</param>
public sealed record ReversiBot(int Depth, float BestMoveProb)
{
    public Position ChooseMove(Board board, ReversiPlayer player)
    {
        var moves = ReversiNegamax.GetBestMove(board, player, Depth);
        var ranked = moves.OrderByDescending(move => move.Score).ThenBy(_ => Randomness.Value).Select(move => move.Move).ToList();
        while (true)
        {
            foreach (var move in ranked)
            {
                if (Randomness.Value <= BestMoveProb) return move;
            }
        }
    }
}
