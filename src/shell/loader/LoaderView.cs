using System.Collections;

namespace Corvane.Shared.Loader;

/// <summary>The cover that hides the screen during start-up and between menu and match.</summary>
public abstract class LoaderView : Component
{
    public static LoaderView instance { get; protected set; } = null!;

    public IEnumerator FadeInCoverCo() => throw new NotImplementedException();

    public IEnumerator FadeOutCoverCo(bool ifAlreadyFadingOutWaitOnThisToComplete = false) => throw new NotImplementedException();

    public void ShowCover(bool visible) => throw new NotImplementedException();
}
