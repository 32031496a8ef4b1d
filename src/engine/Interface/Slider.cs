namespace Engine;

/// <summary>A value set by moving a knob. Without a graphic of its own, it draws its track; one that cannot be moved shows no knob.</summary>
public class Slider : Selectable
{
    private float value;
    private int? finger;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public float Value
    {
        get => value;
        set
        {
            if (SetQuietly(value)) Changed?.Invoke(Value);
        }
    }

    public event Action<float>? Changed;

    /// <summary>The finger let go.</summary>
    public event Action? Released;

    /// <summary>The value between its ends, 0 to 1.</summary>
    internal float Share => Max == Min ? 0 : (value - Min) / (Max - Min);

    /// <summary>Sets the value without telling anyone; false when it was that already.</summary>
    public bool SetQuietly(float value)
    {
        value = Math.Clamp(value, Min, Max);
        if (this.value == value) return false;
        this.value = value;
        Display.Invalidate();
        return true;
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (finger is not null || !IsInteractable) return;
        finger = pointer.PointerId;
        Follow(pointer);
    }

    public override void OnPointerMoved(PointerEvent pointer)
    {
        if (finger == pointer.PointerId) Follow(pointer);
    }

    public override void OnPointerUp(PointerEvent pointer, bool cancelled)
    {
        if (finger != pointer.PointerId) return;
        finger = null;
        Released?.Invoke();
    }

    protected internal override bool TakeArrow(MenuKey key)
    {
        if (key is not (MenuKey.Left or MenuKey.Right)) return false;
        Value += (Max - Min) * (key == MenuKey.Right ? 0.05f : -0.05f);
        Released?.Invoke();
        return true;
    }

    protected internal override void OnCreated()
    {
        if (Get<Graphic>() is null) Owner.Add<SliderLook>();
    }

    protected internal override void OnDisabled() => finger = null;

    private void Follow(PointerEvent pointer)
    {
        if (!this.Rect().TryScreenToLocal(pointer.Position, out var local)) return;
        var track = SliderLook.GetTrack(this.Rect().Rect);
        Value = float.Lerp(Min, Max, Math.Clamp((local.X - track.X) / track.Width, 0, 1));
    }
}
