namespace Corvane.FerrowShared;

/// <summary>One lock that up to 64 holders, each with an index, can hold at once. It guards flows of play, not threads.</summary>
public sealed class LockMulti
{
    private ulong held;

    /// <summary>Any index is locked. Setting it changes index 0 only.</summary>
    public bool Locked
    {
        get => held != 0;
        set
        {
            if (value) AddLock(0);
            else RemoveLock(0);
        }
    }

    /// <summary>How many indices are locked.</summary>
    public int Count => BitOperations.PopCount(held);

    public bool IsIndexLocked(int index) => (held & Bit(index)) != 0;

    public void AddLock(int index) => held |= Bit(index);

    public void RemoveLock(int index) => held &= ~Bit(index);

    /// <summary>Locks the index until the result is disposed.</summary>
    public ScopedLockMulti GetScopedLock(int index = 0) => new(this, index);

    // The shift itself takes the index modulo 64.
    private static ulong Bit(int index) => 1ul << index;
}
