namespace Corvane.Shared.NPlayers;

/// <summary>A value for each difficulty of a match.</summary>
public sealed record DifficultyValue(float easy, float medium, float hard, float online = 0)
{
    public float GetValue(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Medium => medium,
        Difficulty.Hard => hard,
        Difficulty.Online => online,
        _ => easy,
    };
}
