using System.Diagnostics;

/// <summary>What a part of every frame costs.</summary>
internal sealed class FrameCosts
{
    private readonly List<double> milliseconds = [];
    private long bytes;

    public void Run(Action action, bool counts)
    {
        var bytesBefore = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        action();
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        if (!counts) return;
        bytes += GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
        milliseconds.Add(time);
    }

    public override string ToString()
    {
        if (milliseconds.Count == 0) return "too short to measure";
        milliseconds.Sort();
        return FormattableString.Invariant(
            $"median {At(0.5),6:0.00} ms, 99% {At(0.99),6:0.00} ms, {bytes / milliseconds.Count,5} bytes a frame");
    }

    private double At(double share) => milliseconds[(int)(share * (milliseconds.Count - 1))];
}
