namespace Corvane.Lumira.Robot;

/// <summary>What is only screwed to a robot. With the last hit it flies off, and stays where it lands.</summary>
public sealed class LoosePart : Component
{
    private const float Flight = 0.7f;

    /// <summary>What its size gains at the top of its flight, in times of that on the ground.</summary>
    private const float Growth = 1.4f;

    private Vector2 start;
    private Vector2 goal;
    private float startAngle;
    private float elapsed;

    /// <summary>From where it was to where it lands, as the robot sees it.</summary>
    public Vector2 Way { get; set; }

    /// <summary>Half of the mat on which it lands.</summary>
    public Vector2 Area { get; set; }

    /// <summary>In degrees.</summary>
    public float Turn { get; set; }

    public void FlyOff()
    {
        start = Transform.Position2D;
        startAngle = Transform.Angle;
        goal = Vector2.Clamp(start + Rotations.Turn(Way, startAngle), -Area, Area);
        Enabled = true;
    }

    protected override void OnFrame()
    {
        elapsed = MathF.Min(elapsed + Clock.Delta, Flight);
        var share = elapsed / Flight;
        Transform.Position2D = Vector2.Lerp(start, goal, share);
        Transform.Angle = startAngle + share * Turn;
        Transform.LocalScale = new Vector3(1 + Growth * 4 * share * (1 - share));
    }
}
