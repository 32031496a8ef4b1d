namespace Corvane.FerrowShared;

/// <summary>Counts events and remembers when the last ones happened.</summary>
public sealed class EventCounter
{
    private const int Remembered = 16;

    private readonly RollingWindow<Timer> lastTimes = new(Remembered);

    public int Count { get; set; }

    /// <summary>Runs since the newest event.</summary>
    public Timer? LastTime { get; set; }

    public long LastTimeMsOrMax => LastTime?.Ms ?? long.MaxValue;

    public void AddEvent()
    {
        Count++;
        LastTime = new Timer();
        lastTimes.JustAdd(new Timer());
    }

    public void Clear()
    {
        lastTimes.Clear();
        LastTime = null;
        Count = 0;
    }

    /// <summary>Milliseconds since the event that many places before the newest one, as far as it is remembered.</summary>
    public long TimeMsOrMaxForNBack(int n) =>
        n < lastTimes.Count ? lastTimes.ToArray()[^(n + 1)].Ms : long.MaxValue;
}
