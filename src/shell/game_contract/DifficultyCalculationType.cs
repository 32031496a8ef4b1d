namespace Corvane.Shared.NPlayers;

/// <summary>How a change of the score moves the computer's strength.</summary>
public enum DifficultyCalculationType
{
    None = 0,
    Variable = 1,
    Random = 2,
}
