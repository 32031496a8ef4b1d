namespace Corvane.FerrowShared;

/// <summary>Holds one drag at a time and hands its finger on, frame by frame. It has to be asked in every frame.</summary>
public sealed class DragManager
{
    private DragTracker? dragTracker;

    /// <summary>The next finger that touches down starts nothing; one that is down already uses this up when it lifts.</summary>
    public bool IgnoreNextTouch { get; set; }

    public bool AlreadyDragging => dragTracker is not null;

    /// <summary>
    /// Offers each new finger until one is accepted, and from then on shows where that one is. At the end it shows the last
    /// touch that was seen.
    /// </summary>
    public void CheckForTouch(Func<Touch, bool> gotTouch, bool allowStartWithNonTouchDown = false)
    {
        if (dragTracker is null) Start(gotTouch, allowStartWithNonTouchDown);
        else if (dragTracker.IsStillDragging(out var touch)) gotTouch(touch);
        else End(dragTracker.LastTouch, gotTouch);
    }

    /// <summary>
    /// Does what <see cref="CheckForTouch"/> does, but at the end shows the touch of that frame: an empty one when the finger
    /// was lost.
    /// </summary>
    public void CheckForTouch2(Func<Touch, bool> gotTouch, bool allowStartWithNonTouchDown = false)
    {
        if (dragTracker is null) Start(gotTouch, allowStartWithNonTouchDown);
        else if (dragTracker.IsStillDragging(out var touch)) gotTouch(touch);
        else End(touch, gotTouch);
    }

    /// <summary>True when there is a finger to look at in this frame, accepted or not.</summary>
    public bool GetTouch(out Touch touch, Func<Touch, bool>? touchIsOk = null)
    {
        Touch? offered = null;
        CheckForTouch(candidate =>
        {
            offered = candidate;
            return touchIsOk?.Invoke(candidate) ?? true;
        });
        touch = offered.GetValueOrDefault();
        return offered is not null;
    }

    /// <summary>Drops the drag without showing a last touch.</summary>
    public void EndAnyDrag() => dragTracker = null;

    public void GameIsAboutToPause() => dragTracker?.GameIsAboutToPause();

    private void Start(Func<Touch, bool> gotTouch, bool allowStartWithNonTouchDown)
    {
        var began = false;
        foreach (var touch in DragTracker.GetBeganTouches(allowStartWithNonTouchDown))
        {
            began = true;
            if (IgnoreNextTouch)
            {
                IgnoreNextTouch = false;
                return;
            }

            if (!gotTouch(touch)) continue;
            dragTracker = new DragTracker(touch, allowingStartWithNonTouchDown: allowStartWithNonTouchDown);
            return;
        }

        if (!began && InputUtil.touches.Any(TouchExtensions.IsEndOrCancel)) IgnoreNextTouch = false;
    }

    private void End(Touch touch, Func<Touch, bool> gotTouch)
    {
        dragTracker = null;
        gotTouch(touch);
    }
}
