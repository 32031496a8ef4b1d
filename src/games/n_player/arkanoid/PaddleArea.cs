namespace Corvane.NPlayers.Arkanoid;

/// <summary>Where a side's fingers steer its paddle.</summary>
public sealed class PaddleArea : Component, IPointerHandler
{
    public Action<PointerEvent>? Pressed { get; set; }

    public Action<PointerEvent>? Released { get; set; }

    public void OnPointerDown(PointerEvent pointer) => Pressed?.Invoke(pointer);

    public void OnPointerUp(PointerEvent pointer, bool cancelled) => Released?.Invoke(pointer);
}
