namespace Engine;

/// <summary>Is on or off. Without a graphic of its own, it looks like a switch.</summary>
public sealed class Toggle : Selectable
{
    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Display.Invalidate();
            Changed?.Invoke(value);
        }
    }

    public event Action<bool>? Changed;

    public override void OnClicked(PointerEvent pointer)
    {
        if (IsInteractable) Confirm();
    }

    protected internal override void Confirm() => IsOn = !IsOn;

    protected internal override void OnCreated()
    {
        if (Get<Graphic>() is null) Owner.Add<SwitchLook>();
    }
}
