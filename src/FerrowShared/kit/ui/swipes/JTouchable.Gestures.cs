namespace Corvane.FerrowShared;

/// <content>Tells pinches, pans and turns apart.</content>
public sealed partial class JTouchable
{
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

        if (Begins(gesture.hasPinched, gesture.hasPanned || gesture.hasRotated, spread >= pinchDistanceThreshold,
            gesture.distanceChange != 0, gestureEvents.onPinchChanged))
        {
            gesture.hasPinched = true;
            gestureEvents.onPinchBegin?.Invoke(gesture);
        }

        if (Begins(gesture.hasPanned, gesture.hasPinched || gesture.hasRotated, moved >= panDistanceThreshold && spread < touchesDistanceThresholdForPan,
            gesture.deltaPosizioneScreen != Vector2.Zero, gestureEvents.onPanChanged))
        {
            gesture.hasPanned = true;
            gestureEvents.onPanBegin?.Invoke(gesture);
        }

        if (Begins(gesture.hasRotated, gesture.hasPinched || gesture.hasPanned, turned > rotationThreshold,
            gesture.deltaRotazione != 0, gestureEvents.onRotateChanged))
        {
            gesture.hasRotated = true;
            gestureEvents.onRotateBegin?.Invoke(gesture);
        }

        bool Begins(bool hasBegun, bool hasOther, bool isFarEnough, bool changed, Action<Gesture>? onChanged)
        {
            if (allowOnlyOneGestureAtATime && hasOther) return false;
            if (hasBegun && changed) onChanged?.Invoke(gesture);
            return !hasBegun && isFarEnough;
        }
    }
}
