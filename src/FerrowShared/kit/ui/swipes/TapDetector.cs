namespace Corvane.FerrowShared;

/// <summary>Recognises taps of the first finger on the screen. It has to be asked in every frame.</summary>
public sealed class TapDetector
{
    private readonly TimerExcludingAppPauses timeSinceTapStart = new();
    private int? fingerId;
    private bool ignoringThisTap = true;
    private Vector2 tapStartPos;

    /// <summary>Where a tap ended in this frame.</summary>
    /// <param name="ignoreIfOnUIElement">Taps that touch the user interface don't count.</param>
    /// <param name="maxMove">Pixels that the finger may move.</param>
    /// <param name="maxTime">Seconds that it may stay.</param>
    public Vector2? CheckForTap(bool ignoreIfOnUIElement, float maxMove, float maxTime)
    {
        var touches = InputUtil.touches;
        foreach (var touch in touches)
        {
            // The finger may have lifted while nobody asked.
            var isFree = touch.FingerId == fingerId || touches.All(other => other.FingerId != fingerId);
            if (touch.Phase == TouchPhase.Began && isFree) Begin(touch);
            if (touch.FingerId != fingerId) continue;
            ignoringThisTap |= touch.Phase == TouchPhase.Canceled
                || Vector2.Distance(tapStartPos, touch.Position) > maxMove
                || timeSinceTapStart.Seconds > maxTime
                || (ignoreIfOnUIElement && touch.IsOverUI());
            if (!touch.IsEndOrCancel()) continue;
            fingerId = null;
            if (!ignoringThisTap) return touch.Position;
        }

        return null;
    }

    private void Begin(Touch touch)
    {
        timeSinceTapStart.Reset();
        fingerId = touch.FingerId;
        ignoringThisTap = false;
        tapStartPos = touch.Position;
    }
}
