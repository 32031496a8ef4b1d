namespace Corvane.NPlayers.BallHit;

/// <summary>What the computer's duck means to do.</summary>
public enum StateName
{
    ShootOffAngle,
    Missing,
    ShootStraight,
}
