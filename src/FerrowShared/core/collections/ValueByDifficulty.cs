namespace Corvane.FerrowShared;

/// <summary>A value for each difficulty that a person can choose.</summary>
public sealed class ValueByDifficulty<T>(T easy, T medium, T hard)
{
    public T Get(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => easy,
        Difficulty.Medium => medium,
        Difficulty.Hard => hard,
        _ => throw new ArgumentException("This difficulty is not supported."),
    };
}
