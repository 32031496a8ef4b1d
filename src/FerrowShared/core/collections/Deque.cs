using System.Collections;

namespace Corvane.FerrowShared;

/// <summary>A list in a ring, which grows and shrinks at both ends without moving its items.</summary>
public sealed class Deque<T>(int capacity = 8) : IReadOnlyList<T>
{
    private T[] ring = new T[Math.Max(1, capacity)];
    private int start;

    public int Count { get; private set; }

    /// <summary>0 is the front.</summary>
    public T this[int index]
    {
        get => ring[PlaceOf(index)];
        set => ring[PlaceOf(index)] = value;
    }

    public void AddFirst(T item)
    {
        GrowWhenFull();
        start = (start + ring.Length - 1) % ring.Length;
        ring[start] = item;
        Count++;
    }

    public void AddLast(T item)
    {
        GrowWhenFull();
        ring[(start + Count) % ring.Length] = item;
        Count++;
    }

    public T RemoveFirst()
    {
        var item = Take(0);
        start = (start + 1) % ring.Length;
        return item;
    }

    public T RemoveLast() => Take(Count - 1);

    public void Clear()
    {
        Array.Clear(ring);
        start = 0;
        Count = 0;
    }

    public IEnumerator<T> GetEnumerator()
    {
        for (var i = 0; i < Count; i++) yield return this[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private T Take(int index)
    {
        var place = PlaceOf(index);
        var item = ring[place];
        ring[place] = default!;
        Count--;
        return item;
    }

    private int PlaceOf(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Count);
        return (start + index) % ring.Length;
    }

    private void GrowWhenFull()
    {
        if (Count < ring.Length) return;
        var larger = new T[2 * ring.Length];
        for (var i = 0; i < Count; i++) larger[i] = this[i];
        ring = larger;
        start = 0;
    }
}
