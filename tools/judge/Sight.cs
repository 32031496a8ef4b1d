/// <summary>A thing as a person sees it: where it was a reaction time ago.</summary>
internal sealed class Sight(SceneObject thing, Skill skill, Random random)
{
    /// <summary>Frames over which a person judges speed.</summary>
    private const int Glance = 4;

    private readonly int delay = (int)(skill.Reaction / Clock.FrameLength);
    private readonly Wander misjudgement = new(random, skill.Misjudges);
    private readonly List<(Vector2 Place, float Angle)> past = [];

    /// <summary>In the world.</summary>
    public Vector2 Place => Seen.Place;

    /// <summary>In units a second, as the person judges it.</summary>
    public Vector2 Speed
    {
        get
        {
            var speed = (Seen.Place - Before.Place) / (Glance * Clock.FrameLength);
            return speed + misjudgement.Now * speed.Length();
        }
    }

    /// <summary>In degrees a second.</summary>
    private float Spin => Rotations.Difference(Before.Angle, Seen.Angle) / (Glance * Clock.FrameLength) * (1 + misjudgement.Now.X);

    private (Vector2 Place, float Angle) Seen => past[Math.Max(0, past.Count - 1 - delay)];

    private (Vector2 Place, float Angle) Before => past[Math.Max(0, past.Count - 1 - delay - Glance)];

    /// <summary>Where the person expects it to be so many seconds from now, if nothing turns it aside.</summary>
    public Vector2 In(float seconds) => Place + Speed * (delay * Clock.FrameLength + seconds);

    /// <summary>How far the person expects it to be turned then.</summary>
    public float AngleIn(float seconds) => Seen.Angle + Spin * (delay * Clock.FrameLength + seconds);

    /// <summary>Once a frame.</summary>
    public void Look()
    {
        misjudgement.Move();
        past.Add((thing.Transform.Position2D, thing.Transform.Angle));
        if (past.Count > delay + Glance + 1) past.RemoveAt(0);
    }
}
