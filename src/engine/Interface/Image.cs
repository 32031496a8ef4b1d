using SkiaSharp;

namespace Engine;

/// <summary>A picture or, without one, a rounded rectangle of plain colour.</summary>
public sealed class Image : Graphic
{
    private static readonly SKPathBuilder Wedge = new();

    private SKShader? shade;
    private (Rect, Color, Color) shadeFor;

    public Sprite? Sprite { get; set => Set(ref field, value); }

    /// <summary>The window need not wait for its picture, which appears as soon as it is ready.</summary>
    public bool ComesLater { get; set; }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepsAspect { get; set => Set(ref field, value); } = true;

    /// <summary>Radius of a plain rectangle's corners; at most half the shorter side counts.</summary>
    public float CornerRadius { get; set => Set(ref field, value); }

    /// <summary>Height and colour of the thick lip below a plain rectangle.</summary>
    public float LipHeight { get; set => Set(ref field, value); }

    public Color LipColor { get; set => Set(ref field, value); }

    /// <summary>Where the light falls on a plain rectangle, at its upper left; it passes into the colour.</summary>
    public Color? LightColor { get; set => Set(ref field, value); }

    /// <summary>A plain rectangle covers the whole window, beside the playfield, too.</summary>
    public bool FillsWindow { get; set => Set(ref field, value); }

    public FillMethod FillMethod { get; set => Set(ref field, value); }

    /// <summary>How much of it is drawn, 0 to 1.</summary>
    public float FillAmount { get; set => Set(ref field, value); } = 1;

    /// <summary>Where the filling starts: 0 left, bottom or top (radial); 1 the opposite side.</summary>
    public int FillOrigin { get; set => Set(ref field, value); }

    public bool FillClockwise { get; set => Set(ref field, value); } = true;

    internal override float Depth => LipHeight > 0 ? LipHeight : base.Depth;

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        if (Color.A <= 0) return;
        if (FillsWindow)
        {
            canvas.DrawPaint(Fill(Color));
            return;
        }

        if (FillMethod != FillMethod.None && FillAmount < 1)
        {
            if (FillAmount <= 0) return;
            ClipToFilling(canvas, rect);
        }

        if (Sprite is not null) Sprite.Draw(canvas, KeepsAspect ? Fit(Sprite.Size, rect) : rect, Color, mayMiss: ComesLater && !Display.WaitsForImages);
        else if (LipHeight == 0) DrawShape(canvas, rect, Color, LightColor);
        else DrawWithLip(canvas, rect);
    }

    protected internal override void OnDestroyed() => shade?.Dispose();

    protected internal override Rect GetExtent(Rect rect) =>
        FillsWindow ? Everywhere : rect with { Y = rect.Y - LipHeight, Height = rect.Height + LipHeight };

    internal override bool IsHit(Vector2 local, Rect rect) => GetExtent(rect).Contains(local);

    private static Rect Fit(Vector2 size, Rect rect)
    {
        var scale = MathF.Min(rect.Width / size.X, rect.Height / size.Y);
        return Rect.Around(rect.Center, size * scale);
    }

    private void DrawWithLip(SKCanvas canvas, Rect rect)
    {
        var faded = Color.A < 1;
        if (faded) Painter.BeginLayer(canvas, Color.A, GetExtent(rect).ToSkia());
        DrawShape(canvas, rect with { Y = rect.Y - LipHeight + Sunk }, LipColor, null);
        DrawShape(canvas, rect, Color.WithAlpha(1), LightColor);
        if (faded) canvas.Restore();
    }

    private void DrawShape(SKCanvas canvas, Rect rect, Color color, Color? light)
    {
        var paint = Fill(color);
        if (light is { } from) paint.Shader = GetShade(rect, from, color.WithAlpha(1));
        var radius = MathF.Min(CornerRadius, MathF.Min(rect.Width, rect.Height) / 2);
        canvas.DrawRoundRect(rect.ToSkia(), radius, radius, paint);
    }

    private SKShader GetShade(Rect rect, Color light, Color color)
    {
        if (shade is not null && shadeFor == (rect, light, color)) return shade;
        shadeFor = (rect, light, color);
        shade?.Dispose();
        shade = SKShader.CreateLinearGradient(
            new SKPoint(0.2f, 0), new SKPoint(0.7f, 1), [(SKColor)light.ToSkia(), (SKColor)color.ToSkia()], [0, 0.6f], SKShaderTileMode.Clamp,
            new SKMatrix(rect.Width, 0, rect.X, 0, -rect.Height, rect.Top, 0, 0, 1));
        return shade;
    }

    private void ClipToFilling(SKCanvas canvas, Rect rect)
    {
        rect = GetExtent(rect);
        if (FillMethod == FillMethod.Radial)
        {
            ClipToWedge(canvas, rect);
            return;
        }

        var part = FillMethod == FillMethod.Horizontal
            ? rect with { Width = rect.Width * FillAmount }
            : rect with { Height = rect.Height * FillAmount };
        if (FillOrigin == 1) part = part with { X = rect.Right - part.Width, Y = rect.Top - part.Height };
        canvas.ClipRect(part.ToSkia(), antialias: true);
    }

    private void ClipToWedge(SKCanvas canvas, Rect rect)
    {
        // Angles grow counter-clockwise here, because y points up.
        var start = FillOrigin == 1 ? -90 : 90;
        var around = Rect.Around(rect.Center, new Vector2(rect.Width + rect.Height)).ToSkia();
        Wedge.Reset();
        Wedge.MoveTo(around.MidX, around.MidY);
        Wedge.ArcTo(around, start, 360 * FillAmount * (FillClockwise ? -1 : 1), false);
        Wedge.Close();
        using var path = Wedge.Snapshot();
        canvas.ClipPath(path, antialias: true);
    }
}
