/// <summary>Lets people tell others of the collection.</summary>
public sealed class Sharing : Component
{
    private static readonly StringaTradotta Copied = new("The address is copied. Send it to a friend!");

    /// <summary>Desktops have no common way to hand on an address, so it goes where people can paste it from.</summary>
    public void Share()
    {
        FirebaseWrapper.instance.ReportEvent("PulsanteSharePremuto");
        Services.Desktop.Copy(ServiceAddresses.Home);
        ControllerMenu.Instance!.OpenMenuToast(Copied);
    }
}
