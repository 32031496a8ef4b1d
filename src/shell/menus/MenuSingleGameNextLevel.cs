/// <summary>
/// Derives a screen from MenuInterfaccia that is given its game through Initialize, apart from the
/// inherited Entra.
/// </summary>
public sealed class MenuSingleGameNextLevel : MenuInterfaccia
{
    public void Initialize(Gioco gioco) => throw new NotImplementedException();
}
