/// <summary>A thing as a person sees it: where it was a reaction time ago.</summary>
internal sealed class Sight(SceneObject thing, Skill skill, Random random)
{
    /// <summary>Frames over which a person judges speed.</summary>
    private const int Glance = 4;

    private readonly int delay = (int)(skill.Reaction / Clock.FrameLength);
    private readonly Wander misjudgement = new(random, skill.Misjudges);
    private readonly List<Vector2> places = [];

    /// <summary>In the world.</summary>
    public Vector2 Place => places[Math.Max(0, places.Count - 1 - delay)];

    /// <summary>In units a second, as the person judges it.</summary>
    public Vector2 Speed
    {
        get
        {
            var speed = (Place - places[Math.Max(0, places.Count - 1 - delay - Glance)]) / (Glance * Clock.FrameLength);
            return speed + misjudgement.Now * speed.Length();
        }
    }

    /// <summary>Where the person expects it to be so many seconds from now, if nothing turns it aside.</summary>
    public Vector2 In(float seconds) => Place + Speed * (delay * Clock.FrameLength + seconds);

    /// <summary>Once a frame.</summary>
    public void Look()
    {
        misjudgement.Move();
        places.Add(thing.Transform.Position2D);
        if (places.Count > delay + Glance + 1) places.RemoveAt(0);
    }
}
