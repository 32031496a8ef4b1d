namespace Corvane.FerrowShared;

/// <summary>A <see cref="Touchable"/> that knows what two fingers mean: a pinch, a pan or a turn, as on a map.</summary>
public sealed class JTouchable : Touchable
{
    private bool hasPinched;
    private bool hasPanned;
    private bool hasRotated;
    private Vector2 initialMiddle;
    private Vector2 middle;
    private float turned;

    public JTouchable()
    {
        tocchiMassimiConsentiti = 2;
        eventiTocco.onGestureBegin += Begin;
        eventiTocco.onGestureKeep += Follow;
    }

    public GestureEvents gestureEvents { get; } = new();

    /// <summary>What the fingers do first is all that they do until one lifts.</summary>
    public bool allowOnlyOneGestureAtATime { get; set; }

    public float pinchDistanceThreshold { get; set; } = 0.03f;

    public float panDistanceThreshold { get; set; } = 0.02f;

    /// <summary>Fingers that come closer or part by more don't pan.</summary>
    public float touchesDistanceThresholdForPan { get; set; } = 1;

    /// <summary>In degrees.</summary>
    public float rotationThreshold { get; set; } = 4;

    private static Vector2 MiddleOf(Gesture gesture) => (gesture.firstTouch.posizioneScreen + gesture.secondTouch.posizioneScreen) / 2;

    private void Begin(Gesture gesture)
    {
        hasPinched = hasPanned = hasRotated = false;
        initialMiddle = middle = MiddleOf(gesture);
        turned = 0;
    }

    private void Follow(Gesture gesture)
    {
        var spread = MathF.Abs(gesture.distanza - gesture.startDistance);
        var formerMiddle = middle;
        middle = MiddleOf(gesture);
        turned += gesture.deltaRotazione;
        var pans = Vector2.Distance(middle, initialMiddle) >= panDistanceThreshold && spread < touchesDistanceThresholdForPan;

        Tell(ref hasPinched, hasPanned || hasRotated, spread >= pinchDistanceThreshold, gesture.distanceChange != 0,
            gestureEvents.onPinchBegin, gestureEvents.onPinchChanged);
        Tell(ref hasPanned, hasPinched || hasRotated, pans, middle != formerMiddle,
            gestureEvents.onPanBegin, gestureEvents.onPanChanged);
        Tell(ref hasRotated, hasPinched || hasPanned, MathF.Abs(turned) > rotationThreshold, gesture.deltaRotazione != 0,
            gestureEvents.onRotateBegin, gestureEvents.onRotateChanged);

        void Tell(ref bool started, bool otherStarted, bool starts, bool changed, Action<Gesture>? onBegin, Action<Gesture>? onChanged)
        {
            if (allowOnlyOneGestureAtATime && otherStarted) return;
            if (started && changed) onChanged?.Invoke(gesture);
            if (started || !starts) return;
            started = true;
            onBegin?.Invoke(gesture);
        }
    }
}
