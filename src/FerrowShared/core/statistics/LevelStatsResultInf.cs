/*
 * Holds the sums over the games of a level and writes them as one line of padded columns, mostly
 * averages per game.
 */
namespace Corvane.FerrowShared;

/// <summary>What a level asked of those who played it.</summary>
public sealed class LevelStatsResultInf
{
    public long count;
    public long numSucceeded;
    public double numHintsUsed;
    public double numUnlocks;
    public double extraLifesUsed;
    public double totalTime;

    public string GetSummary() =>
        $"count:{count,6}, totalTime:{totalTime,14:N3}, numSucc:{numSucceeded,6}, avgTime:{PerGame(totalTime),7:F3}, "
        + $"succ:{PerGame(numSucceeded * 100),7:F3}%, avgNumHints:{PerGame(numHintsUsed),6:F3}, "
        + $"avgNumUnlocks:{PerGame(numUnlocks),6:F3}, avgExtraLifes:{PerGame(extraLifesUsed),6:F3}";

    /// <summary>
    /// Avoids dividing by zero; -1 marks a level without games, for the success percentage as well.
    /// </summary>
    private double PerGame(double total) => count == 0 ? -1 : total / count;
}
