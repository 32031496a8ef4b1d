/// <summary>Tells that the connection was lost.</summary>
public sealed class MenuOffline : MenuInterfaccia
{
    public Action? onCloseGameAction { get; set; }
}
