namespace Corvane.Lumira.TapMatch;

/// <summary>Asks whether a lost level should go on.</summary>
public sealed class TapMatchGameOver : Component
{
    private const float SecondsBetweenPresses = 1;
    private const float PauseBeforeAd = 0.3f;

    private float lastPressed;
    private bool closing;

    public Transizione transizione { get; set; } = null!;

    public LateButton Answers { get; set; } = null!;

    public void Open()
    {
        closing = false;
        transizione.Appari();
        Answers.RestAfterPlay();
    }

    public void Close()
    {
        if (closing) return;
        closing = true;
        Owner.Active = false;
    }

    /// <summary>Gives up.</summary>
    public void ClosePressed()
    {
        Close();
        TapMatchController.instance!.GiveUp();
    }

    /// <summary>Goes on, for an advertisement.</summary>
    public void SaveMePressed()
    {
        if (Clock.PlayNow < lastPressed + SecondsBetweenPresses)
        {
            Log.Info("Preventing fast click on SaveMe");
            return;
        }

        lastPressed = Clock.PlayNow;
        var gameView = TapMatchController.gameView;
        if (gameView.IsRewardedAdReady())
        {
            ThreadUtil.CallLater(this, PauseBeforeAd, () => gameView.ShowRewardedAd((success, _) =>
            {
                if (success) Continue();
            }));
        }
        else
        {
            gameView.ShowHouseAd(10, Continue);
        }
    }

    /// <summary>Not for a match that was given up meanwhile.</summary>
    private void Continue()
    {
        if (closing || Destroyed) return;
        Close();
        TapMatchController.instance!.Continue();
    }
}
