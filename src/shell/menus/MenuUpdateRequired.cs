/// <summary>Says that this version is no longer played. It cannot be closed.</summary>
public sealed class MenuUpdateRequired : MenuInterfaccia
{
    public void Open()
    {
        canUseBackButton = false;
        Owner.Active = true;
    }

    public void StorePressed() => ApplicationUtil.OpenURL(ServiceAddresses.Store);
}
