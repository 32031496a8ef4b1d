public sealed class MenuUpdateRequired : MenuInterfaccia
{
    public void Open() => throw new NotImplementedException();
}
