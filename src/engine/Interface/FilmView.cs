using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows a picture and, as soon as it can, plays the film that is called like it, again and again. Where there is none, the
/// picture stays.
/// </summary>
public sealed class FilmView : Graphic
{
    private FilmReel? reel;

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
        if (reel is null) return;
        if (reel.Turn())
        {
            Redraw();
        }
        else if (reel.Problem is { } problem)
        {
            EngineLog.Warning($"The film {Picture!.Name} cannot be shown: {problem}");
            Close();
        }
    }

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        Painter.BeginRounded(canvas, rect, CornerRadius);
        if (reel?.Frame is null) Picture?.Draw(canvas, rect, Color);
        else reel.Draw(canvas, rect);
    }

    private void Open()
    {
        if (Picture is not null && FilmFile.Find(Picture.Name) is { } film) reel = new FilmReel(film);
    }

    private void Close()
    {
        reel?.Dispose();
        reel = null;
        Redraw();
    }
}
