using Corvane.Shared.NPlayers;

public static class GiocatoreExtension
{
    public static Player ToPlayer(this Giocatore giocatore) => giocatore.IsRosso() ? Player.RED : Player.BLUE;
}
