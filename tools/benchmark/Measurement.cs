using System.Diagnostics;
using SkiaSharp;

/// <summary>What the frames of the present scene cost, drawn by the processor alone.</summary>
internal sealed class Measurement
{
    private const int WarmUpFrames = 120;
    private const int Frames = 600;

    private readonly Phase logic = new();
    private readonly Phase drawing = new();

    public static Measurement Take()
    {
        var measurement = new Measurement();
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.Width, (int)Screen.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var frame = -WarmUpFrames; frame < Frames; frame++)
        {
            measurement.logic.Run(EngineLoop.PlayFrame, counts: frame >= 0);
            measurement.drawing.Run(() => Display.Draw(surface.Canvas, Screen.Size), counts: frame >= 0);
        }

        return measurement;
    }

    public override string ToString() => $"logic {logic}   drawing {drawing}";

    private sealed class Phase
    {
        private readonly List<double> milliseconds = new(Frames);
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
            milliseconds.Sort();
            return FormattableString.Invariant(
                $"median {At(0.5),6:0.00} ms, 99% {At(0.99),6:0.00} ms, {bytes / milliseconds.Count,5} bytes a frame");
        }

        private double At(double share) => milliseconds[(int)(share * (milliseconds.Count - 1))];
    }
}
