namespace Engine;

/// <summary>Until all these bodies lie still, but not for ever. Then whatever still moves is stopped.</summary>
/// <param name="speed">Slower ones count as still.</param>
/// <param name="atMost">Seconds for which one that never rests keeps the others waiting.</param>
/// <param name="rest">Seconds for which all have to be still.</param>
public sealed class Standstill(IReadOnlyList<Body2D> bodies, float speed, float atMost, float rest = 0) : Wait
{
    private double end;
    private double movedAt;

    protected internal override void Begin()
    {
        movedAt = Clock.NowExact;
        end = movedAt + atMost;
    }

    protected internal override bool IsOver()
    {
        var isStill = IsStill();
        if (!isStill) movedAt = Clock.NowExact;
        if (Clock.NowExact < end && (!isStill || Clock.NowExact < movedAt + rest)) return false;
        foreach (var body in bodies) body.Velocity = Vector2.Zero;
        return true;
    }

    private bool IsStill()
    {
        for (var i = 0; i < bodies.Count; i++)
        {
            if (bodies[i].Velocity.Length() > speed) return false;
        }

        return true;
    }
}
