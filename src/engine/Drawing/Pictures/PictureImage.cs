using SkiaSharp;

namespace Engine;

/// <summary>A picture in pixels. Transparent margins are left out.</summary>
/// <param name="toPixels">From the picture's own pixels to those of the image.</param>
/// <param name="hasHardEdge">It is opaque up to the picture's edge, so that a slanting one shows steps there unless they are smoothed.</param>
internal sealed class PictureImage(SKImage pixels, SKMatrix toPixels, bool hasHardEdge)
{
    private const int Margin = 1;
    private const int LargeArea = 300 * 300;

    /// <summary>A tint gets an image of its own once it was wanted so often, which those of a fade never are.</summary>
    private const int LastingTint = 8;

    private const int MostTints = 6;

    private readonly List<Tint> tints = [];

    public SKImage Pixels => pixels;

    public bool HasHardEdge => hasHardEdge;

    /// <summary>Its pixels lie on their side, ready for a picture that appears so.</summary>
    public bool IsTurned { get; } = toPixels.ScaleX == 0;

    /// <summary>It hardly ever moves, and stands on whole pixels of the screen: smoothing would cost several times as much.</summary>
    public bool IsLarge => pixels.Width * pixels.Height > LargeArea;

    public SKMatrix ToPicture { get; } = toPixels.Invert();

    /// <summary>The part of the picture that the image holds, in the picture's own pixels.</summary>
    public SKRect Area => ToPicture.MapRect(pixels.Info.Rect);

    /// <summary>The frame in which it was last drawn.</summary>
    public int LastDrawn { get; set; }

    /// <summary>Its memory was let go.</summary>
    public bool IsReleased => pixels.Handle == 0;

    public static PictureImage Draw(Vector2 size, float scale, bool turned, Action<SKCanvas> draw)
    {
        var (width, height) = (MathF.Ceiling(size.X * scale), MathF.Ceiling(size.Y * scale));
        var (right, down) = (width / size.X, height / size.Y);
        var toPixels = turned ? new SKMatrix(0, -down, height, right, 0, 0, 0, 0, 1) : SKMatrix.CreateScale(right, down);
        using var surface = SKSurface.Create(turned ? new SKImageInfo((int)height, (int)width) : new SKImageInfo((int)width, (int)height));
        surface.Canvas.SetMatrix(toPixels);
        draw(surface.Canvas);
        surface.Flush();

        using var pixels = surface.PeekPixels();
        var (drawn, whole) = (FindDrawn(pixels), pixels.Rect);
        var hasHardEdge = drawn.Left == 0 || drawn.Top == 0 || drawn.Right == whole.Right || drawn.Bottom == whole.Bottom;
        drawn.Inflate(Margin, Margin);
        drawn.Intersect(whole);
        return new PictureImage(surface.Snapshot(drawn), toPixels.PostConcat(SKMatrix.CreateTranslation(-drawn.Left, -drawn.Top)), hasHardEdge);
    }

    /// <summary>The tinted image, if that tint lasts. To draw through a filter each time would take several times as long.</summary>
    public PictureImage? In(SKColorFilter color)
    {
        var tint = tints.Find(tint => tint.Color == color);
        if (tint is null)
        {
            if (tints.Count == MostTints) tints.RemoveAt(0);
            tints.Add(tint = new Tint(color));
        }

        if (++tint.Wanted <= LastingTint) return null;
        if (tint.Image is not { IsReleased: false }) ImageMemory.Add(tint.Image = Filter(color));
        tint.Image.LastDrawn = ImageMemory.Frame;
        return tint.Image;
    }

    /// <summary>The image's pixels that show a part of the picture.</summary>
    public SKRect PixelsOf(SKRect part) => toPixels.MapRect(part);

    private PictureImage Filter(SKColorFilter color)
    {
        using var surface = SKSurface.Create(pixels.Info);
        using var paint = new SKPaint { ColorFilter = color };
        surface.Canvas.DrawImage(pixels, 0, 0, SKSamplingOptions.Default, paint);
        return new PictureImage(surface.Snapshot(), toPixels, hasHardEdge);
    }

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

    private sealed class Tint(SKColorFilter color)
    {
        public SKColorFilter Color => color;

        public int Wanted { get; set; }

        public PictureImage? Image { get; set; }
    }
}
