using System.Diagnostics;
using SkiaSharp;

/// <summary>What the frames of a match cost the processor, with everything that drawing takes but the pixels.</summary>
internal sealed class FrameCosts
{
    /// <summary>Loading and the first calls of every method are no part of a running match.</summary>
    private const float WarmUp = 5;

    private readonly SKNoDrawCanvas canvas = new((int)Screen.Width, (int)Screen.Height);
    private readonly List<double> milliseconds = [];
    private long bytes;

    public void PlayFrame()
    {
        var bytesBefore = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        EngineLoop.PlayFrame();
        if (Display.Changed) Display.Draw(canvas, Screen.Size);
        if (Clock.RealNow < WarmUp) return;
        milliseconds.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        bytes += GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
    }

    public override string ToString()
    {
        if (milliseconds.Count == 0) return "too short to measure";
        milliseconds.Sort();
        return FormattableString.Invariant(
            $"median {At(0.5):0.00} ms, 99% {At(0.99):0.00} ms, {bytes / milliseconds.Count} bytes a frame");
    }

    private double At(double share) => milliseconds[(int)(share * (milliseconds.Count - 1))];
}
