namespace Corvane.Shared;

/// <summary>Waits for a condition, but no longer than some seconds of real time.</summary>
public sealed class WaitUntilWithTimeout(float timeout, Func<bool> predicate) : Wait
{
    private readonly double end = Clock.RealNowExact + timeout;

    public bool timedOut { get; private set; }

    protected override bool IsOver()
    {
        if (predicate()) return true;
        timedOut = Clock.RealNowExact >= end;
        return timedOut;
    }
}
