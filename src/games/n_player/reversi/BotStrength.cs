namespace Corvane.NPlayers.Reversi;

/// <summary>How well the computer plays.</summary>
/// <param name="Depth">Moves that it looks ahead.</param>
/// <param name="BestMoveProb">How often it takes the best move; else it considers the next one, as often, and so on.</param>
public sealed record BotStrength(int Depth, float BestMoveProb);
