/// <summary>Tells developers which ads were shown last.</summary>
public sealed class MenuLastShownAds : MenuInterfaccia
{
    public Label text { get; set; } = null!;

    public void Open()
    {
        canUseBackButton = false;
        text.Text = AdsManager.instance.DumpLastShownAds();
        Owner.Active = true;
    }

    public void OkPressed() => Owner.Active = false;
}
