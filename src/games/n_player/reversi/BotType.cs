namespace Corvane.NPlayers.Reversi;

/// <summary>How the computer looks for its move.</summary>
public enum BotType
{
    Minimax,
    NegaScout,
    ReversiBot,
    Greedy,
    Negamax,
}
