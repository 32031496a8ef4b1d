using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Screens;

/// <summary>Offers an extra life for a watched ad.</summary>
public sealed class GameOverExtraLife : Component
{
    private Action<bool>? onCompletionCallback;

    internal LateButton Answers { get; set; } = null!;

    /// <summary>Calls back with whether an extra life was granted.</summary>
    public void Show(Action<bool> completionCallback)
    {
        if (Controller.Instance.closingGameScene) return;
        onCompletionCallback = completionCallback;
        Owner.Appari();
        Answers.RestAfterPlay();
    }

    /// <summary>Nobody is told any more, not even of an ad that is still running.</summary>
    public void Hide()
    {
        onCompletionCallback = null;
        Owner.Active = false;
    }

    /// <summary>The screen goes at once; the answer comes after the ad.</summary>
    public void OnSaveMeClick()
    {
        GameView.instance.ShowRewardedAd((success, _) => Answer(success));
        Owner.Active = false;
    }

    public void OnHomeClick()
    {
        Answer(false);
        Owner.Active = false;
    }

    private void Answer(bool granted)
    {
        var callback = onCompletionCallback;
        onCompletionCallback = null;
        callback?.Invoke(granted);
    }
}
