using SkiaSharp;

namespace Engine;

/// <summary>
/// Plays a film from an address: one of the program's own, as "film:tris/play", or one of the web. Nothing is to be seen
/// before it plays.
/// </summary>
public sealed class VideoPlayer : Graphic
{
    public const string OwnFilms = "film";

    private FilmReel? reel;
    private bool isPlaying;
    private string? problem;

    /// <summary>Something went wrong on the way, and what. It may be prepared again.</summary>
    public event Action<VideoPlayer, string>? ErrorReceived;

    public float CornerRadius { get; set => Set(ref field, value); }

    public string Url
    {
        get;
        set
        {
            Stop();
            field = value;
            Frame = 0;
        }
    } = "";

    /// <summary>The one that comes next. A film that is being prepared begins with it.</summary>
    public int Frame { get; set; }

    /// <summary>The first frame is there.</summary>
    public bool IsPrepared => reel is { IsReady: true, Problem: null };

    /// <summary>Fetches the film. Where that fails, the next frame says so.</summary>
    public void Prepare()
    {
        Stop();
        if (!Uri.TryCreate(Url, UriKind.Absolute, out var address)) problem = "This is no address.";
        else if (address.Scheme == OwnFilms) Open(FilmFile.Find(address.AbsolutePath));
        else if (address.Scheme is "http" or "https") Fetch();
        else problem = "No films come from there.";
    }

    public void Play() => isPlaying = true;

    /// <summary>Whatever was prepared is gone.</summary>
    public void Stop()
    {
        reel?.Dispose();
        (reel, problem, isPlaying) = (null, null, false);
        Redraw();
    }

    protected internal override void OnFrame()
    {
        if ((problem ?? reel?.Problem) is { } reason)
        {
            Stop();
            ErrorReceived?.Invoke(this, reason);
        }
        else if (isPlaying && reel is not null && reel.Turn())
        {
            Frame = (Frame + 1) % reel.Length;
            Redraw();
        }
    }

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        if (reel?.Frame is null) return;
        Painter.BeginRounded(canvas, rect, CornerRadius);
        reel.Draw(canvas, rect);
    }

    private void Fetch()
    {
        var asked = Url;
        Services.Web.Ask(WebQuestion.Get(asked), answer =>
        {
            if (Destroyed || Url != asked || reel is not null) return;
            if (answer.Succeeded) Open(new FilmFile(() => new MemoryStream(answer.Content)));
            else problem = answer.Error ?? $"The answer was {answer.Status}.";
        });
    }

    private void Open(FilmFile? film)
    {
        if (film is null) problem = "There is no such film.";
        else reel = new FilmReel(film, Frame);
    }
}
