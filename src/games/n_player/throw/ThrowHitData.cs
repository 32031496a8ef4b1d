namespace Corvane.NPlayers.Throw;

/// <summary>What a snowball met first.</summary>
/// <param name="playerHit">None when it was not the opponent.</param>
/// <param name="snowballVelocityNormal">The direction in which it flew.</param>
/// <param name="hitSurfaceNormal">Points out of what it hit.</param>
public sealed record ThrowHitData(
    ThrowSnowball snowball,
    ThrowPlayer? playerHit,
    ThrowBodyPart? bodyPartHit,
    Vector2 snowballVelocityNormal,
    Vector2 hitPosition,
    Vector2 hitSurfaceNormal);
