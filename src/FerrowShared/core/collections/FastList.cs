namespace Corvane.FerrowShared;

/// <summary>A growing array for tight loops: nothing checks an index against <see cref="Count"/>.</summary>
public sealed class FastList<T>(int capacity = 8)
{
    public T[] items = new T[capacity];
    public int Count;

    public int Capacity => items.Length;

    public T this[int index]
    {
        get => items[index];
        set => items[index] = value;
    }

    public void Add(T item)
    {
        if (Count == items.Length) Array.Resize(ref items, 2 * Count);
        items[Count++] = item;
    }

    /// <summary>For when there is room for sure.</summary>
    public void AddFast(T item) => items[Count++] = item;

    /// <summary>The items stay where they are until others take their place.</summary>
    public void Clear() => Count = 0;
}
