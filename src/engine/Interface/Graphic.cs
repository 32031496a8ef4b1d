using SkiaSharp;

namespace Engine;

/// <summary>A visible part of a user interface. Derive it for a picture that must be computed.</summary>
public abstract class Graphic : Visible
{
    private static readonly SKPaint SharedPaint = new() { IsAntialias = true };

    /// <summary>What a picture covers that fills the window, however large that is.</summary>
    protected static Rect Everywhere { get; } = Rect.Around(Vector2.Zero, new Vector2(1e6f));

    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>Fingers meet it.</summary>
    public bool IsTouchTarget { get; set; } = true;

    /// <summary>How far it is pressed down, with everything on and below its object.</summary>
    internal float Sunk { get; set => Set(ref field, value); }

    /// <summary>How far a finger can press it down.</summary>
    internal virtual float Depth => 5;

    /// <summary>Draws into a canvas of the element's units, y up, with the pivot at the origin.</summary>
    protected internal abstract void Draw(SKCanvas canvas, Rect rect);

    /// <summary>What the picture may cover at most; outside the view it is not drawn.</summary>
    protected internal virtual Rect GetExtent(Rect rect) => rect.Grown(20 + MathF.Max(rect.Width, rect.Height) / 4);

    internal virtual bool IsHit(Vector2 local, Rect rect) => rect.Contains(local);

    /// <summary>A paint that fills with one colour, to be used at once.</summary>
    protected static SKPaint Fill(Color color)
    {
        SharedPaint.Shader = null;
        SharedPaint.Style = SKPaintStyle.Fill;
        SharedPaint.ColorF = color.ToSkia();
        return SharedPaint;
    }
}
