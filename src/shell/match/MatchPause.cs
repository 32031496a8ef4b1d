using System.Collections;

/// <summary>Stops a match while nobody can play it, and counts down before it goes on.</summary>
public sealed class MatchPause : Component
{
    private const float StepTime = 0.45f;

    private Sequence? countdown;

    /// <summary>Darkens the match while it stands still.</summary>
    public SceneObject cover { get; set; } = null!;

    /// <summary>What says that it stands still, then the countdown's.</summary>
    public SceneObject[] figures { get; set; } = [];

    /// <summary>Whoever comes back to an ad watches it first.</summary>
    private bool IsBehindAd => cover.Active && AdsManager.instance.graphicsDisabled;

    protected override void OnFrame()
    {
        var isAwaited = cover.Active && countdown is null;

        // Nobody has to be there for the end, and a match that hasn't begun counts down by itself, unless it's about to.
        if (cover.Active && !Controller.Instance.IsUndecided) GoOn();
        else if (!Devices.AreAttended || IsBehindAd) Stop();
        else if (isAwaited && Controller.Instance.cooldown.TimeLeft > 2 * StepTime) GoOn();
        else if (isAwaited) countdown = Run(GoOnCo());
    }

    protected override void OnAppPaused(bool paused)
    {
        if (paused) Stop();
    }

    private void Stop()
    {
        var isStopped = cover.Active && countdown is null;
        if (isStopped || !Controller.Instance.IsBeingPlayed) return;
        countdown?.Stop();
        countdown = null;
        Intermission.IsOn = true;
        cover.Active = true;
        Show(figures[0]);
    }

    private IEnumerator GoOnCo()
    {
        foreach (var figure in figures.Skip(1))
        {
            Show(figure);
            yield return Wait.RealSeconds(StepTime);
        }

        GoOn();
    }

    private void GoOn()
    {
        countdown?.Stop();
        countdown = null;
        Intermission.IsOn = false;
        cover.Active = false;
    }

    private void Show(SceneObject shown)
    {
        foreach (var figure in figures) figure.Active = false;
        shown.Appari();
    }
}
