namespace Engine;

/// <summary>
/// Says how many frames of 1/60 s are due. They follow the clock without drift and, where the screen's
/// rate is close, its rhythm: a frame may come a little early rather than miss the picture it belongs to.
/// </summary>
public sealed class FramePacer
{
    private const double Early = 0.25;

    /// <summary>A machine that falls further behind loses the time instead of having to catch up.</summary>
    private const double MostAtOnce = 4;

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
        if (debt > MostAtOnce) debt = 1;
        var due = Math.Max(1, (int)debt);
        debt -= due;
        return due;
    }
}
