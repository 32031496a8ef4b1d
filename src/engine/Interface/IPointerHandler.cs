namespace Engine;

/// <summary>
/// Told of fingers that go down on its object or, by bubbling, on a graphic below it that has no handler of its own.
/// The same finger's moves and release arrive wherever they happen. World sprites with 2D colliders are met, too, where no
/// graphic is in front.
/// </summary>
public interface IPointerHandler
{
    void OnPointerDown(PointerEvent pointer) { }

    void OnPointerMoved(PointerEvent pointer) { }

    /// <summary>Lifted, or taken away by a scroll view or the system.</summary>
    void OnPointerUp(PointerEvent pointer, bool cancelled) { }

    /// <summary>Lifted on the object where it went down, without having dragged.</summary>
    void OnClicked(PointerEvent pointer) { }
}
