namespace Engine;

/// <summary>
/// Says how many frames of 1/60 s are due. They follow the clock without drift and, where the screen's
/// rate is close, its rhythm: a frame may come a little early rather than miss the picture it belongs to.
/// </summary>
public sealed class FramePacer
{
    private const double Early = 0.25;

    /// <summary>For one picture. A machine that is slower yet loses the rest of the time instead of having to catch up.</summary>
    private const double MostAtOnce = 6;

    /// <summary>So many frames without a picture were a stall, of which nothing is caught up.</summary>
    private const double Stall = 30;

    private double debt;
    private double last;

    /// <summary>Counts from now on, as after a pause.</summary>
    public void Start(double now)
    {
        last = now;
        debt = 0;
    }

    /// <summary>Seconds until the next frame is due.</summary>
    public double RestAt(double now)
    {
        var ahead = debt + (now - last) * Clock.FramesPerSecond;
        return ahead >= 1 - Early ? 0 : (1 - ahead) / Clock.FramesPerSecond;
    }

    public int TakeDue(double now)
    {
        debt += (now - last) * Clock.FramesPerSecond;
        last = now;
        if (debt < 1 - Early) return 0;
        debt = debt > Stall ? 1 : Math.Min(debt, MostAtOnce);
        var due = Math.Max(1, (int)debt);
        debt -= due;
        return due;
    }
}
