using SkiaSharp;

namespace Engine;

/// <summary>A switch whose knob slides over. It belongs to the toggle that it lies on, or in.</summary>
public sealed class SwitchLook : Graphic
{
    private const float Width = 104;
    private const float Height = 60;
    private const float Lip = 6;
    private const float SlideTime = 0.12f;

    private Toggle toggle = null!;
    private float shown;

    protected internal override void OnCreated() => toggle = Owner.GetInParents<Toggle>()!;

    protected internal override void OnEnabled() => shown = toggle.IsOn ? 1 : 0;

    protected internal override void OnFrame()
    {
        var wanted = toggle.IsOn ? 1 : 0;
        if (shown == wanted) return;
        shown = Math.Clamp(shown + (toggle.IsOn ? 1 : -1) * Clock.RealDelta / SlideTime, 0, 1);
        Redraw();
    }

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        var track = Rect.Around(rect.Center, new Vector2(Width, Height)).ToSkia();
        canvas.DrawRoundRect(track, Height / 2, Height / 2, Fill(Color.Lerp(WidgetColors.Track, WidgetColors.Sun, shown)));
        var knob = new Vector2(rect.Center.X + (Width - Height) * (shown - 0.5f), rect.Center.Y);
        canvas.DrawCircle(knob.X, knob.Y - Lip / 2, Height / 2 - 7, Fill(Color.Lerp(WidgetColors.KnobLip, WidgetColors.SunLip, shown)));
        canvas.DrawCircle(knob.X, knob.Y + Lip / 2, Height / 2 - 7, Fill(WidgetColors.White));
    }
}
