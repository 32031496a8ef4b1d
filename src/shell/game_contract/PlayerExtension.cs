using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Model;

public static class PlayerExtension
{
    public static Giocatore ToGiocatore(this Player player) => player switch
    {
        Player.RED => Giocatore.ROSSO,
        Player.BLUE => Giocatore.BLU,
        _ => throw new ArgumentException($"Invalid player: {player}"),
    };
}
