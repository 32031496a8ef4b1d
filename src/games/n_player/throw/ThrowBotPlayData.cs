namespace Corvane.NPlayers.Throw;

/// <summary>A throw that the computer considers.</summary>
/// <param name="throwAngle">In radians, counter-clockwise from the right.</param>
public readonly record struct ThrowBotPlayData(Vector2 launchPosition, Vector2 targetPosition, float throwForce, float throwAngle = 0)
{
    public Vector2 GetThrowVelocity() => throwForce * new Vector2(MathF.Cos(throwAngle), MathF.Sin(throwAngle));

    /// <summary>Where the ball is after some seconds, unless something stops it.</summary>
    public Vector2 GetPosition(float time) => launchPosition + time * GetThrowVelocity() + time * time / 2 * Physics2D.Gravity;
}
