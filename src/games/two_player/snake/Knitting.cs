using SkiaSharp;

namespace Corvane.Lumira.Snake;

/// <summary>A strip that is bent along a way, as knitted or in one colour.</summary>
public sealed class Knitting : Renderer
{
    /// <summary>Length of a row of stitches, in steps of the way.</summary>
    private const float Row = 6;

    /// <summary>Width of a column of stitches, as a share of half the strip's.</summary>
    private const float Column = 0.46f;

    /// <summary>The darker edge, as a share of half the width.</summary>
    private const float Edge = 0.1f;

    private static readonly SKPaint Paint = new() { IsAntialias = true };
    private static readonly SKPathBuilder Outline = new();

    private readonly List<Vector2> way = [];
    private readonly List<Vector2> across = [];
    private Rect around;

    /// <summary>From its middle to each side.</summary>
    public float HalfWidth { get; set; }

    /// <summary>None for a strip that has only its <see cref="Renderer.Color"/>.</summary>
    public ColorRamp? Yarn { get; set; }

    public override Rect Bounds => around;

    /// <param name="points">In the world, each another one than the last.</param>
    /// <param name="endsEarly">It ends before the last point, turned towards it.</param>
    public void SetWay(ReadOnlySpan<Vector2> points, bool endsEarly = false)
    {
        way.Clear();
        across.Clear();
        Redraw();
        if (points.Length < 2) return;
        var (min, max) = (points[0], points[0]);
        for (var i = 0; i < (endsEarly ? points.Length - 1 : points.Length); i++)
        {
            var along = i < points.Length - 1 ? Vector2.Normalize(points[i + 1] - points[i]) : default;
            way.Add(points[i]);
            across.Add(i < points.Length - 1 ? new Vector2(-along.Y, along.X) * HalfWidth : across[^1]);
            (min, max) = (Vector2.Min(min, points[i]), Vector2.Max(max, points[i]));
        }

        around = Rect.Between(min, max).Grown(HalfWidth);
    }

    protected override void Draw(in DrawContext context)
    {
        if (way.Count == 0) return;
        Fill(context.Canvas, Yarn?.Shade ?? Color, width: 1);
        if (Yarn is null) return;
        Fill(context.Canvas, Yarn.Base, width: 1 - Edge);
        for (var row = 0f; row + Row < way.Count; row += Row)
        {
            AddStitch(row, -Column);
            AddStitch(row, Column);
        }

        Fill(context.Canvas, Yarn.Light);
    }

    private static void Fill(SKCanvas canvas, Color color)
    {
        using var path = Outline.Detach();
        Paint.ColorF = new SKColorF(color.R, color.G, color.B, color.A);
        canvas.DrawPath(path, Paint);
    }

    private void Fill(SKCanvas canvas, Color color, float width)
    {
        Outline.MoveTo(At(0, width));
        for (var i = 1; i < way.Count; i++) Outline.LineTo(At(i, width));
        for (var i = way.Count - 1; i >= 0; i--) Outline.LineTo(At(i, -width));
        Fill(canvas, color);
    }

    /// <summary>Two leaves that meet where the way leads.</summary>
    private void AddStitch(float row, float column)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (tip, foot) = (At(row, column + 0.42f * side), At(row + Row, column));
            Outline.MoveTo(tip);
            Outline.QuadTo(At(row + 0.75f * Row, column + 0.52f * side), foot);
            Outline.QuadTo(At(row + 0.2f * Row, column), tip);
        }
    }

    private SKPoint At(float step, float side)
    {
        var (before, after) = ((int)step, Math.Min((int)step + 1, way.Count - 1));
        var place = Vector2.Lerp(way[before] + side * across[before], way[after] + side * across[after], step - before);
        return new SKPoint(place.X, place.Y);
    }
}
