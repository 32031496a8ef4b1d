namespace Corvane.FerrowShared;

/// <summary>
/// Follows one finger from frame to frame until it lifts. When fingers come or go, it keeps to the one that is nearest
/// to where the drag was. It has to be asked in every frame.
/// </summary>
public sealed class DragTracker
{
    private const float ClearlyFarther = 1.25f;

    private readonly bool avoidSwitchingFingers;
    private int fingerId;
    private Touch[]? prevTouches;
    private bool isStillDragging = true;
    private bool justPaused;
    private long lastFrameCount = Clock.Frame;

    public DragTracker(Touch touch, bool avoidSwitchingFingers = true, bool allowingStartWithNonTouchDown = false)
    {
        if (!allowingStartWithNonTouchDown) Enforce.Equal(touch.Phase, TouchPhase.Began);
        this.avoidSwitchingFingers = avoidSwitchingFingers;
        fingerId = touch.FingerId;
        LastTouch = touch;
    }

    public bool WasCanceled { get; private set; }

    public Touch LastTouch { get; private set; }

    public Vector2 LastPosition => LastTouch.Position;

    /// <summary>The fingers that touched down in this frame or, when asked for, are down.</summary>
    public static IEnumerable<Touch> GetBeganTouches(bool allowStartWithNonTouchDown = false) =>
        InputUtil.touches.Where(touch => touch.Phase == TouchPhase.Began || (allowStartWithNonTouchDown && !touch.IsEndOrCancel()));

    /// <summary>Moves on to this frame. False when the drag has ended, with the finger's last touch if there is one.</summary>
    public bool IsStillDragging(out Touch touch)
    {
        var touches = InputUtil.touches;
        if (justPaused)
        {
            justPaused = false;
            return Cancel(out touch);
        }

        Enforce.True(isStillDragging, "IsStillDragging shouldn't be being called after it returned false previously!");
        Enforce.LessThanOrEqual(
            Clock.Frame - 1, lastFrameCount, "Missed a frame - can't guarantee correct behaviour if not called every frame!");
        lastFrameCount = Clock.Frame;

        if (avoidSwitchingFingers && prevTouches is not null)
        {
            if (touches.Count > prevTouches.Length) fingerId = FindNearest(touches).FingerId;
            else if (touches.Count < prevTouches.Length)
            {
                if (touches.Count == 0)
                {
                    Log.Error("DragTracker.IsStillDragging() - #TOUCH_RED - No touches now, but didn't finish on previous frame?");
                    return Cancel(out touch);
                }

                var nearest = FindNearest(touches);
                if (IsOther(nearest, prevTouches)) return End(out touch);
                fingerId = nearest.FingerId;
            }
        }

        var own = touches.Where(candidate => candidate.FingerId == fingerId).ToList();
        if (!Enforce.Equal(own.Count, 1, () => $"finger:{fingerId}, isStillDragging:{isStillDragging}, touches:{touches.AsString()}"))
        {
            return End(out touch);
        }

        touch = LastTouch = own[0];
        WasCanceled |= touch.Phase == TouchPhase.Canceled;
        prevTouches = [.. touches];
        return isStillDragging = !touch.IsEndOrCancel();
    }

    /// <summary>What <see cref="IsStillDragging"/> said last.</summary>
    public bool WasStillDragging(out Vector2 lastPosition)
    {
        lastPosition = LastPosition;
        return isStillDragging;
    }

    public bool WasStillDragging(out Touch lastTouch)
    {
        lastTouch = LastTouch;
        return isStillDragging;
    }

    /// <summary>The drag ends with the next frame.</summary>
    public void GameIsAboutToPause() => justPaused = true;

    private Touch FindNearest(IEnumerable<Touch> touches) => touches.MinElement(touch => Vector2.Distance(touch.Position, LastPosition));

    /// <summary>The finger that is left was another one before: the followed one has lifted.</summary>
    private bool IsOther(Touch left, Touch[] before)
    {
        var own = DistanceTo(before.Where(touch => touch.FingerId == fingerId));
        var other = DistanceTo(before.Where(touch => touch.FingerId != fingerId));
        return own > other * ClearlyFarther;

        float DistanceTo(IEnumerable<Touch> touches) =>
            touches.Select(touch => Vector2.Distance(touch.Position, left.Position)).DefaultIfEmpty(float.MaxValue).Min();
    }

    private bool Cancel(out Touch touch)
    {
        WasCanceled = true;
        End(out touch);
        touch = touch with { Phase = TouchPhase.Canceled };
        return false;
    }

    private bool End(out Touch touch)
    {
        touch = default;
        return isStillDragging = false;
    }
}
