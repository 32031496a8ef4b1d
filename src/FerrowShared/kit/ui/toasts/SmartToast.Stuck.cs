/*
 * Watches for idleness in every frame and, after long enough, reports a confused event, leaving
 * the final decision to OnConfusedInputEvent. Three timers must all run out: since a touch, a
 * correct input and the level's start. Earlier shows lengthen the first two waits.
 */
namespace Corvane.FerrowShared;

/// <content>Comes to those who have done nothing for a while.</content>
public sealed partial class SmartToast
{
    private TimerExcludingAppPauses? timeSinceLastTap;
    private TimerExcludingAppPauses? timeSinceLastGoodTap;
    private TimerExcludingAppPauses? timeSinceLevelStart;
    /// <summary>
    /// Stays set until a correct input; a mere touch doesn't clear it.
    /// </summary>
    private bool stuckShownAlreadySinceLastInput;

    public void OnCorrectInputForStuckConsideration()
    {
        timeSinceLastGoodTap = new TimerExcludingAppPauses();
        stuckShownAlreadySinceLastInput = false;
    }

    public void OnLevelStartForStuckConsideration() => timeSinceLevelStart = new TimerExcludingAppPauses();

    /// <summary>To be called in every frame.</summary>
    /// <param name="stucknessFactor">The higher, the sooner the toast comes; at -1 it doesn't.</param>
    public void OnTickForStuckConsideration(float stucknessFactor)
    {
        timeSinceLastTap ??= new TimerExcludingAppPauses();
        timeSinceLevelStart ??= new TimerExcludingAppPauses();
        if (InputUtil.touches.Count > 0) timeSinceLastTap.Reset();
        if (stucknessFactor <= -1) return;

        var eagerness = stucknessFactor - 0.35f * (NumShows + Toast.ShowsThisGame) - 0.2f * Toast.ShowsThisGame;
        if (stuckShownAlreadySinceLastInput) eagerness -= 0.3f;
        // With factor 0 and no shows, patience is 1: 7.5 seconds without touch and 16 without
        // correct input.
        var patience = 1 - eagerness;
        if (timeSinceLastTap.Ms <= (patience * 0.5f + 1) * 5000) return;
        // Before any correct input the timer is null, the comparison is false, and this wait is
        // skipped.
        if (timeSinceLastGoodTap?.Ms <= (patience + 1) * 8000) return;
        if (timeSinceLevelStart.Ms <= 13500) return;

        OnConfusedInputEvent(allowFinalCaseAfterCorrectEvents: false, onChoseToShow: () => stuckShownAlreadySinceLastInput = true);
        // Restarts the waits even if the toast declines, or the event would recur every frame.
        timeSinceLastGoodTap?.Reset();
        timeSinceLastTap.Reset();
    }
}
