using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A rasterizer for triangles, where the processor draws: on thousands of small ones, Skia spends several times as long.
/// A pixel belongs to the triangle that covers its middle, so that neighbours leave no gap and never overlap.
/// </summary>
internal sealed class TrianglePainter
{
    private readonly List<Corner> corners = [];
    private Vector2 min;
    private Vector2 max;

    /// <summary>Takes the corners of triangles, from the lowest to the topmost.</summary>
    public void Add(ReadOnlySpan<SKPoint> points, ReadOnlySpan<SKColor> colors, in SKMatrix toPixels)
    {
        if (corners.Count == 0) (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        for (var i = 0; i < points.Length; i++)
        {
            var (x, y) = (points[i].X, points[i].Y);
            var place = new Vector2(
                toPixels.ScaleX * x + toPixels.SkewX * y + toPixels.TransX, toPixels.SkewY * x + toPixels.ScaleY * y + toPixels.TransY);
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
            corners.Add(new Corner(place, colors[i]));
        }
    }

    /// <summary>Draws what was added.</summary>
    public void Finish(SKCanvas canvas)
    {
        var area = SKRectI.Ceiling(SKRect.Intersect(new SKRect(min.X, min.Y, max.X, max.Y), canvas.DeviceClipBounds), outwards: true);
        if (!area.IsEmpty)
        {
            using var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
            var target = new Target(MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()), area);
            var all = CollectionsMarshal.AsSpan(corners);
            for (var i = 0; i < all.Length; i += 3) Paint(target, all[i], all[i + 1], all[i + 2]);
            bitmap.SetImmutable();
            using var image = SKImage.FromBitmap(bitmap);
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default);
            canvas.Restore();
        }

        corners.Clear();
    }

    private static void Paint(in Target target, Corner top, Corner middle, Corner bottom)
    {
        var tone = Shade.Over(top, middle, bottom);
        if (middle.Place.Y < top.Place.Y) (top, middle) = (middle, top);
        if (bottom.Place.Y < middle.Place.Y) (middle, bottom) = (bottom, middle);
        if (middle.Place.Y < top.Place.Y) (top, middle) = (middle, top);

        var (first, last) = (Math.Max(FirstAfter(top.Place.Y), target.Area.Top), Math.Min(FirstAfter(bottom.Place.Y), target.Area.Bottom));
        for (var y = first; y < last; y++)
        {
            var height = y + 0.5f;
            var side = EdgeAt(height, top.Place, bottom.Place);
            var other = height < middle.Place.Y ? EdgeAt(height, top.Place, middle.Place) : EdgeAt(height, middle.Place, bottom.Place);
            var left = Math.Max(FirstAfter(MathF.Min(side, other)), target.Area.Left);
            var right = Math.Min(FirstAfter(MathF.Max(side, other)), target.Area.Right);
            if (left >= right) continue;
            var row = target.Pixels.Slice((y - target.Area.Top) * target.Area.Width + left - target.Area.Left, right - left);
            if (tone.IsPlain) row.Fill(tone.Plain);
            else tone.Blend(row, new Vector2(left + 0.5f, height));
        }
    }

    /// <summary>The first pixel whose middle doesn't lie before that place.</summary>
    private static int FirstAfter(float place) => (int)MathF.Ceiling(place - 0.5f);

    /// <summary>Where an edge is at a height. Both triangles beside it find the same place.</summary>
    private static float EdgeAt(float height, Vector2 top, Vector2 bottom) =>
        top.X + (height - top.Y) * (bottom.X - top.X) / (bottom.Y - top.Y);

    private readonly record struct Corner(Vector2 Place, SKColor Color);

    private readonly ref struct Target(Span<uint> pixels, SKRectI area)
    {
        public Span<uint> Pixels { get; } = pixels;

        public SKRectI Area { get; } = area;
    }

    /// <summary>
    /// A colour that runs evenly over a triangle: blue, green and red, multiplied by the opacity, and the opacity itself, up to 255.
    /// </summary>
    /// <param name="Start">At the upper left corner of the canvas.</param>
    private readonly record struct Shade(bool IsPlain, uint Plain, Vector4 Start, Vector4 Right, Vector4 Down)
    {
        private static readonly Vector4 Most = new(255);

        public static Shade Over(in Corner a, in Corner b, in Corner c)
        {
            if (a.Color == b.Color && a.Color == c.Color)
            {
                return a.Color.Alpha == 255 ? new Shade(true, (uint)a.Color, default, default, default) : new Shade(false, 0, Parts(a.Color), default, default);
            }

            var (start, toB, toC) = (Parts(a.Color), b.Place - a.Place, c.Place - a.Place);
            var (changeB, changeC) = (Parts(b.Color) - start, Parts(c.Color) - start);
            var size = Vector2.Cross(toB, toC);
            if (size == 0) return new Shade(false, 0, start, default, default);
            var right = (changeB * toC.Y - changeC * toB.Y) / size;
            var down = (changeC * toB.X - changeB * toC.X) / size;
            return new Shade(false, 0, start - right * a.Place.X - down * a.Place.Y, right, down);
        }

        public void Blend(Span<uint> row, Vector2 place)
        {
            var color = Start + Right * place.X + Down * place.Y;
            foreach (ref var pixel in row)
            {
                var above = Vector4.Clamp(color, Vector4.Zero, Most);
                var below = new Vector4(pixel & 255, (pixel >> 8) & 255, (pixel >> 16) & 255, pixel >> 24);
                var mixed = above + below * (1 - above.W / 255) + new Vector4(0.5f);
                pixel = (uint)mixed.X | ((uint)mixed.Y << 8) | ((uint)mixed.Z << 16) | ((uint)mixed.W << 24);
                color += Right;
            }
        }

        private static Vector4 Parts(SKColor color) => new Vector4(color.Blue, color.Green, color.Red, 255) * (color.Alpha / 255f);
    }
}
