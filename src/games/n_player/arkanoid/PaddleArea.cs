namespace Corvane.NPlayers.Arkanoid;

/// <summary>Where a side's fingers steer its paddle.</summary>
public sealed class PaddleArea : Component, IPointerHandler
{
    public Action<PointerEvent>? pressed { get; set; }

    public Action<PointerEvent>? released { get; set; }

    public void OnPointerDown(PointerEvent pointer) => pressed?.Invoke(pointer);

    public void OnPointerUp(PointerEvent pointer, bool cancelled) => released?.Invoke(pointer);
}
