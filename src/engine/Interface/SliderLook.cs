using SkiaSharp;

namespace Engine;

/// <summary>A slider's track, filled up to its knob.</summary>
internal sealed class SliderLook : Graphic
{
    private const float KnobRadius = 26;
    private const float KnobLip = 6;
    private const float Thickness = 16;

    private Slider slider = null!;

    /// <summary>The way of the knob's centre.</summary>
    public static Rect GetTrack(Rect rect) =>
        new(rect.X + KnobRadius, rect.Center.Y - Thickness / 2, MathF.Max(1, rect.Width - 2 * KnobRadius), Thickness);

    protected internal override void OnCreated() => slider = Get<Slider>()!;

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        var track = GetTrack(rect);
        var filled = track with { Width = track.Width * slider.Share };
        canvas.DrawRoundRect(track.ToSkia(), Thickness / 2, Thickness / 2, Fill(WidgetColors.Track));
        canvas.DrawRoundRect(filled.ToSkia(), Thickness / 2, Thickness / 2, Fill(WidgetColors.Sun));
        if (!slider.Interactable) return;
        canvas.DrawCircle(filled.Right, track.Center.Y - KnobLip, KnobRadius, Fill(WidgetColors.KnobLip));
        canvas.DrawCircle(filled.Right, track.Center.Y, KnobRadius, Fill(WidgetColors.White));
    }
}
