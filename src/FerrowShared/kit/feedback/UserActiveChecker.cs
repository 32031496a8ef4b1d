namespace Corvane.FerrowShared;

/// <summary>
/// Says whether the person is busy with their fingers, so that nothing else should cover the screen now. It has to be
/// asked in every frame.
/// </summary>
/// <param name="threshold">Milliseconds after the last touch for which it still says so.</param>
public sealed class UserActiveChecker(int threshold = 2000)
{
    private NullableTimerExAppPauses timeSinceLastTouch;

    /// <summary>True also before the first touch.</summary>
    public bool IsActive()
    {
        if (InputUtil.touches.Count > 0) timeSinceLastTouch.Reset();
        return timeSinceLastTouch.GetMs() <= threshold;
    }
}
