using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvane.Lumira.Cornhole;

/// <summary>
/// The soft body of a bag, seen from above. It gives way where others press against it, and what lies over an edge
/// hangs down into the shade.
/// </summary>
internal sealed class BagShape : Renderer
{
    private const int Corners = 32;

    // Shares of the radius.
    private const float LipHeight = 0.17f;
    private const float Sag = 0.16f;
    private const float SeamWidth = 0.05f;
    private const float GlintWidth = 0.1f;

    /// <summary>In the world, as the edges are.</summary>
    private const float CreaseWidth = 0.16f;

    private static readonly Vector2 ShadeWay = new(-0.06f, 0.07f);
    private static readonly SKPaint Fill = new() { IsAntialias = true };
    private static readonly SKPaint Line = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };

    private readonly List<(Vector2 Way, float Distance)> dents = [];
    private readonly List<(Vector2 Way, float Distance)> drawnDents = [];
    private readonly SKPoint[] outline = new SKPoint[Corners];

    public ColorRamp Colors { get; set; } = Palette.Red;

    public float Radius { get; set; }

    /// <summary>2 is a circle; the higher, the squarer.</summary>
    public float Squareness { get; set; } = 2;

    /// <summary>How far the cloth is turned. Lip, light and face never are.</summary>
    public float Turn { get; set => Set(ref field, value); }

    /// <summary>Where the ground falls away, in the world.</summary>
    public SKPath Edges { get; set; } = null!;

    /// <summary>How dark the cloth is that hangs over an edge, from 0 to 1.</summary>
    public float Fold { get; set => Set(ref field, value); }

    /// <summary>The share of it that lies over an edge.</summary>
    public float Overhang
    {
        get
        {
            var over = 0;
            for (var i = 0; i < Corners; i++)
            {
                if (IsOverEdge(PointAt(i * 360f / Corners, 1))) over++;
            }

            return (float)over / Corners;
        }
    }

    public override Rect Bounds => Rect.Around(Transform.Position2D, new Vector2(3 * Radius * Transform.Scale.X));

    /// <summary>It is seen upright, but lies on the ground, which may be seen on its side.</summary>
    private float Upright => StaysUpright.AngleOf(Transform);

    protected override bool IsStill => CollectionsMarshal.AsSpan(dents).SequenceEqual(CollectionsMarshal.AsSpan(drawnDents));

    public void Relax() => dents.Clear();

    /// <summary>Something keeps the cloth from reaching further than that distance.</summary>
    public void Press(Vector2 way, float distance) => dents.Add((Rotations.Turn(way, -Upright), distance / Transform.Scale.X));

    protected override void Draw(in DrawContext context)
    {
        drawnDents.Clear();
        drawnDents.AddRange(dents);
        var canvas = context.Canvas;
        context.Enter(Transform.LocalToWorld);
        using var body = Trace(1);
        Paint(canvas, body, Colors.Lip, new Vector2(0, -LipHeight));
        Paint(canvas, body, Colors.Shade, Vector2.Zero);
        canvas.Save();
        canvas.ClipPath(body, antialias: true);
        Paint(canvas, body, Colors.Base, ShadeWay);
        if (Fold > 0) DrawFold(canvas);
        canvas.Restore();
        DrawSeam(canvas);
        canvas.Restore();
    }

    private static SKColorF ToSkia(Color color) => new(color.R, color.G, color.B, color.A);

    private void Paint(SKCanvas canvas, SKPath path, Color color, Vector2 offset)
    {
        Fill.ColorF = ToSkia(color * Color);
        canvas.Save();
        canvas.Translate(offset.X * Radius, offset.Y * Radius);
        canvas.DrawPath(path, Fill);
        canvas.Restore();
    }

    private void DrawFold(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(-Upright);
        canvas.Scale(1 / Transform.Scale.X);
        canvas.Translate(-Transform.Position.X, -Transform.Position.Y);
        Fill.ColorF = ToSkia(Colors.Shade.WithAlpha(Fold));
        canvas.DrawPath(Edges, Fill);
        Line.StrokeWidth = CreaseWidth;
        Line.ColorF = ToSkia(Colors.Light.WithAlpha(Fold));
        canvas.DrawPath(Edges, Line);
        canvas.Restore();
    }

    private void DrawSeam(SKCanvas canvas)
    {
        using var seam = Trace(0.8f);
        using var stitches = SKPathEffect.CreateDash([0.16f * Radius, 0.15f * Radius], 0);
        Line.PathEffect = stitches;
        Line.StrokeWidth = SeamWidth * Radius;
        Line.ColorF = ToSkia(Colors.Shade);
        canvas.DrawPath(seam, Line);
        Line.PathEffect = null;

        using var arc = new SKPathBuilder();
        arc.MoveTo(PointAt(118, 0.82f));
        arc.QuadTo(PointAt(136, 0.86f), PointAt(154, 0.82f));
        using var glint = arc.Detach();

        Line.StrokeWidth = GlintWidth * Radius;
        Line.ColorF = ToSkia(Colors.Glint);
        canvas.DrawPath(glint, Line);
    }

    /// <summary>A smooth line around the body, or inside it.</summary>
    private SKPath Trace(float size)
    {
        for (var i = 0; i < Corners; i++) outline[i] = PointAt(i * 360f / Corners, size);
        using var path = new SKPathBuilder();
        path.MoveTo(Between(outline[^1], outline[0]));
        for (var i = 0; i < Corners; i++) path.QuadTo(outline[i], Between(outline[i], outline[(i + 1) % Corners]));
        path.Close();
        return path.Detach();
    }

    private SKPoint PointAt(float angle, float size)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle - Turn));
        var reach = MathF.Pow(MathF.Pow(MathF.Abs(sin), Squareness) + MathF.Pow(MathF.Abs(cos), Squareness), -1 / Squareness);
        var point = reach * Radius * size * Rotations.Direction(angle);
        if (Fold > 0 && IsOverEdge(point)) point *= 1 - Sag * Fold;
        foreach (var (way, distance) in dents) point -= MathF.Max(0, Vector2.Dot(point, way) - distance * size) * way;
        return new SKPoint(point.X, point.Y);
    }

    private bool IsOverEdge(Vector2 point)
    {
        var place = Transform.Position2D + Rotations.Turn(point, Upright) * Transform.Scale.X;
        return Edges.Contains(place.X, place.Y);
    }

    private static SKPoint Between(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
