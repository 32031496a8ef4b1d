/*
 * Draws the window, or a recorded drawing, into Skia images, lays many of them out on one sheet,
 * and writes them as PNG or WebP. Pictures of the window go through Take, whose scale decides
 * their size. Surfaces are disposed of here, while the returned images belong to the caller.
 */
using SkiaSharp;

/// <summary>Pictures of the window.</summary>
internal static class Photo
{
    /// <summary>
    /// TakeSmall scales by the root of the areas' ratio: 1920x1080 has 16 times this area, so each
    /// side shrinks to a quarter, 480x270.
    /// </summary>
    private const int SmallArea = 480 * 270;
    private const int Gap = 8;
    private const int CaptionHeight = 28;
    private const float CardScale = 0.6f;
    private const int CardRadius = 40;
    private const int CardQuality = 80;

    /// <summary>The window in which a picture for the instructions is taken.</summary>
    public static readonly Vector2 CardWindow = new(1500, 1000);

    /// <summary>What the window shows.</summary>
    /// <param name="scale">Pixels of the picture for each of the window's.</param>
    public static SKImage Take(float scale = 1)
    {
        var size = Vector2.Round(Display.WindowSize * scale);
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        Display.Draw(surface.Canvas, size);
        return surface.Snapshot();
    }

    /// <summary>One of many in a picture, equally large whatever the window's shape.</summary>
    public static SKImage TakeSmall() => Take(MathF.Sqrt(SmallArea / (Display.WindowSize.X * Display.WindowSize.Y)));

    /// <summary>
    /// The height follows the drawing's shape: 200x100 at width 500 is scaled by 2.5 to 500x250.
    /// </summary>
    public static SKImage Paint(SKPicture drawing, int width)
    {
        var scale = width / drawing.CullRect.Width;
        using var surface = SKSurface.Create(new SKImageInfo(width, (int)(scale * drawing.CullRect.Height)));
        surface.Canvas.Scale(scale);
        surface.Canvas.DrawPicture(drawing);
        return surface.Snapshot();
    }

    /// <summary>Lays pictures out in rows. One that is wider than the others takes the place of several.</summary>
    public static SKImage Arrange(IReadOnlyList<SKImage> pictures, int width, IReadOnlyList<string>? captions = null)
    {
        // Needs at least one picture, and a width no smaller than the narrowest, or the divisions
        // by columns fail.
        var columns = width / pictures.Min(picture => picture.Width);
        var place = new SKSizeI(pictures.Min(picture => picture.Width), pictures.Max(picture => picture.Height));
        var step = new SKPointI(place.Width + Gap, place.Height + Gap + (captions is null ? 0 : CaptionHeight));
        var corners = new SKPointI[pictures.Count];
        var next = 0;
        for (var i = 0; i < pictures.Count; i++)
        {
            // Rounds up to whole places: with a step of 488, a width of 480 takes one and 968
            // takes two.
            var places = (pictures[i].Width + step.X - 1) / step.X;
            // What doesn't fit into the rest of a row starts the next: with 3 columns, a picture
            // of two places moves from 2 to 3.
            if (next % columns + places > columns) next += columns - next % columns;
            corners[i] = new SKPointI(next % columns * step.X, next / columns * step.Y);
            next += places;
        }

        var size = new SKSizeI(corners.Zip(pictures, (corner, picture) => corner.X + picture.Width).Max(), corners[^1].Y + step.Y - Gap);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Clear(SKColors.White);
        var caption = new RichText { Size = 18, Alignment = TextAlignment.Left };
        for (var i = 0; i < pictures.Count; i++)
        {
            var (x, y) = (corners[i].X, corners[i].Y);
            surface.Canvas.DrawImage(pictures[i], x, y + (place.Height - pictures[i].Height) / 2, SKSamplingOptions.Default);
            if (captions is null) continue;
            surface.Canvas.Save();
            // Captions are drawn with y upwards, so the canvas is flipped and y negated; Restore
            // undoes this before the next picture.
            surface.Canvas.Scale(1, -1);
            caption.Text = captions[i];
            caption.Draw(surface.Canvas, new Vector2(x, -y - place.Height), Color.Black);
            surface.Canvas.Restore();
        }

        return surface.Snapshot();
    }

    public static void Save(SKImage picture, string path)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Write(data, path);
    }

    /// <summary>Writes what the window shows with rounded corners, without words and the interface that all matches share.</summary>
    public static void SaveCard(string path)
    {
        // Take draws the window as it is at that moment, so both ways of hiding come first.
        Screen.HasInterface = false;
        using var alone = new GameAlone();
        using var picture = Take(CardScale);
        using var surface = SKSurface.Create(new SKImageInfo(picture.Width, picture.Height));
        using var card = new SKRoundRect(picture.Info.Rect, CardRadius);
        // Clips only what is drawn afterwards, so it precedes the picture; the corners stay
        // transparent.
        surface.Canvas.ClipRoundRect(card, antialias: true);
        surface.Canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
        using var cut = surface.Snapshot();
        using var data = cut.Encode(SKEncodedImageFormat.Webp, CardQuality);
        Write(data, path);
    }

    private static void Write(SKData data, string path)
    {
        // A bare file name has no folder part, so the path is made full before its folder is
        // created.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
