namespace Corvane.FerrowShared;

/// <summary>Lets through only presses that don't follow each other too fast. It belongs to its owner: a copy counts for itself.</summary>
public struct ButtonGuard
{
    private NullableTimerExAppPauses buttonPressTimer;

    /// <summary>True when the press counts; what was ignored doesn't delay the next one.</summary>
    public bool CanPressButton(float minTimeSinceLastPress = 0.3f)
    {
        // Before 0, the clock has begun anew since.
        if (buttonPressTimer is { IsNull: false, Seconds: >= 0 } && buttonPressTimer.Seconds < minTimeSinceLastPress)
        {
            Log.Info($"CanPressButton() - ignoring press as buttonPressTimer:{buttonPressTimer}");
            return false;
        }

        buttonPressTimer.Reset();
        return true;
    }

    public override readonly string ToString() => buttonPressTimer.ToString();
}
