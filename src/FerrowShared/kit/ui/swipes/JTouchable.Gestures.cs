namespace Corvane.FerrowShared;

/// <content>Tells pinches, pans and turns apart.</content>
public sealed partial class JTouchable
{
    private bool hasPinched;
    private bool hasPanned;
    private bool hasRotated;

    /// <summary>What the fingers do first is all that they do until one lifts.</summary>
    public bool allowOnlyOneGestureAtATime { get; set; }

    public float pinchDistanceThreshold { get; set; } = 0.03f;

    public float panDistanceThreshold { get; set; } = 0.02f;

    /// <summary>Fingers that come closer or part by more don't pan.</summary>
    public float touchesDistanceThresholdForPan { get; set; } = 1;

    /// <summary>In degrees.</summary>
    public float rotationThreshold { get; set; } = 4;

    /// <summary>By itself, a gesture begins with the second finger.</summary>
    public void CreateGesture(Tocco t1, Tocco t2) => BeginGesture(t1, t2);

    /// <summary>Ends it, though its fingers are down.</summary>
    public void DestroyGesture() => EndGesture(cancelled: false);

    public void CancelGesture() => EndGesture(cancelled: true);

    private void Follow(Gesture gesture)
    {
        gestureEvents.onGestureKeep?.Invoke(gesture);
        var spread = MathF.Abs(gesture.distanza - gesture.startDistance);
        var moved = Vector2.Distance(gesture.posizioneMediaScreen, gesture.posizioneMediaInizialeScreen);
        var turned = MathF.Abs(Rotations.Difference(gesture.rotazioneIniziale, gesture.rotazione));

        Tell(ref hasPinched, hasPanned || hasRotated, spread >= pinchDistanceThreshold, gesture.distanceChange != 0,
            gestureEvents.onPinchBegin, gestureEvents.onPinchChanged);
        Tell(ref hasPanned, hasPinched || hasRotated, moved >= panDistanceThreshold && spread < touchesDistanceThresholdForPan,
            gesture.deltaPosizioneScreen != Vector2.Zero, gestureEvents.onPanBegin, gestureEvents.onPanChanged);
        Tell(ref hasRotated, hasPinched || hasPanned, turned > rotationThreshold, gesture.deltaRotazione != 0,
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
