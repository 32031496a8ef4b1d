namespace Corvane.FerrowShared;

/// <summary>Holds a value for as long as one of its copies is left.</summary>
internal sealed class CountedSet<T>(int capacity) where T : notnull
{
    private readonly Dictionary<T, int> copies = new(capacity);

    /// <summary>Each value once.</summary>
    public IReadOnlyCollection<T> Distinct => copies.Keys;

    /// <summary>False when it was there already.</summary>
    public bool Add(T value)
    {
        var before = copies.GetValueOrDefault(value);
        copies[value] = before + 1;
        return before == 0;
    }

    public void Remove(T value)
    {
        if (--copies[value] == 0) copies.Remove(value);
    }

    public bool Contains(T value) => copies.ContainsKey(value);

    public void Clear() => copies.Clear();
}
