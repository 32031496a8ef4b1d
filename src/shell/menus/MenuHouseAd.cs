public sealed class MenuHouseAd : MenuInterfaccia
{
    public void Open(int countdown, Action callback) => throw new NotImplementedException();
}
