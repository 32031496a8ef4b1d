namespace Engine;

/// <summary>Sinks into its lip while pressed and answers when the finger lifts on it.</summary>
public class Button : Selectable
{
    private const float SinkTime = 0.08f;

    private Graphic? face;
    private bool held;
    private bool sinking;
    private float sunk;

    /// <summary>May be replaced as a whole.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Stays sunk, as if there were nothing to press.</summary>
    public bool LiesFlat { get; set; }

    /// <summary>Does what a click does.</summary>
    public virtual void Click() => Clicked?.Invoke();

    /// <summary>Rises or lies flat without a movement.</summary>
    public void Settle()
    {
        sinking = false;
        sunk = LiesFlat ? 1 : 0;
        Sink(sunk);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (IsInteractable) held = sinking = true;
    }

    public override void OnPointerUp(PointerEvent pointer, bool cancelled) => held = false;

    public override void OnClicked(PointerEvent pointer)
    {
        if (IsInteractable) Click();
    }

    protected internal override void Confirm()
    {
        sinking = true;
        Click();
    }

    protected internal override void OnFrame()
    {
        sinking |= LiesFlat;
        if (!sinking && sunk == 0) return;
        sunk = Math.Clamp(sunk + (sinking ? 1 : -1) * Clock.RealDelta / SinkTime, 0, 1);

        // A short tap, too, is seen to press it down all the way.
        if (sunk == 1) sinking = held;
        Sink(sunk);
    }

    protected internal override void OnDisabled()
    {
        held = sinking = false;
        sunk = 0;
        Sink(0);
    }

    /// <summary>Shows how far it is pressed down, from 0 to 1.</summary>
    protected virtual void Sink(float share)
    {
        face ??= GetInChildren<Graphic>();
        if (face is not null) face.Sunk = share * face.Depth;
    }
}
