namespace Corvane.FerrowShared;

/// <summary>Waits for a condition, but no longer than some seconds of game time.</summary>
public sealed class WaitUntilWithTimeScaledTimeout(float timeout, Func<bool> predicate) : Wait
{
    private readonly float waitUntil = Clock.Now + timeout;

    public bool timedOut { get; set; }

    protected override bool IsOver()
    {
        if (predicate()) return true;
        timedOut |= Clock.Now >= waitUntil;
        return timedOut;
    }
}
