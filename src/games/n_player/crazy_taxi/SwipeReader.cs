namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Turns what a side's finger does into jumps and lane changes, also several without lifting it.</summary>
public sealed class SwipeReader(CrazyTaxiEntity car)
{
    private int finger;
    private Vector2? startTouch;

    /// <summary>Lane changes since the last jump, or since the finger went down.</summary>
    public int InputsInSequence { get; private set; }

    public void Read(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
        {
            (finger, startTouch) = (touch.FingerId, touch.Position);
            return;
        }

        if (startTouch is not { } start || touch.FingerId != finger) return;

        // A quick flick still moves while it ends.
        if (touch.Phase != TouchPhase.Canceled) Follow(touch.Position, touch.Position - start);
        if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled) (startTouch, InputsInSequence) = (null, 0);
    }

    private void Follow(Vector2 position, Vector2 way)
    {
        var settings = car.controller.settings;
        way = Screen.Upright(way);
        if (way.Y > settings.swipeUpThreshold)
        {
            car.Jump();
            (startTouch, InputsInSequence) = (position, 0);
        }
        else if (-way.Y > settings.swipeDownThreshold)
        {
            // Only the way up is measured anew.
            startTouch = Screen.IsLying ? startTouch!.Value with { X = position.X } : startTouch!.Value with { Y = position.Y };
        }
        else if (MathF.Abs(way.X) > settings.horizontalSwipeThreshold)
        {
            car.ChangeLane(isMovingLeft: way.X < 0);
            startTouch = position;
            InputsInSequence++;
        }
    }
}
