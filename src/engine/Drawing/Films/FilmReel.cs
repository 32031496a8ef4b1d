using SkiaSharp;

namespace Engine;

/// <summary>A running film, again and again. Each frame is read while the one before is shown.</summary>
/// <param name="start">Frames that are left out at first.</param>
internal sealed class FilmReel(FilmFile film, int start = 0) : IDisposable
{
    private Task<SKPicture> next = Task.Run(() =>
    {
        film.Skip(start);
        return film.Read();
    });

    private double dueAt;

    /// <summary>Number of frames, once one is ready.</summary>
    public int Length => film.Length;

    /// <summary>None before the first <see cref="Turn"/>.</summary>
    public SKPicture? Frame { get; private set; }

    /// <summary>The next frame can be shown, or is damaged.</summary>
    public bool IsReady
    {
        get
        {
            // Only a window has something else to do meanwhile.
            if (GameWindow.Current is null) Task.WaitAny(next);
            return next.IsCompleted;
        }
    }

    /// <summary>What is wrong with the next frame.</summary>
    public string? Problem => next.Exception?.InnerException!.Message;

    /// <summary>Goes on to the next frame when its time has come. True if it did.</summary>
    public bool Turn()
    {
        if (Clock.RealNowExact < dueAt || !IsReady || Problem is not null) return false;
        Frame?.Dispose();
        Frame = next.Result;
        dueAt = Math.Max(dueAt + 1.0 / FilmFile.FramesPerSecond, Clock.RealNowExact);
        next = Task.Run(film.Read);
        return true;
    }

    /// <summary>Fills the rectangle.</summary>
    public void Draw(SKCanvas canvas, Rect rect)
    {
        canvas.Translate(rect.X, rect.Top);
        canvas.Scale(rect.Width / Frame!.CullRect.Width, -rect.Height / Frame.CullRect.Height);
        canvas.DrawPicture(Frame);
    }

    public void Dispose()
    {
        Frame?.Dispose();

        // The next frame may still be on its way.
        next.ContinueWith(read =>
        {
            if (read.IsCompletedSuccessfully) read.Result.Dispose();
            film.Dispose();
        }, TaskScheduler.Default);
    }
}
