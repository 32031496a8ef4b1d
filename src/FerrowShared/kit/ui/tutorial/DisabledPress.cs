namespace Corvane.FerrowShared;

/// <summary>Hears of fingers on its object's button while that accepts none.</summary>
internal sealed class DisabledPress : Component, IPointerHandler
{
    public Action Pressed { get; set; } = () => { };

    void IPointerHandler.OnPointerDown(PointerEvent pointer)
    {
        if (Get<Button>() is { IsInteractable: false }) Pressed();
    }
}
