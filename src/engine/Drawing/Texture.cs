using SkiaSharp;

namespace Engine;

/// <summary>A picture of pixels that can be written and read while the game runs. (0, 0) is the lower left one.</summary>
public sealed class Texture : IPicture
{
    /// <summary>Pixels along the side of a cell, whose changes are counted together.</summary>
    private const int CellSize = 32;

    /// <summary>RGBA with premultiplied alpha, from the upper left.</summary>
    private readonly uint[] pixels;

    private readonly SKImageInfo info;

    /// <summary>How often a camera has painted on each cell, in rows from the upper left.</summary>
    private readonly int[] changes;

    private readonly int columns;
    private SKSurface? surface;
    private PictureImage? image;

    public Texture(int width, int height)
    {
        info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        pixels = GC.AllocateArray<uint>(width * height, pinned: true);
        columns = CellsIn(width);
        changes = new int[columns * CellsIn(height)];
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
        ForgetImage();
        Display.Invalidate();
    }

    /// <summary>Draws into it, in its pixels with y up, over what it holds.</summary>
    public void Draw(Action<SKCanvas> draw)
    {
        draw(BeginDrawing());
        EndDrawing();
        Apply();
    }

    PictureImage IPicture.At(float scale, bool turned) =>
        image ??= new PictureImage(SKImage.FromPixels(info, Address), SKMatrix.Identity, hasHardEdge: true);

    void IPicture.Draw(SKCanvas canvas) => canvas.DrawImage(((IPicture)this).At(1, turned: false).Pixels, 0, 0, SKSamplingOptions.Default);

    internal SKCanvas BeginDrawing()
    {
        surface ??= SKSurface.Create(info, Address);
        surface.Canvas.Save();
        surface.Canvas.Concat(new SKMatrix(1, 0, 0, 0, -1, Height, 0, 0, 1));
        return surface.Canvas;
    }

    internal void EndDrawing() => surface!.Canvas.Restore();

    /// <summary>A camera paints on that area, in pixels from the lower left. Only sprites that show it are drawn again.</summary>
    internal void MarkPainted(Rect area)
    {
        var painted = CellsAround(new SKRect(area.X, Height - area.Top, area.Right, Height - area.Y));
        if (painted.IsEmpty) return;
        for (var y = painted.Top; y < painted.Bottom; y++)
        {
            foreach (ref var count in changes.AsSpan(y * columns + painted.Left, painted.Width)) count++;
        }

        ForgetImage();
        Display.Refresh();
    }

    /// <summary>Grows whenever a camera has painted on that part, in pixels from the upper left.</summary>
    internal int ChangesIn(SKRect part)
    {
        var sum = 0;
        var cells = CellsAround(part);
        for (var y = cells.Top; y < cells.Bottom; y++)
        {
            foreach (var count in changes.AsSpan(y * columns + cells.Left, cells.Width)) sum += count;
        }

        return sum;
    }

    private static int CellsIn(int pixels) => (pixels + CellSize - 1) / CellSize;

    private static uint ToByte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    /// <summary>The cells that an area lies in, none for what lies outside.</summary>
    private SKRectI CellsAround(SKRect area)
    {
        if (!area.IntersectsWith(SKRect.Create(Width, Height))) return SKRectI.Empty;
        area.Intersect(SKRect.Create(Width, Height));
        return new SKRectI((int)area.Left / CellSize, (int)area.Top / CellSize, CellsIn((int)MathF.Ceiling(area.Right)), CellsIn((int)MathF.Ceiling(area.Bottom)));
    }

    private void ForgetImage()
    {
        image?.Pixels.Dispose();
        image = null;
    }

    private int IndexOf(int x, int y)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)x, (uint)Width);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)y, (uint)Height);
        return (Height - 1 - y) * Width + x;
    }
}
