/// <summary>Thanks a player who is not happy for saying so.</summary>
public sealed class MenuDislikeFeedback : MenuInterfaccia
{
    public StringaTradotta stringa_ThanksForYourFeedback { get; set; } = new("Thank you for telling us!");

    public void Open() => Owner.Appari();

    public void Close() => Owner.Scompari();

    public void ClosePressed() => Close();

    public void SendPressed()
    {
        Close();
        controllerMenu!.OpenMenuToast(stringa_ThanksForYourFeedback);
    }
}
