/// <summary>Offers a premium game for a watched ad. The back key leaves it open.</summary>
public sealed class MenuPremiumGame : MenuInterfaccia
{
    private Action? watchAdAction;

    public Image gameImage { get; set; } = null!;

    public Label gameTitle { get; set; } = null!;

    /// <summary>The heading for a game that was played before.</summary>
    public SceneObject playAgainTitle { get; set; } = null!;

    public bool watchedAds { get; private set; }

    public bool failedOperation { get; private set; }

    public bool closedOperation { get; private set; }

    public bool successOperation => watchedAds;

    /// <summary>
    /// True as soon as one of the three outcomes is set. Pressing the watch button sets none of
    /// them, so this stays false until a Trigger method reports how the ad went.
    /// </summary>
    public bool finishedOperation => watchedAds || failedOperation || closedOperation;

    public void Open(Gioco gioco, bool playAgainTitleActive)
    {
        // The outcomes of the last offer are cleared before the popup enters, or the new offer
        // would count as finished at once.
        watchedAds = failedOperation = closedOperation = false;
        playAgainTitle.Active = playAgainTitleActive;
        gameImage.Sprite = gioco.immagineHeader;
        gameTitle.Text = gioco.nome.GetStringaTradotta();
        Entra();
    }

    /// <summary>
    /// Open doesn't clear the action, so it serves later offers too until another one is set.
    /// </summary>
    public void SetButtonActions(Action watchAdAction) => this.watchAdAction = watchAdAction;

    public void WatchPressed()
    {
        if (watchAdAction is null) Log.Error("Premium Game Popup: WATCH ADS ACTION NULL");
        else watchAdAction();
        Esci();
    }

    public void ClosePressed()
    {
        Esci();
        closedOperation = true;
    }

    public void TriggerWatchedAdsOperation()
    {
        watchedAds = true;
        Esci();
    }

    public void TriggerFailedOperation()
    {
        failedOperation = true;
        Esci();
    }
}
