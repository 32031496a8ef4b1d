namespace Corvane.FerrowShared;

/// <summary>The last few items that were added, oldest first.</summary>
public sealed class RollingWindow<T>(int windowSize, T[]? initialArr = null)
{
    public Queue<T> queue { get; } = new(initialArr ?? []);

    public int WindowSize => windowSize;

    public int Count => queue.Count;

    public void Clear() => queue.Clear();

    public void JustAdd(T item) => Add(item);

    /// <summary>Gives the item that dropped out, or the type's default.</summary>
    public T? Add(T item)
    {
        T? popped = default;
        Add(item, ref popped);
        return popped;
    }

    /// <summary>True, with the item, when one dropped out.</summary>
    public bool Add(T item, ref T? poppedItem)
    {
        var isFull = Count >= windowSize;
        if (isFull) poppedItem = queue.Dequeue();
        queue.Enqueue(item);
        return isFull;
    }

    public T[] ToArray() => queue.ToArray();
}
