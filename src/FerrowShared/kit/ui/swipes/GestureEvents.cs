namespace Corvane.FerrowShared;

/// <summary>
/// What a <see cref="JTouchable"/> tells of two fingers. "Changed" comes with every frame that goes on with it, "keep" with every
/// frame. A gesture that is cancelled has no end.
/// </summary>
public sealed class GestureEvents
{
    public Action<Gesture>? onGestureBegin { get; set; }

    public Action<Gesture>? onGestureKeep { get; set; }

    public Action<Gesture>? onPinchBegin { get; set; }

    public Action<Gesture>? onPinchChanged { get; set; }

    public Action<Gesture>? onPanBegin { get; set; }

    public Action<Gesture>? onPanChanged { get; set; }

    public Action<Gesture>? onRotateBegin { get; set; }

    public Action<Gesture>? onRotateChanged { get; set; }

    public Action<Gesture>? onGestureEnd { get; set; }

    public Action<Gesture>? onGestureCancel { get; set; }
}
