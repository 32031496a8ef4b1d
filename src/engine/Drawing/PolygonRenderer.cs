using SkiaSharp;

namespace Engine;

/// <summary>Fills outlines of any form with a flat colour, such as a hill that is shot to pieces.</summary>
public sealed class PolygonRenderer : Renderer
{
    private static readonly SKPaint Paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    private SKPath? path;

    /// <summary>In the object's own units, as a <see cref="PolygonCollider2D"/> takes them. To change them, set new ones.</summary>
    public IReadOnlyList<Vector2[]> Outlines
    {
        get;
        set
        {
            if (!Set(ref field, value)) return;
            path?.Dispose();
            path = null;
        }
    }
    = [];

    /// <summary>Width of the line along the outlines, half of it inside; 0 for none.</summary>
    public float EdgeWidth { get; set => Set(ref field, value); }

    public Color EdgeColor { get; set => Set(ref field, value); } = Color.Black;

    public override Rect Bounds
    {
        get
        {
            var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
            foreach (var outline in Outlines)
            {
                foreach (var point in outline) (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            }

            return min.X > max.X ? Rect.Around(Transform.Position2D, Vector2.Zero) : Transform.LocalToWorld.Around(Rect.Between(min, max).Grown(EdgeWidth / 2));
        }
    }

    protected internal override void Draw(in DrawContext context)
    {
        path ??= Engine.Outlines.ToPath(Outlines);
        context.Enter(Transform.LocalToWorld);
        Paint.IsStroke = false;
        Paint.ColorF = Color.ToSkia();
        context.Canvas.DrawPath(path, Paint);
        if (EdgeWidth > 0)
        {
            Paint.IsStroke = true;
            Paint.StrokeWidth = EdgeWidth;
            Paint.ColorF = EdgeColor.ToSkia();
            context.Canvas.DrawPath(path, Paint);
        }

        context.Canvas.Restore();
    }
}
