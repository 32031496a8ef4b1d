/// <summary>What a <see cref="Touchable"/> tells. Add handlers with "+=".</summary>
public sealed class EventiTocco
{
    /// <summary>A finger went down on the area.</summary>
    public Action<Tocco>? onPress { get; set; }

    /// <summary>A finger came over the area, by pressing it or by sliding.</summary>
    public Action<Tocco>? onEnter { get; set; }

    /// <summary>Every frame while a finger that pressed the area is down, wherever it is by now.</summary>
    public Action<Tocco>? onKeep { get; set; }

    public Action<Tocco>? onExit { get; set; }

    /// <summary>The finger is gone. Whoever lets something fly now asks first whether it <see cref="Tocco.wasTakenAway"/>.</summary>
    public Action<Tocco>? onRelease { get; set; }

    public Action<Tocco>? onTap { get; set; }

    /// <summary>Instead of the second tap.</summary>
    public Action<Tocco>? onDoubleTap { get; set; }

    public Action<Tocco>? onLongPress { get; set; }

    public Action<Tocco>? onSwipe { get; set; }

    public Action<Tocco>? onBeginDrag { get; set; }

    public Action<Tocco>? onDrag { get; set; }

    public Action<Tocco>? onEndDrag { get; set; }

    /// <summary>The game itself ended the touch, or switched the area off: no release follows.</summary>
    public Action<Tocco>? onCancel { get; set; }

    /// <summary>A second finger joined the first.</summary>
    public Action<Gesture>? onGestureBegin { get; set; }

    /// <summary>Every frame while both hold the area.</summary>
    public Action<Gesture>? onGestureKeep { get; set; }

    public Action<Gesture>? onGestureEnd { get; set; }

    /// <summary>The game itself ended it: no end follows.</summary>
    public Action<Gesture>? onGestureCancel { get; set; }
}
