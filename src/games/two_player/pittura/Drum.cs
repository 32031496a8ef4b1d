using SkiaSharp;

namespace Corvane.Lumira.Pittura;

/// <summary>The turning drum of a roller: stripes that wander over it.</summary>
public sealed class Drum : Component
{
    private const int Steps = 8;
    private const float Length = 208;
    private const float Thickness = 82;
    private const float Corner = 34;
    private const float StripeDistance = 44;
    private const float StripeWidth = 17;
    private const float Slant = 20;

    private Sprite[] steps = [];
    private float turned;

    /// <summary>Stripes that pass in a second.</summary>
    public float Velocita { get; set; }

    public Color Color { get; set; }

    public SpriteRenderer Stripes { get; set; } = null!;

    protected override void OnCreated()
    {
        steps = [.. Enumerable.Range(0, Steps).Select(step => Sprite.FromDrawing(
            Length, Thickness, canvas => Draw(canvas, StripeDistance * step / Steps), Owner.PixelsPerUnit()))];
        Stripes.Sprite = steps[0];
    }

    protected override void OnFrame()
    {
        turned = (turned + Velocita * Clock.Delta) % 1;
        Stripes.Sprite = steps[(int)(turned * Steps)];
    }

    private void Draw(SKCanvas canvas, float shift)
    {
        using var stripe = new SKPaint { ColorF = new SKColorF(Color.R, Color.G, Color.B), StrokeWidth = StripeWidth, IsStroke = true, IsAntialias = true };
        using var outline = new SKRoundRect(new SKRect(0, 0, Length, Thickness), Corner);
        canvas.ClipRoundRect(outline, antialias: true);
        for (var x = shift - StripeDistance; x < Length + StripeDistance; x += StripeDistance)
        {
            canvas.DrawLine(x - Slant, -Slant, x + Slant, Thickness + Slant, stripe);
        }
    }
}
