namespace Engine;

/// <summary>A seqlock: the latest value of one thread, which another reads whole without holding up the first.</summary>
internal sealed class Latest<T>(T first) where T : struct
{
    private T value = first;

    /// <summary>Odd while the value is being written.</summary>
    private int writes;

    public void Write(T next)
    {
        Interlocked.Increment(ref writes);
        value = next;
        Interlocked.Increment(ref writes);
    }

    public T Read()
    {
        while (true)
        {
            var before = Volatile.Read(ref writes);
            var read = value;
            Interlocked.MemoryBarrier();
            if (before % 2 == 0 && before == writes) return read;
        }
    }
}
