/// <summary>Tells of one of our games outside this collection.</summary>
public sealed class MenuOtherGame : MenuInterfaccia
{
    public void Open() => Entra();

    public override void Chiudi() => Esci();
}
