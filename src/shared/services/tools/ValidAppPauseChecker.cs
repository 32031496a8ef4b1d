namespace Corvane.Shared;

/// <summary>Tells a pause notice from its repetition in the same frame.</summary>
public sealed class ValidAppPauseChecker
{
    private long frame = -1;
    private bool state;

    public bool IsValidAppPause(bool paused)
    {
        if (frame == Clock.Frame && state == paused) return false;
        frame = Clock.Frame;
        state = paused;
        return true;
    }
}
