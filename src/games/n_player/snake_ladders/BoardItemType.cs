namespace Corvane.NPlayers.SnakeLadders;

public enum BoardItemType
{
    Snake,
    Ladders,
}
