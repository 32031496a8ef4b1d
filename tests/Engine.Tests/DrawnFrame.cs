using SkiaSharp;

/// <summary>The game as it appears in a window of some size.</summary>
internal sealed class DrawnFrame : IDisposable
{
    private readonly SKSurface surface;
    private readonly SKPixmap pixels;
    private readonly Vector2 size;

    public DrawnFrame(int width = 720, int height = 1280)
    {
        size = new Vector2(width, height);
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Display.Draw(surface.Canvas, size);
        pixels = surface.PeekPixels();
    }

    /// <summary>"#RRGGBB" at a pixel, counted from the upper left corner.</summary>
    public string At(int x, int y)
    {
        var color = pixels.GetPixelColor(x, y);
        return $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
    }

    public string AtWorld(float x, float y)
    {
        var place = Camera.Main!.WorldToScreen(new Vector3(x, y, 0));
        return At((int)place.X, (int)(size.Y - place.Y));
    }

    public void Dispose()
    {
        pixels.Dispose();
        surface.Dispose();
    }
}
