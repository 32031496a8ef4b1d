namespace Corvane.Lumira.Fishing;

/// <summary>
/// Turns the picture of a fish in love aside where others kiss the same lure: all swim to one point, and would look like one.
/// </summary>
public sealed class Fan : Component
{
    /// <summary>Fish that are nearer to each other lie over one another.</summary>
    private const float Crowd = 0.7f;

    /// <summary>Degrees from one fish to the next.</summary>
    private const float Gap = 42;

    private const float TurnTime = 0.25f;

    private float speed;

    public Pesce Fish { get; set; } = null!;

    /// <summary>How many fish it lies away from the middle.</summary>
    public float Place => Rotations.Difference(0, Transform.LocalAngle) / Gap;

    protected override void OnLateFrame()
    {
        if (!Fish.isPescato) Transform.LocalAngle = Approach.StepAngle(Transform.LocalAngle, FindAngle(), ref speed, TurnTime, Clock.Delta);
    }

    private float FindAngle()
    {
        if (!Fish.isAmmaliato) return 0;
        var (places, way) = (0, 1);
        foreach (var other in Fish.cannaDaPescaRossa.controller.Fish)
        {
            if (other == Fish) way = -1;
            else if (LiesOver(other)) places += way;
        }

        return places * Gap / 2;
    }

    private bool LiesOver(Pesce other) =>
        (other.isAmmaliato || other.isPescato) && Vector2.Distance(other.Transform.Position2D, Fish.Transform.Position2D) < Crowd;
}
