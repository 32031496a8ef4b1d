namespace Corvane.FerrowShared;

/// <summary>
/// Says whether the person is busy with their fingers, so that nothing else should cover the screen now. It has to be
/// asked in every frame.
/// </summary>
/// <param name="threshold">Milliseconds after the last touch for which it still says so.</param>
public sealed class UserActiveChecker(int threshold = 2000)
{
    private const float LongestTouch = 40;

    private readonly TimerExcludingAppPauses timeSinceLastTouch = new();
    private bool hadAnyTouch;
    private bool lastTouchWasTouchEnded;

    /// <summary>True also before the first touch has ended.</summary>
    public bool IsActive()
    {
        var touches = InputUtil.touches;
        var result = touches.Count > 0 || !lastTouchWasTouchEnded || timeSinceLastTouch.Ms <= threshold;
        if (touches.Count > 0)
        {
            hadAnyTouch = true;
            timeSinceLastTouch.Reset();
            lastTouchWasTouchEnded = touches[^1].Phase == TouchPhase.Ended;
        }

        if (hadAnyTouch && !lastTouchWasTouchEnded && timeSinceLastTouch.Seconds > LongestTouch)
        {
            Log.Warning(
                "UserActiveChecker #INTERSTITIAL- >40s since last touch, but lastTouchWasTouchEnded false - setting it to true...");
            lastTouchWasTouchEnded = true;
        }

        return result;
    }
}
