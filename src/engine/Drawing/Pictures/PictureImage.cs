using SkiaSharp;

namespace Engine;

/// <summary>A picture in pixels.</summary>
/// <param name="scale">Pixels of the image for each of the picture's own.</param>
/// <param name="origin">Where in the picture the image begins: transparent margins are left out.</param>
/// <param name="hasHardEdge">It is opaque up to the picture's edge, so that a turned one shows steps there unless they are smoothed.</param>
internal sealed class PictureImage(SKImage pixels, Vector2 scale, Vector2 origin, bool hasHardEdge)
{
    private const int Margin = 1;

    public SKImage Pixels => pixels;

    public bool HasHardEdge => hasHardEdge;

    /// <summary>The part of the picture that the image holds, in the picture's own pixels.</summary>
    public SKRect Area { get; } = SKRect.Create(origin.X, origin.Y, pixels.Width / scale.X, pixels.Height / scale.Y);

    /// <summary>The frame in which it was last drawn.</summary>
    public int LastDrawn { get; set; }

    /// <summary>Its memory was let go.</summary>
    public bool IsReleased => pixels.Handle == 0;

    public static PictureImage Draw(Vector2 size, float scale, Action<SKCanvas> draw)
    {
        var info = new SKImageInfo((int)MathF.Ceiling(size.X * scale), (int)MathF.Ceiling(size.Y * scale));
        using var surface = SKSurface.Create(info);
        var exactScale = new Vector2(info.Width, info.Height) / size;
        surface.Canvas.Scale(exactScale.X, exactScale.Y);
        draw(surface.Canvas);
        surface.Flush();

        using var pixels = surface.PeekPixels();
        var (drawn, whole) = (FindDrawn(pixels), pixels.Rect);
        var hasHardEdge = drawn.Left == 0 || drawn.Top == 0 || drawn.Right == whole.Right || drawn.Bottom == whole.Bottom;
        drawn.Inflate(Margin, Margin);
        drawn.Intersect(whole);
        return new PictureImage(surface.Snapshot(drawn), exactScale, new Vector2(drawn.Left, drawn.Top) / exactScale, hasHardEdge);
    }

    /// <summary>The image's pixels that show a part of the picture.</summary>
    public SKRect PixelsOf(SKRect part) => new(
        (part.Left - origin.X) * scale.X, (part.Top - origin.Y) * scale.Y, (part.Right - origin.X) * scale.X, (part.Bottom - origin.Y) * scale.Y);

    /// <summary>The rectangle of pixels that are not transparent.</summary>
    private static SKRectI FindDrawn(SKPixmap pixels)
    {
        var found = new SKRectI(pixels.Width, pixels.Height, 0, 0);
        var all = pixels.GetPixelSpan<uint>();
        for (var y = 0; y < pixels.Height; y++)
        {
            var row = all.Slice(y * pixels.Width, pixels.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            found.Left = Math.Min(found.Left, first);
            found.Right = Math.Max(found.Right, row.LastIndexOfAnyExcept(0u) + 1);
            found.Top = Math.Min(found.Top, y);
            found.Bottom = y + 1;
        }

        return found.Right > found.Left ? found : new SKRectI(0, 0, 1, 1);
    }
}
