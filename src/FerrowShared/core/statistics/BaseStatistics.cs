/*
 * Counts successes and failures and derives the success rate from the two counters, so there is no
 * stored rate to keep in step.
 */
namespace Corvane.FerrowShared;

/// <summary>Counts what went well and what didn't.</summary>
public class BaseStatistics
{
    public int totalSuccesses;
    public int totalFails;

    /// <summary>-1 before the first result.</summary>
    public float PercentSuccess => Count == 0 ? -1 : totalSuccesses * 100f / Count;

    /// <summary>
    /// Halves round to the even number: 1 of 8 is 12.5 and shows "12%". No results show "-1%".
    /// </summary>
    public string PercentSuccessStr => $"{MathF.Round(PercentSuccess)}%";

    protected int Count => totalSuccesses + totalFails;

    public void AddResult(bool succeeded)
    {
        if (succeeded) totalSuccesses++;
        else totalFails++;
    }

    public DebugOptions.Category AddDebugOptionsCategory(DebugOptions debugOptions) => debugOptions.CreateCategory("Stats");

    public override string ToString() => $"[succ:{totalSuccesses}, fail:{totalFails}]";
}
