using SkiaSharp;

namespace Engine;

/// <summary>Shows which part of a scroll view's content is in view, along the longer side of its rectangle.</summary>
public sealed class ScrollBar : Graphic
{
    private const float StaysFor = 1;
    private const float FadeTime = 0.3f;

    private Vector2 lastPosition;
    private float restedFor = StaysFor + FadeTime;

    public ScrollView View { get; set; } = null!;

    /// <summary>Fades away when the content has rested for a while.</summary>
    public bool HidesAtRest { get; set; } = true;

    protected internal override void OnFrame()
    {
        if (!HidesAtRest) return;
        var position = View.NormalizedPosition;
        if (position != lastPosition) restedFor = 0;
        else if (restedFor < StaysFor + FadeTime) restedFor += Clock.RealDelta;
        else return;
        lastPosition = position;
        if (restedFor > StaysFor) Redraw();
    }

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        var alpha = HidesAtRest ? Math.Clamp((StaysFor + FadeTime - restedFor) / FadeTime, 0, 1) : 1;
        var share = View.VisibleShare;
        var upright = rect.Height > rect.Width;
        if (alpha == 0 || (upright ? share.Y : share.X) >= 1) return;
        var size = upright ? new Vector2(rect.Width, rect.Height * share.Y) : new Vector2(rect.Width * share.X, rect.Height);
        var start = rect.Min + (rect.Size - size) * Vector2.Clamp(View.NormalizedPosition, Vector2.Zero, Vector2.One);
        var radius = MathF.Min(size.X, size.Y) / 2;
        canvas.DrawRoundRect(new Rect(start.X, start.Y, size.X, size.Y).ToSkia(), radius, radius, Fill(Color.WithAlpha(Color.A * alpha)));
    }
}
