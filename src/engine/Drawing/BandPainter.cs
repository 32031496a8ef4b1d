using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws into memory with all cores, for machines without a graphics processor: all that is to be drawn is recorded in one
/// display list, with a tree that finds what lies in an area, and then painted in bands side by side.
/// </summary>
internal static class BandPainter
{
    /// <summary>For less to paint, waking a core costs more than it saves.</summary>
    private const int CellsPerHelper = 48;

    private static readonly SKPictureRecorder Recorder = new();
    private static readonly Helper[] Helpers = [.. Enumerable.Range(1, Environment.ProcessorCount - 1).Select(_ => new Helper())];
    private static readonly List<SKSurface> Bands = [];
    private static readonly StaleCells Stale = new();
    private static readonly List<SKRectI> Areas = [];
    private static (nint Address, int RowBytes, SKImageInfo Info) target;
    private static SKPicture? noted;
    private static int nextBand;

    /// <summary>Counts who paints the present picture. Nobody joins in once it is done.</summary>
    private static CountdownEvent painters = new(0);

    /// <summary>In the last picture, one area for each band at most.</summary>
    public static ReadOnlySpan<SKRectI> Repainted => CollectionsMarshal.AsSpan(Areas);

    /// <param name="holdsLast">The pixels still show the last picture, so that only what changed has to be painted.</param>
    /// <param name="anew">Anything may have changed.</param>
    public static void Draw(SKPixmap pixels, Vector2 size, bool holdsLast, bool anew)
    {
        if (Aim(pixels) || !holdsLast || anew) Stale.AddAll();
        var window = new SKRect(0, 0, size.X, size.Y);
        var canvas = Recorder.BeginRecording(window, useRTree: true);
        DrawnParts.Begin(canvas, window, Stale, anew);
        SceneRenderer.Draw(canvas, size);
        DrawnParts.End();
        noted = Recorder.EndRecording();
        nextBand = 0;
        Stale.Find(Areas);
        var helpers = Helpers.AsSpan(0, Math.Clamp(Math.Min(Areas.Count - 1, Stale.Count() / CellsPerHelper), 0, Helpers.Length));
        painters = new CountdownEvent(1);
        foreach (var helper in helpers) ThreadPool.UnsafeQueueUserWorkItem(helper, preferLocal: false);
        PaintBands();
        painters.Signal();
        painters.Wait();
        noted.Dispose();
    }

    private static void PaintBands()
    {
        while (Interlocked.Increment(ref nextBand) - 1 is var band && band < Bands.Count)
        {
            var canvas = Bands[band].Canvas;
            while (Stale.TryTake(band, out var part))
            {
                canvas.Save();
                canvas.ClipRect(new SKRect(part.Left, 0, part.Right, StaleCells.BandHeight));
                canvas.Translate(0, -band * StaleCells.BandHeight);
                canvas.DrawPicture(noted);
                canvas.Restore();
            }
        }
    }

    /// <summary>Lays the bands over the pixels; false if they are there already.</summary>
    private static bool Aim(SKPixmap pixels)
    {
        var wanted = (pixels.GetPixels(), pixels.RowBytes, pixels.Info);
        if (target == wanted) return false;
        target = wanted;
        foreach (var band in Bands) band.Dispose();
        Bands.Clear();
        Stale.Resize(pixels.Width, pixels.Height);
        for (var y = 0; y < pixels.Height; y += StaleCells.BandHeight)
        {
            var info = pixels.Info.WithSize(pixels.Width, Math.Min(StaleCells.BandHeight, pixels.Height - y));
            Bands.Add(SKSurface.Create(info, pixels.GetPixels() + y * pixels.RowBytes, pixels.RowBytes));
        }

        return true;
    }

    private sealed class Helper : IThreadPoolWorkItem
    {
        public void Execute()
        {
            // The thread pool may be busy with sounds: a helper that comes after the picture is done has nothing to do.
            var mine = painters;
            if (!mine.TryAddCount()) return;
            PaintBands();
            mine.Signal();
        }
    }
}
