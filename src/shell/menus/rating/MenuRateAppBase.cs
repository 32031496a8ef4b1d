/// <summary>Asks whether the player likes the program. It comes and goes without the back key.</summary>
public abstract class MenuRateAppBase : MenuInterfaccia
{
    public virtual void Open() => Owner.Appari();

    public virtual void Close() => Owner.Scompari();

    public void LaterPressed() => Close();

    public void YesPressed()
    {
        RateApp.instance.rated = true;
        RateApp.instance.Save();
        SessionTracking.instance?.ActivateNoAdsInSession();
        Close();
        ApplicationUtil.RequestStoreReview();
    }

    public void DislikePressed()
    {
        RateApp.instance.disliked = true;
        RateApp.instance.Save();
        Close();
    }
}
