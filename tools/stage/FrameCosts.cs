using System.Diagnostics;

/// <summary>What a part of every frame costs.</summary>
internal sealed class FrameCosts
{
    private readonly List<double> milliseconds = [];
    private long bytes;
    private TimeSpan processorTime;

    public int Frames => milliseconds.Count;

    public double Median => At(0.5);

    /// <summary>Only one frame of a hundred takes longer.</summary>
    public double Slow => At(0.99);

    /// <summary>What all cores together spend on a frame. Unlike the others it hardly depends on what else the machine does.</summary>
    public double ProcessorTime => processorTime.TotalMilliseconds / Math.Max(1, milliseconds.Count);

    public long BytesPerFrame => bytes / Math.Max(1, milliseconds.Count);

    public void Run(Action action, bool counts)
    {
        var bytesBefore = GC.GetAllocatedBytesForCurrentThread();
        var processorTimeBefore = Environment.CpuUsage.TotalTime;
        var start = Stopwatch.GetTimestamp();
        action();
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        if (!counts) return;
        bytes += GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
        processorTime += Environment.CpuUsage.TotalTime - processorTimeBefore;
        milliseconds.Add(time);
    }

    private double At(double share)
    {
        if (milliseconds.Count == 0) return double.NaN;
        milliseconds.Sort();
        return milliseconds[(int)(share * (milliseconds.Count - 1))];
    }
}
