namespace Corvane.NPlayers.BallHit;

/// <summary>
/// The water swirls round the ducks and into the goals, the faster the nearer they are, and takes the ball along. So it never
/// lies where nobody reaches it, and whoever gets it to the rival's end is about to score.
/// </summary>
public sealed class PoolCurrent : Component
{
    private Body2D body = null!;

    /// <summary>How far from the middle of the pool the goals are.</summary>
    public float End { get; set; }

    /// <summary>How strong the current is in a goal.</summary>
    public float Force { get; set; }

    /// <summary>How much of it goes round, the way the ducks turn.</summary>
    public float Swirl { get; set; }

    protected override void OnCreated() => body = Get<Body2D>()!;

    protected override void OnPhysicsStep()
    {
        var place = body.Position;
        var way = Vector2.Normalize(new Vector2(0, MathF.CopySign(End, place.Y)) - place);
        var force = Force * MathF.Abs(place.Y) / End;
        body.AddForce(force * (way + Swirl * new Vector2(way.Y, -way.X)));
    }
}
