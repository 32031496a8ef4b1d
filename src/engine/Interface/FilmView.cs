using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows a picture and, as soon as it can, plays the film that is called like it, again and again. Where there is none, the
/// picture stays.
/// </summary>
public sealed class FilmView : Graphic
{
    private FilmFile? film;
    private Task<SKPicture>? next;
    private SKPicture? frame;
    private double dueAt;

    public Sprite? Picture
    {
        get;
        set
        {
            if (!Set(ref field, value) || !Running) return;
            Close();
            Open();
        }
    }

    public float CornerRadius { get; set => Set(ref field, value); }

    protected internal override void OnEnabled() => Open();

    protected internal override void OnDisabled() => Close();

    protected internal override void OnFrame()
    {
        if (next is null || Clock.RealNowExact < dueAt) return;

        // Only a window has something else to do meanwhile.
        if (GameWindow.Current is null) Task.WaitAny(next);
        if (!next.IsCompleted) return;
        if (next.Exception is { } problem)
        {
            EngineLog.Warning($"The film {Picture!.Name} cannot be shown: {problem.InnerException!.Message}");
            Close();
            return;
        }

        frame?.Dispose();
        frame = next.Result;
        dueAt = Math.Max(dueAt + 1.0 / FilmFile.FramesPerSecond, Clock.RealNowExact);
        next = Task.Run(film!.Read);
        Redraw();
    }

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        using var shape = new SKRoundRect(rect.ToSkia(), CornerRadius);
        canvas.ClipRoundRect(shape, antialias: true);
        if (frame is null)
        {
            Picture?.Draw(canvas, rect, Color);
            return;
        }

        canvas.Translate(rect.X, rect.Top);
        canvas.Scale(rect.Width / frame.CullRect.Width, -rect.Height / frame.CullRect.Height);
        canvas.DrawPicture(frame);
    }

    private void Open()
    {
        film = Picture is null ? null : FilmFile.Find(Picture.Name);
        next = film is null ? null : Task.Run(film.Read);
        dueAt = 0;
    }

    private void Close()
    {
        frame?.Dispose();
        (film, next, frame) = (null, null, null);
        Redraw();
    }
}
