namespace Corvane.NPlayers.DriveAhead;

public enum ButtonDirection
{
    Left = -1,
    Right = 1,
}
