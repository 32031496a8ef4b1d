using SkiaSharp;

namespace Engine;

/// <summary>A picture of pixels that can be written and read while the game runs. (0, 0) is the lower left one.</summary>
public sealed class Texture : IPicture
{
    /// <summary>Red, green, blue, opacity, the colours multiplied by the opacity; from the upper left.</summary>
    private readonly uint[] pixels;

    private readonly SKImageInfo info;
    private SKSurface? surface;
    private PictureImage? image;

    public Texture(int width, int height)
    {
        info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        pixels = GC.AllocateArray<uint>(width * height, pinned: true);
    }

    public int Width => info.Width;

    public int Height => info.Height;

    Vector2 IPicture.Size => new(Width, Height);

    private unsafe nint Address
    {
        get
        {
            fixed (uint* first = pixels) return (nint)first;
        }
    }

    public Color this[int x, int y]
    {
        get
        {
            var pixel = pixels[IndexOf(x, y)];
            var alpha = pixel >> 24;
            return alpha == 0 ? default : new Color(
                (float)(pixel & 0xFF) / alpha, (float)((pixel >> 8) & 0xFF) / alpha, (float)((pixel >> 16) & 0xFF) / alpha, alpha / 255f);
        }
        set => pixels[IndexOf(x, y)] =
            ToByte(value.R * value.A) | (ToByte(value.G * value.A) << 8) | (ToByte(value.B * value.A) << 16) | (ToByte(value.A) << 24);
    }

    /// <summary>Makes what was written visible.</summary>
    public void Apply()
    {
        image?.Pixels.Dispose();
        image = null;
        Display.Invalidate();
    }

    /// <summary>Draws into it, in its pixels with y up, over what it holds.</summary>
    public void Draw(Action<SKCanvas> draw)
    {
        draw(BeginDrawing());
        EndDrawing();
    }

    /// <summary>A smaller copy, to be read pixel by pixel.</summary>
    public Texture Reduced(int width, int height)
    {
        var copy = new Texture(width, height);
        using var from = new SKPixmap(info, Address);
        using var to = new SKPixmap(copy.info, copy.Address);
        from.ScalePixels(to, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return copy;
    }

    PictureImage IPicture.At(float scale, bool turned) =>
        image ??= new PictureImage(SKImage.FromPixels(info, Address), SKMatrix.Identity, hasHardEdge: true);

    internal SKCanvas BeginDrawing()
    {
        surface ??= SKSurface.Create(info, Address);
        surface.Canvas.Save();
        surface.Canvas.Concat(new SKMatrix(1, 0, 0, 0, -1, Height, 0, 0, 1));
        return surface.Canvas;
    }

    internal void EndDrawing()
    {
        surface!.Canvas.Restore();
        Apply();
    }

    private static uint ToByte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    private int IndexOf(int x, int y)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)x, (uint)Width);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)y, (uint)Height);
        return (Height - 1 - y) * Width + x;
    }
}
