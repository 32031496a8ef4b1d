namespace Corvane.FerrowShared;

/// <summary>Something that measures how long ago it was started.</summary>
public interface TimerI
{
    long Ms { get; }

    long GetMsAndReset();

    void Reset();
}
