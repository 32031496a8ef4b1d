namespace Corvane.NPlayers.Tennis;

/// <content>Where the ball will come to blue's racket.</content>
public sealed partial class BallTennis
{
    private float startingY;

    public int predictionSteps { get; set; } = 30;

    public float timeStep { get; set; } = 0.1f;

    /// <summary>The layers that it bounces off.</summary>
    public ulong whatToHit { get; set; }

    public Vector2 targetPosBlueSide { get; private set; }

    public void SimulatePath()
    {
        var velocity = Velocity;
        if (velocity.X <= 0)
        {
            targetPosBlueSide = targetPosBlueSide with { Y = startingY };
            return;
        }

        var place = Position;
        for (var step = 0; step < predictionSteps; step++)
        {
            if (CheckForWallCollision(place, out var normal, velocity)) velocity = Vector2.Reflect(velocity, normal) * new Vector2(1, body.Material!.Bounce);
            if (place.X >= game.bluePlayer.racketNet.Position.X)
            {
                targetPosBlueSide = place;
                return;
            }

            place += velocity * timeStep;
            velocity += Physics2D.Gravity * timeStep;
        }
    }

    private bool CheckForWallCollision(Vector2 position, out Vector2 normal, Vector2 velocity)
    {
        var hit = Physics2D.CircleCast(position, TennisTemplate.BallRadius, velocity, velocity.Length() * timeStep, whatToHit);
        normal = hit?.Normal ?? Vector2.Zero;
        return hit is not null;
    }
}
