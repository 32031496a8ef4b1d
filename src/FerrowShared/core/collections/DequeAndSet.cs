namespace Corvane.FerrowShared;

/// <summary>First in, first out, and quick to say whether it holds a value.</summary>
public sealed class DequeAndSet<T>(int capacity = 8) where T : notnull
{
    private readonly CountedSet<T> values = new(capacity);

    /// <summary>To be read only.</summary>
    public Deque<T> list { get; } = new(capacity);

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
        list.AddLast(v);
        return values.Add(v);
    }

    public bool Enqueue(T v) => Add(v);

    public bool Contains(T v) => values.Contains(v);

    public void RemoveFirst()
    {
        if (Enforce.GreaterThan(Count, 0)) values.Remove(list.RemoveFirst());
    }

    public void Dequeue() => RemoveFirst();

    public void Clear()
    {
        list.Clear();
        values.Clear();
    }
}
