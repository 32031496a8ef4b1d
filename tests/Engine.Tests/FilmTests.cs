using SkiaSharp;

public sealed class FilmTests
{
    [Fact]
    public void AFilmShowsWhatTheWindowDidFrameAfterFrameAgainAndAgain()
    {
        new SceneObject("camera").Add<Camera>();
        var text = new SceneObject("text").Add<TextRenderer>();
        text.Size = 3;
        var frames = new List<(SKData Content, byte[] Pixels)>();
        foreach (var word in new[] { "1", "2" })
        {
            text.Text = word;
            using var frame = FilmCamera.Take(Screen.Size);
            frames.Add((frame.Serialize(), Paint(canvas => Display.Draw(canvas, Screen.Size))));
        }

        var packed = FilmFile.Pack([.. frames.Select(frame => frame.Content)]);
        var film = new FilmFile(() => new MemoryStream(packed));
        foreach (var (_, pixels) in frames.Concat(frames))
        {
            using var frame = film.Read();
            var shown = Paint(canvas => canvas.DrawPicture(frame));

            // Edges of letters differ a little between a font and its outlines.
            Assert.InRange(pixels.Zip(shown, (a, b) => Math.Abs(a - b)).Count(difference => difference > 64), 0, 40);
        }
    }

    [Fact]
    public void AFilmCanBeginInTheMiddle()
    {
        var frames = Enumerable.Range(1, 4).Select(width =>
        {
            using var recorder = new SKPictureRecorder();
            recorder.BeginRecording(SKRect.Create(width, 1)).Clear(SKColors.Red);
            return recorder.EndRecording().Serialize();
        });
        var packed = FilmFile.Pack([.. frames]);
        var film = new FilmFile(() => new MemoryStream(packed));
        film.Skip(6);
        Assert.Equal(3, film.Read().CullRect.Width);
    }

    /// <summary>Whoever shows it reads on another thread, and shows a picture instead.</summary>
    [Fact]
    public void ADamagedFilmFailsNoEarlierThanItIsRead()
    {
        var film = new FilmFile(() => new MemoryStream([1, 2, 3]));
        Assert.ThrowsAny<Exception>(film.Read);
    }

    [Fact]
    public void AFilmOfAnotherDrawingLibraryIsRefused()
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(1, 1)).Clear(SKColors.Red);
        var drawing = recorder.EndRecording().Serialize().ToArray();
        drawing["skiapict".Length]++;
        var packed = FilmFile.Pack([SKData.CreateCopy(drawing)]);
        var film = new FilmFile(() => new MemoryStream(packed));
        Assert.Throws<InvalidDataException>(film.Read);
    }

    private static byte[] Paint(Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.Width, (int)Screen.Height));
        draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }
}
