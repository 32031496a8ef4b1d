using SkiaSharp;

namespace Engine;

/// <summary>
/// Gathers triangles and draws them in portions, so that a part of the picture is spared those beside it. Skia doesn't
/// antialias them, so an edge that shows needs a seam, which fades out over a pixel.
/// </summary>
internal sealed class TriangleBatch
{
    private const int PortionSize = 3 * 512;

    /// <summary>Places for a corner along a pixel of a film.</summary>
    private const int FilmGrid = 4;

    private static readonly SKPaint Paint = new() { Color = SKColors.White };

    private readonly SKPoint[] points = new SKPoint[PortionSize];
    private readonly SKColor[] colors = new SKColor[PortionSize];
    private readonly TrianglePainter painter = new();
    private SKCanvas canvas = null!;
    private SKMatrix toPixels;
    private bool isPainted;
    private int count;

    /// <summary>Width of a pixel on the canvas.</summary>
    public float Pixel { get; private set; }

    /// <param name="blend">How the triangles mix with what is there already.</param>
    /// <param name="isPainted">They are many, and the processor draws them.</param>
    public void Begin(SKCanvas canvas, SKBlendMode blend = SKBlendMode.SrcOver, bool isPainted = false)
    {
        Paint.BlendMode = blend;
        toPixels = canvas.TotalMatrix;
        Pixel = 1 / MathF.Sqrt(MathF.Abs(toPixels.ScaleX * toPixels.ScaleY - toPixels.SkewX * toPixels.SkewY));
        (this.canvas, this.isPainted) = (canvas, isPainted && !FilmCamera.Runs);
        count = 0;
    }

    public void Add(Vector2 a, Vector2 b, Vector2 c, SKColor color)
    {
        Add(a, color);
        Add(b, color);
        Add(c, color);
    }

    /// <summary>Lets an edge fade out.</summary>
    /// <param name="outward">Direction away from the triangle, of length 1.</param>
    public void AddSeam(Vector2 a, Vector2 b, Vector2 outward, SKColor color) =>
        AddStrip(a, b, outward * Pixel, color, color.WithAlpha(0));

    /// <summary>Blends the colours on both sides of an edge, both of which are drawn already.</summary>
    public void AddSeam(Vector2 a, Vector2 b, Vector2 outward, SKColor color, SKColor beyond)
    {
        var half = outward * Pixel / 2;
        AddStrip(a - half, b - half, 2 * half, color, beyond);
    }

    /// <summary>Draws what is left.</summary>
    public void Finish()
    {
        if (count == 0) return;
        DrawPortion();
        if (isPainted) painter.Finish(canvas);
    }

    public void AddQuad(Tip a, Tip b, Tip c, Tip d)
    {
        Add(a.Place, a.Color);
        Add(b.Place, b.Color);
        Add(c.Place, c.Color);
        Add(a.Place, a.Color);
        Add(c.Place, c.Color);
        Add(d.Place, d.Color);
    }

    /// <summary>Corners between pixels would make a film much larger, and nobody sees them.</summary>
    private void Simplify()
    {
        var grid = Pixel / FilmGrid;
        foreach (ref var point in points.AsSpan(0, count))
        {
            point = new SKPoint(MathF.Round(point.X / grid) * grid, MathF.Round(point.Y / grid) * grid);
        }
    }

    private void AddStrip(Vector2 a, Vector2 b, Vector2 across, SKColor color, SKColor beyond) =>
        AddQuad(new Tip(a, color), new Tip(b, color), new Tip(b + across, beyond), new Tip(a + across, beyond));

    private void Add(Vector2 point, SKColor color)
    {
        if (count == PortionSize) DrawPortion();
        (points[count], colors[count]) = (new SKPoint(point.X, point.Y), color);
        count++;
    }

    private void DrawPortion()
    {
        if (isPainted)
        {
            painter.Add(points.AsSpan(0, count), colors.AsSpan(0, count), toPixels);
        }
        else
        {
            if (FilmCamera.Runs) Simplify();

            // Skia takes whole arrays only. What is over must not widen the portion.
            Array.Fill(points, points[0], count, PortionSize - count);
            using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, points, colors);
            canvas.DrawVertices(vertices, SKBlendMode.Modulate, Paint);
        }

        count = 0;
    }

    /// <summary>A corner whose colour runs into those of the others.</summary>
    public readonly record struct Tip(Vector2 Place, SKColor Color)
    {
        /// <summary>Where its colour has faded out in a direction.</summary>
        public Tip Faded(Vector2 way) => new(Place + way, Color.WithAlpha(0));
    }
}
