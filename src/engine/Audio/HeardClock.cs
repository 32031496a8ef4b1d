namespace Engine;

/// <summary>
/// Tells how much of the mix has been heard. A device takes its samples in leaps and never quite on time, but plays
/// them evenly.
/// </summary>
/// <param name="delay">Seconds between the taking of a sample and its being heard.</param>
public sealed class HeardClock(double delay)
{
    private const double Leap = 0.02;
    private const double Follow = 0.1;

    /// <summary>When the mix's first sample was heard.</summary>
    private double start = double.PositiveInfinity;
    private long last = -1;

    /// <summary>The device takes samples from this frame of the mix on.</summary>
    public void Take(double now, long frame)
    {
        var measured = now + delay - (double)frame / Mixer.Rate;
        var off = measured - start;
        var standsStill = frame == last;
        start = standsStill || Math.Abs(off) > Leap ? measured : start + Follow * off;
        last = frame;
    }

    /// <summary>The frame of the mix that is heard now.</summary>
    public double At(double now) => Math.Max(0, (now - start) * Mixer.Rate);
}
