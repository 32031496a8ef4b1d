/// <summary>Asks whether the player enjoys the program before it asks for stars.</summary>
public sealed class MenuEnjoyApp : MenuInterfaccia
{
    public void Open() => Owner.Appari();

    public void Close() => Owner.Scompari();

    /// <summary>
    /// The result tells the caller whether the question was opened, so that it can go on at once
    /// when it was not.
    /// </summary>
    public bool OpenIfTriggered()
    {
        var triggered = RateApp.instance.Trigger();
        if (triggered) Open();
        return triggered;
    }

    public void YesPressed()
    {
        Close();
        controllerMenu!.menuRateAppV5.Open();
    }

    public void NoPressed()
    {
        // The answer is saved before the next popup opens, so it holds even if that one is closed
        // without a reply.
        RateApp.instance.disliked = true;
        RateApp.instance.Save();
        Close();
        controllerMenu!.menuDislikeFeedback.Open();
    }
}
