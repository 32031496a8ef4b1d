namespace Corvane.FerrowShared;

/// <summary>Lets through only presses that don't follow each other too fast. It belongs to its owner: a copy counts for itself.</summary>
public struct ButtonGuard
{
    private NullableTimerExAppPauses buttonPressTimer;

    /// <summary>True when the press counts; what was ignored doesn't delay the next one.</summary>
    public bool CanPressButton(float minTimeSinceLastPress = 0.3f)
    {
        var seconds = buttonPressTimer.GetSeconds(float.PositiveInfinity);
        if (seconds < 0)
        {
            Log.Warning($"CanPressButton() - seconds:{seconds} < 0, so resetting buttonPressTimer!");
            buttonPressTimer.Reset();
            return false;
        }

        if (seconds < minTimeSinceLastPress)
        {
            Log.Info($"CanPressButton() - ignoring press as buttonPressTimer:{buttonPressTimer}");
            return false;
        }

        buttonPressTimer.Reset();
        return true;
    }

    public override readonly string ToString() => buttonPressTimer.ToString();
}
