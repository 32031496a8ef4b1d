namespace Corvane.FerrowShared;

/// <summary>Statistics that also count the guesses that a word took.</summary>
public sealed class WordGameStatistics : BaseStatistics
{
    public int totalGuesses;
    public int bestGuesses = -1;

    /// <summary>For each word; -1 before the first one.</summary>
    public float AverageGuesses => Count == 0 ? -1 : (float)totalGuesses / Count;

    /// <summary>For each word that was found; -1 before the first one.</summary>
    public float AverageGuesses2 => totalSuccesses == 0 ? -1 : (float)totalGuesses / totalSuccesses;

    public override string ToString() => $"[succ:{totalSuccesses}, fail:{totalFails}, totalGuesses:{totalGuesses}, bestGuesses:{bestGuesses}]";
}
