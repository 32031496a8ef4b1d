namespace Corvane.FerrowShared;

/// <summary>One lock that up to 64 holders, each with an index, can hold at once. It guards flows of play, not threads.</summary>
public sealed class LockMulti
{
    private BitArray64 held;

    /// <summary>Any index is locked. Setting it changes index 0 only.</summary>
    public bool Locked
    {
        get => held.AnyTrue;
        set => held[0] = value;
    }

    /// <summary>How many indices are locked.</summary>
    public int Count => held.NumSetBits;

    public bool IsIndexLocked(int index) => held[index];

    public void AddLock(int index) => held.SetBit(index);

    public void RemoveLock(int index) => held.UnsetBit(index);

    /// <summary>Locks the index until the result is disposed.</summary>
    public ScopedLockMulti GetScopedLock(int index = 0) => new(this, index);
}
