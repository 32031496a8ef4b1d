namespace Corvane.NPlayers.BallHit;

/// <summary>
/// At each end of the pool the water swirls round the duck and into the goal, and takes the ball along. So none lies where
/// nobody reaches it, and whoever gets it to the rival's end is about to score.
/// </summary>
public sealed class PoolCurrent : Component
{
    private Body2D body = null!;

    /// <summary>How far from the middle of the pool it begins.</summary>
    public float Start { get; set; }

    /// <summary>How far from the middle the goals are.</summary>
    public float End { get; set; }

    public float Force { get; set; }

    /// <summary>How much of it goes round, the way the ducks turn.</summary>
    public float Swirl { get; set; }

    protected override void OnCreated() => body = Get<Body2D>()!;

    protected override void OnPhysicsStep()
    {
        var place = body.Position;
        if (MathF.Abs(place.Y) < Start) return;
        var way = Vector2.Normalize(new Vector2(0, MathF.CopySign(End, place.Y)) - place);
        body.AddForce(Force * (way + Swirl * new Vector2(way.Y, -way.X)));
    }
}
