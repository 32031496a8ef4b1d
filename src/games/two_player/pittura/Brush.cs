using SkiaSharp;

namespace Corvane.Lumira.Pittura;

/// <summary>The paint that a drum leaves from one frame to the next. Only the camera that paints the floor sees it.</summary>
public sealed class Brush : Renderer
{
    /// <summary>Thickness of what touches the floor, which is rounded.</summary>
    private const float Thickness = 0.2f;

    private static readonly SKPaint Paint = new() { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };

    private readonly SKPathBuilder outline = new();
    private (Vector2 Left, Vector2 Right) before;
    private (Vector2 Left, Vector2 Right) now;

    /// <summary>Length of the drum.</summary>
    public float Length { get; set; }

    public override Rect Bounds => Rect.Between(
        Vector2.Min(Vector2.Min(before.Left, before.Right), Vector2.Min(now.Left, now.Right)),
        Vector2.Max(Vector2.Max(before.Left, before.Right), Vector2.Max(now.Left, now.Right))).Grown(Width / 2);

    private float Width => Thickness * Transform.Scale.X;

    protected override void OnCreated() => before = now = Ends();

    protected override void OnLateFrame() => (before, now) = (now, Ends());

    protected override void Draw(in DrawContext context)
    {
        outline.MoveTo(before.Left.X, before.Left.Y);
        outline.LineTo(before.Right.X, before.Right.Y);
        outline.LineTo(now.Right.X, now.Right.Y);
        outline.LineTo(now.Left.X, now.Left.Y);
        outline.Close();
        using var path = outline.Detach();
        Paint.ColorF = new SKColorF(Color.R, Color.G, Color.B);
        Paint.StrokeWidth = Width;
        context.Canvas.DrawPath(path, Paint);
    }

    private (Vector2 Left, Vector2 Right) Ends()
    {
        var reach = new Vector3((Length - Thickness) / 2, 0, 0);
        return (Transform.ToWorld(-reach).ToVector2(), Transform.ToWorld(reach).ToVector2());
    }
}
