namespace Corvane.Lumira.Robot;

/// <summary>What is only screwed to a robot. With the last hit it flies off, and stays where it lands.</summary>
public sealed class LoosePart : Component
{
    /// <summary>From where it was to where it lands, as the robot sees it.</summary>
    public Vector2 Way { get; set; }

    /// <summary>Half of the mat on which it lands.</summary>
    public Vector2 Area { get; set; }

    /// <summary>In degrees.</summary>
    public float Turn { get; set; }

    public void FlyOff()
    {
        var goal = Transform.Position2D + Rotations.Turn(Way, Transform.Angle);
        Owner.FlyTo(Vector2.Clamp(goal, -Area, Area).ToVector3(), seconds: 0.7f, Turn, height: 2.4f, Flights.Thrown);
    }
}
