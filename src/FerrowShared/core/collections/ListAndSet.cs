namespace Corvane.FerrowShared;

/// <summary>A list that is quick to say whether it holds a value.</summary>
public sealed class ListAndSet<T>(int capacity = 0) where T : notnull
{
    private readonly CountedSet<T> values = new(capacity);

    /// <summary>To be read only.</summary>
    public List<T> list { get; } = new(capacity);

    /// <summary>Each value once.</summary>
    public IReadOnlyCollection<T> set => values.Distinct;

    public int Count => list.Count;

    public T this[int index]
    {
        get => list[index];
        set
        {
            values.Remove(list[index]);
            values.Add(value);
            list[index] = value;
        }
    }

    /// <summary>Appends it in any case; false when it was there already.</summary>
    public bool Add(T v)
    {
        list.Add(v);
        return values.Add(v);
    }

    public bool Contains(T v) => values.Contains(v);

    public void RemoveFirst()
    {
        if (Enforce.GreaterThan(Count, 0)) values.Remove(list.RemoveFirst());
    }

    public void Clear()
    {
        list.Clear();
        values.Clear();
    }
}
