namespace Corvane.FerrowShared;

/// <summary>
/// Something that measures how long ago it was started. Nobody keeps a map of all times: those who ask for it, with
/// "trackInGlobalMap", get none.
/// </summary>
public interface TimerI
{
    long Ms { get; }

    long GetMsAndReset();

    void Reset();
}
