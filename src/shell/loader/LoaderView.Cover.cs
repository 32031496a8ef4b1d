using System.Collections;

namespace Corvane.Shared.Loader;

/// <content>The cover. Only its newest transition moves it and sets the state.</content>
public abstract partial class LoaderView
{
    private CoverState coverState = CoverState.Visible;
    private int newestTransition;

    public enum CoverState
    {
        Hidden = 0,
        FadingIn = 1,
        Visible = 2,
        FadingOut = -1,
    }

    public LoaderCover loaderCover { get; set; } = null!;

    /// <summary>Lets touches through while the cover leaves.</summary>
    public CanvasGroup loaderCoverCanvasGroup { get; set; } = null!;

    public CoverState GetCoverState() => coverState;

    /// <summary>Says what the cover does, for whoever moves it by other means.</summary>
    public void SetCoverState(CoverState state) => coverState = state;

    public void MarkCoverFadingIn() => SetCoverState(CoverState.FadingIn);

    public void MarkCoverFadingOut() => SetCoverState(CoverState.FadingOut);

    public void MarkCoverVisible() => SetCoverState(CoverState.Visible);

    public void MarkCoverHidden() => SetCoverState(CoverState.Hidden);

    /// <summary>Covered, or soon to be.</summary>
    public bool HasCover() => coverState is CoverState.FadingIn or CoverState.Visible;

    /// <param name="fadingDirection">1 while it fades in, -1 while it fades out.</param>
    public bool HasCover(out int fadingDirection)
    {
        fadingDirection = coverState is CoverState.FadingIn or CoverState.FadingOut ? (int)coverState : 0;
        return HasCover();
    }

    public void FadeInCover()
    {
        if (HasCover()) Refuse(nameof(FadeInCover));
        else Run(MoveCoverCo(CoverState.FadingIn, CoverState.Visible));
    }

    public void FadeOutCover()
    {
        if (!HasCover()) Refuse(nameof(FadeOutCover));
        else Run(MoveCoverCo(CoverState.FadingOut, CoverState.Hidden));
    }

    /// <summary>To be waited for. It ends early when another transition takes over.</summary>
    public IEnumerator FadeInCoverCo()
    {
        if (HasCover()) Refuse(nameof(FadeInCoverCo));
        else yield return MoveCoverCo(CoverState.FadingIn, CoverState.Visible);
    }

    public IEnumerator FadeOutCoverCo(bool ifAlreadyFadingOutWaitOnThisToComplete = false)
    {
        if (HasCover()) yield return MoveCoverCo(CoverState.FadingOut, CoverState.Hidden);
        else if (ifAlreadyFadingOutWaitOnThisToComplete) yield return Wait.While(() => coverState == CoverState.FadingOut);
        else Refuse(nameof(FadeOutCoverCo));
    }

    /// <summary>Covers or uncovers the screen at once.</summary>
    public void ShowCover(bool visible)
    {
        loaderCover.Closed = visible ? 1 : 0;
        CancelPendingCoverTransitions();
    }

    /// <summary>Leaves the cover as it is now.</summary>
    public void CancelPendingCoverTransitions()
    {
        newestTransition++;
        coverState = loaderCover.Closed > 0 ? CoverState.Visible : CoverState.Hidden;
        loaderCoverCanvasGroup.BlocksTouches = HasCover();
    }

    private void Refuse(string request)
    {
        var reason = HasCover() ? "visible / fading-in" : "hidden / fading-out";
        Log.Error($"{request}() - cover already {reason} - coverState: {coverState}");
    }

    private IEnumerator MoveCoverCo(CoverState moving, CoverState end)
    {
        var transition = ++newestTransition;
        coverState = moving;
        loaderCoverCanvasGroup.BlocksTouches = end == CoverState.Visible;
        while (loaderCover.MoveTowards(end == CoverState.Visible ? 1 : 0))
        {
            yield return null;
            if (transition != newestTransition) yield break;
        }

        coverState = end;
    }
}
