/// <summary>A slider with three places. Its knob follows the finger softly and settles on the nearest of them.</summary>
public sealed class DifficultySlider : Slider
{
    private const float SliderVelocity = 15;
    private const float ReachedDistance = 0.01f;

    private int? finger;

    public event Action? OnSliderPressed;

    public event Action? OnSliderReleased;

    /// <summary>What the confirming key does: whoever has chosen wants to play.</summary>
    public Action? Confirmed { get; set; }

    /// <summary>Where the knob goes; it may not have arrived yet.</summary>
    public float TargetValue { get; private set; }

    /// <summary>The way of the knob's middle is as long as its parent is wide.</summary>
    public RectTransform Knob { get; set; } = null!;

    /// <summary>0, 0.5 or 1.</summary>
    public static float GetDifficultyStaticValue(float value) => value < 0.333f ? 0 : value > 0.666f ? 1 : 0.5f;

    /// <summary>Puts the knob there at once.</summary>
    public void Place(float value)
    {
        TargetValue = value;
        SetQuietly(value);
        PlaceKnob();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (finger is not null || !IsInteractable) return;
        finger = pointer.PointerId;
        OnPointerMoved(pointer);
        OnSliderPressed?.Invoke();
    }

    public override void OnPointerMoved(PointerEvent pointer)
    {
        var track = (RectTransform)Knob.Parent!;
        if (finger != pointer.PointerId || !track.TryScreenToLocal(pointer.Position, out var local)) return;
        TargetValue = Math.Clamp((local.X - track.Rect.X) / track.Rect.Width, 0, 1);
    }

    public override void OnPointerUp(PointerEvent pointer, bool cancelled)
    {
        if (finger == pointer.PointerId) LetGo();
    }

    protected override void Confirm() => Confirmed?.Invoke();

    protected override bool TakeArrow(MenuKey key)
    {
        if (key is not (MenuKey.Left or MenuKey.Right)) return false;
        TargetValue = Math.Clamp(GetDifficultyStaticValue(TargetValue) + (key == MenuKey.Right ? 0.5f : -0.5f), 0, 1);
        return true;
    }

    protected override void OnFrame()
    {
        if (Value == TargetValue) return;
        var next = float.Lerp(Value, TargetValue, Math.Clamp(Clock.RealDelta * SliderVelocity, 0, 1));
        SetQuietly(MathF.Abs(TargetValue - next) <= ReachedDistance ? TargetValue : next);
        PlaceKnob();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (finger is not null) LetGo();
    }

    private void LetGo()
    {
        finger = null;
        TargetValue = GetDifficultyStaticValue(TargetValue);
        OnSliderReleased?.Invoke();
    }

    private void PlaceKnob() => Knob.AnchorMin = Knob.AnchorMax = new Vector2(Value, 0.5f);
}
