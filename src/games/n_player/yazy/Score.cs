namespace Corvane.NPlayers.Yazy;

/// <summary>The categories of the sheet. Each is entered once.</summary>
public enum Score
{
    ONES = 0,
    TWOS = 1,
    THREES = 2,
    FOURS = 3,
    FIVES = 4,
    SIXES = 5,
    EQUAL3 = 6,
    EQUAL4 = 7,
    FULLHOUSE = 8,
    STRAIGHT = 9,
    YAZY = 10,
}
