namespace Corvane.Shared.NPlayers;

/// <summary>RED2 and BLUE2 are the team mates of RED and BLUE.</summary>
public enum Player
{
    RED = 1,
    BLUE = 2,
    GREEN = 3,
    YELLOW = 4,
    RED2 = 5,
    BLUE2 = 6,
}
