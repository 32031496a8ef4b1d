/// <summary>Asks who plays the tournament.</summary>
public sealed class TournamentStart : MenuInterfaccia
{
    public override void Chiudi() => Tournament.instance.ReturnToMainMenu();
}
