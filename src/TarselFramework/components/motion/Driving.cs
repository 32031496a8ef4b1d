/// <summary>Moves bodies as a stick says. To be called once a physics step.</summary>
public static class Driving
{
    /// <summary>Pushes the body, and slows it down to its top speed where something made it faster.</summary>
    /// <param name="direction">Its length is the share of the force.</param>
    public static void Drive(this Body2D body, Vector2 direction, float force, float topSpeed)
    {
        body.AddForce(force * direction);
        var speed = body.Velocity.Length();
        if (speed > topSpeed) body.Velocity *= topSpeed / speed;
    }

    /// <summary>Turns the body's upper side towards a direction, by a share of what is missing. Without a direction it stays.</summary>
    public static void TurnTowards(this Body2D body, Vector2 direction, float share)
    {
        if (direction == Vector2.Zero) return;
        body.Angle += share * Rotations.Difference(body.Angle, Rotations.Of(direction) - 90);
    }
}
