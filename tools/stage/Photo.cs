using SkiaSharp;

/// <summary>Pictures of the playfield.</summary>
internal static class Photo
{
    private const int Gap = 8;
    private const int CaptionHeight = 28;
    private const int CardSize = 540;
    private const int CardRadius = 48;
    private const int CardQuality = 80;

    /// <param name="width">Of a playfield that stands; one that lies on its side is as high.</param>
    /// <param name="alike">Every picture has the shape of a playfield that stands.</param>
    public static SKImage Take(int width, bool alike = false)
    {
        var size = new SKSizeI(width, (int)(width * Screen.Height / Screen.Width));
        if (Screen.Turned && !alike) size = new SKSizeI(size.Height, size.Width);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        Display.Draw(surface.Canvas, new Vector2(size.Width, size.Height));
        return surface.Snapshot();
    }

    /// <summary>Lays pictures of one size out in rows.</summary>
    public static SKImage Arrange(IReadOnlyList<SKImage> pictures, int columns, IReadOnlyList<string>? captions = null)
    {
        var step = new SKPointI(pictures[0].Width + Gap, pictures[0].Height + Gap + (captions is null ? 0 : CaptionHeight));
        var rows = (pictures.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * step.X - Gap, rows * step.Y - Gap));
        surface.Canvas.Clear(SKColors.White);
        var caption = new RichText { Size = 18, Alignment = TextAlignment.Left };
        for (var i = 0; i < pictures.Count; i++)
        {
            var (x, y) = (i % columns * step.X, i / columns * step.Y);
            surface.Canvas.DrawImage(pictures[i], x, y, SKSamplingOptions.Default);
            if (captions is null) continue;
            surface.Canvas.Save();
            surface.Canvas.Scale(1, -1);
            caption.Text = captions[i];
            caption.Draw(surface.Canvas, new Vector2(x, -y - pictures[i].Height), Color.Black);
            surface.Canvas.Restore();
        }

        return surface.Snapshot();
    }

    public static void Save(SKImage picture, string path)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Write(data, path);
    }

    /// <summary>Writes the middle of the playfield, where the game is, with rounded corners. One that lies on its side is all game.</summary>
    public static void SaveCard(string path)
    {
        using var whole = Take(CardSize);
        var size = SKRect.Create(whole.Width, CardSize);
        using var surface = SKSurface.Create(new SKImageInfo((int)size.Width, (int)size.Height));
        using var card = new SKRoundRect(size, CardRadius);
        surface.Canvas.ClipRoundRect(card, antialias: true);
        surface.Canvas.DrawImage(whole, 0, (CardSize - whole.Height) / 2f, SKSamplingOptions.Default);
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Webp, CardQuality);
        Write(data, path);
    }

    private static void Write(SKData data, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
