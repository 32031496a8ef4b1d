using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws into memory with all cores, for machines without a graphics processor: what is to be drawn is noted down
/// once, with a tree that finds what lies in an area, and then painted in bands side by side.
/// </summary>
internal static class BandPainter
{
    private const int BandHeight = 64;

    private static readonly SKPictureRecorder Recorder = new();
    private static readonly Helper[] Helpers = [.. Enumerable.Range(1, Environment.ProcessorCount - 1).Select(_ => new Helper())];
    private static readonly CountdownEvent Busy = new(1);
    private static readonly List<SKSurface> Bands = [];
    private static (nint Address, int RowBytes, SKImageInfo Info) target;
    private static SKPicture? noted;
    private static int nextBand;

    public static void Draw(SKPixmap pixels, Vector2 size)
    {
        Aim(pixels);
        SceneRenderer.Draw(Recorder.BeginRecording(new SKRect(0, 0, size.X, size.Y), useRTree: true), size);
        noted = Recorder.EndRecording();
        nextBand = 0;
        Busy.Reset(Helpers.Length + 1);
        foreach (var helper in Helpers) ThreadPool.UnsafeQueueUserWorkItem(helper, preferLocal: false);
        PaintBands();
        Busy.Wait();
        noted.Dispose();
    }

    private static void PaintBands()
    {
        while (Interlocked.Increment(ref nextBand) - 1 is var band && band < Bands.Count)
        {
            var canvas = Bands[band].Canvas;
            canvas.Save();
            canvas.Translate(0, -band * BandHeight);
            canvas.DrawPicture(noted);
            canvas.Restore();
        }

        Busy.Signal();
    }

    /// <summary>Lays the bands over the pixels, if they are not there yet.</summary>
    private static void Aim(SKPixmap pixels)
    {
        var wanted = (pixels.GetPixels(), pixels.RowBytes, pixels.Info);
        if (target == wanted) return;
        target = wanted;
        foreach (var band in Bands) band.Dispose();
        Bands.Clear();
        for (var y = 0; y < pixels.Height; y += BandHeight)
        {
            var info = pixels.Info.WithSize(pixels.Width, Math.Min(BandHeight, pixels.Height - y));
            Bands.Add(SKSurface.Create(info, pixels.GetPixels() + y * pixels.RowBytes, pixels.RowBytes));
        }
    }

    private sealed class Helper : IThreadPoolWorkItem
    {
        public void Execute() => PaintBands();
    }
}
