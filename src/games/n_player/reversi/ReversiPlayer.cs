namespace Corvane.NPlayers.Reversi;

/// <summary>A side, or what lies on a square. Black begins, whoever plays it.</summary>
public enum ReversiPlayer
{
    None = 0,
    Black = 1,
    White = 2,
}
