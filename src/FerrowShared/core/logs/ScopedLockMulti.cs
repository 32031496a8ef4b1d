namespace Corvane.FerrowShared;

/// <summary>Holds one index of a <see cref="LockMulti"/> for a "using" scope.</summary>
public sealed class ScopedLockMulti : IDisposable
{
    private readonly LockMulti theLock;
    private readonly int index;
    private bool locked = true;

    public ScopedLockMulti(LockMulti theLock, int index = 0)
    {
        this.theLock = theLock;
        this.index = index;
        theLock.AddLock(index);
    }

    ~ScopedLockMulti() => Enforce.False(locked);

    public void Unlock()
    {
        Enforce.True(locked);
        Release();
    }

    public void Dispose()
    {
        if (locked) Release();
    }

    private void Release()
    {
        GC.SuppressFinalize(this);
        theLock.RemoveLock(index);
        locked = false;
    }
}
