using SkiaSharp;

/// <summary>Rings that spread over the whole window from the middle of its element, or from whoever has won: round for red, square for blue.</summary>
public sealed class Ripples : Graphic
{
    private const float SpreadTime = 0.32f;

    /// <summary>The share that is there from the first frame on: it covers what was there before.</summary>
    private const float AtOnce = 0.4f;

    private static readonly float[] Sizes = [640, 500, 372, 256];

    private float spread;

    public bool Square { get; set; }

    /// <summary>What they leave free.</summary>
    public FieldPicture? Picture { get; set; }

    /// <summary>The side from which they spread, beside the <see cref="Picture"/>.</summary>
    public Side? Winner { get; set; }

    /// <summary>The floor, then each ring from the largest to the smallest.</summary>
    public IReadOnlyList<Color> Colors { get; set; } = [];

    /// <summary>The rings of a side's, or nobody's, victory.</summary>
    public static IReadOnlyList<Color> From(ColorRamp ramp) =>
        [ramp.Shade, Color.Lerp(ramp.Shade, ramp.Base, 0.5f), ramp.Base, ramp.Light, Color.Lerp(ramp.Glint, Color.White, 0.25f)];

    protected override void OnEnabled() => spread = AtOnce;

    protected override void OnFrame()
    {
        if (spread == 1) return;
        spread = MathF.Min(1, spread + Clock.RealDelta / SpreadTime);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var grown = 1 - MathF.Pow(1 - spread, 3);
        var middle = Winner is { } winner && Picture is { } picture ? picture.HeadOf(winner) : rect.Center;
        Picture?.Spare(canvas);
        canvas.DrawPaint(Fill(Colors[0].WithAlpha(MathF.Min(1, grown * 1.5f)) * Color));
        for (var i = 0; i < Sizes.Length; i++)
        {
            var size = Sizes[i] * grown;
            var radius = Square ? size * 0.55f : size;
            canvas.DrawRoundRect(
                new SKRect(middle.X - size, middle.Y - size, middle.X + size, middle.Y + size),
                radius, radius, Fill(Colors[i + 1] * Color));
        }
    }

    protected override Rect GetExtent(Rect rect) => Everywhere;
}
