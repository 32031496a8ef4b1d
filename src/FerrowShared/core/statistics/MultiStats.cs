/*
 * Collects values under names, each with its own count, range and average. Two collections can be
 * merged, and Dump writes the entries out.
 */
namespace Corvane.FerrowShared;

/// <summary>Measurements by name.</summary>
public sealed class MultiStats
{
    private readonly Dictionary<string, MinMaxAvDouble> stats = [];

    public void Clear() => stats.Clear();

    public void Add(string key, double val) => stats.GetValueOrNew(key).Add(val);

    public void Add(MultiStats other)
    {
        // Merges sums and ranges, so the averages stay weighted by count.
        foreach (var (key, values) in other.stats) stats.GetValueOrNew(key).Add(values);
    }

    public string Dump(bool eachItemOnSeparateLine = false, bool sorted = false)
    {
        // Unsorted entries come in the dictionary's order, which isn't guaranteed.
        IEnumerable<KeyValuePair<string, MinMaxAvDouble>> entries = sorted ? stats.OrderBy(entry => entry.Key) : stats;
        return eachItemOnSeparateLine
            ? entries.Join(entry => $"  {entry.Key,-20} {entry.Value.ToStringCompact(3)}", "\n")
            : entries.Join(entry => $"{entry.Key}:{entry.Value.ToStringCompact(3)}");
    }

    public override string ToString() => Dump();
}
