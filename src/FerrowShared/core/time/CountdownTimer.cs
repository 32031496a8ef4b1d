namespace Corvane.FerrowShared;

/// <summary>Knows when another timer has passed a limit.</summary>
public sealed class CountdownTimer<T>(int timeLimitMs) where T : TimerI, new()
{
    private T timer = new();

    public int Limit { get; private set; } = timeLimitMs;

    public bool Finished => timer.Ms > Limit;

    /// <summary>A limit below 0 keeps the old one.</summary>
    public void Reset(int newLimit = -1)
    {
        if (newLimit >= 0) Limit = newLimit;
        timer.Reset();
    }

    public override string ToString() => $"[limitMs:{Limit}, timePassedMs:{timer.Ms}]";
}
