namespace Corvane.NPlayers.Reversi;

/// <summary>How full the board is.</summary>
public enum GamePhase
{
    Opening,
    Middle,
    Ending,
    Finishing,
}
