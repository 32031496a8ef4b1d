/// <summary>Offers the ways in which the chosen game can be played.</summary>
public sealed class MenuGiocoSelezionato : MenuInterfaccia
{
    public static MenuGiocoSelezionato GetInstanceByGameInfo(Gioco gioco) => throw new NotImplementedException();

    public void Initialize(Gioco gioco) => throw new NotImplementedException();
}
