namespace Corvane.Shared.NPlayers;

public enum GameFinishedState
{
    PLAYER_WIN = 0,
    BOT_WIN = 1,
    TIE = 2,
    SINGLE_WIN = 3,
    SINGLE_LOSE = 4,
    SINGLE_GAME_OVER = 5,
}
