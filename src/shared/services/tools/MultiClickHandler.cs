namespace Corvane.Shared;

/// <summary>Counts quick clicks.</summary>
public sealed class MultiClickHandler(int clicksToTrigger, float clickTimeout)
{
    private int clicks;
    private double lastClickAt;

    /// <summary>True when this click completes the number, which then starts anew.</summary>
    public bool TriggersOnClick()
    {
        if (Clock.RealNowExact - lastClickAt > clickTimeout) clicks = 0;
        lastClickAt = Clock.RealNowExact;
        clicks++;
        if (clicks < clicksToTrigger) return false;
        clicks = 0;
        return true;
    }
}
