/// <summary>Offers a premium game for a watched ad.</summary>
public sealed class MenuPremiumGame : MenuInterfaccia
{
    public bool successOperation => throw new NotImplementedException();

    public bool finishedOperation => throw new NotImplementedException();

    public void Open(Gioco gioco, bool playAgainTitleActive) => throw new NotImplementedException();

    public void SetButtonActions(Action watchAdAction) => throw new NotImplementedException();

    public void TriggerWatchedAdsOperation() => throw new NotImplementedException();

    public void TriggerFailedOperation() => throw new NotImplementedException();
}
