namespace Corvane.FerrowShared;

/// <summary>What a <see cref="JTouchable"/> tells of two fingers. "Changed" comes with every frame that goes on with it.</summary>
public sealed class GestureEvents
{
    public Action<Gesture>? onPinchBegin { get; set; }

    public Action<Gesture>? onPinchChanged { get; set; }

    public Action<Gesture>? onPanBegin { get; set; }

    public Action<Gesture>? onPanChanged { get; set; }

    public Action<Gesture>? onRotateBegin { get; set; }

    public Action<Gesture>? onRotateChanged { get; set; }
}
