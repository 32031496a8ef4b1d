/// <summary>A loop that follows how fast its object moves, from silence to its full volume and from one pitch to another.</summary>
public sealed class MotorSound : Component
{
    private AudioSource source = null!;
    private Vector3 lastPlace;

    public AudioClip Sound { get; set; } = null!;

    /// <summary>Units a second at which it is loudest and highest.</summary>
    public float TopSpeed { get; set; } = 1;

    /// <summary>Units a second, for whoever drives without moving; else measured.</summary>
    public float? Speed { get; set; }

    /// <summary>At rest and at top speed.</summary>
    public (float Idle, float Top) Volume { get; set; } = (0, 1);

    /// <summary>At rest and at top speed.</summary>
    public (float Idle, float Top) Pitch { get; set; } = (1, 1);

    /// <summary>The share of what it lacks that it makes up for in a second.</summary>
    public float Quickness { get; set; } = 10;

    /// <summary>It falls silent, however fast it is.</summary>
    public bool IsOff { get; set; }

    protected override void OnCreated()
    {
        source = Owner.AddLoop(Sound, IsOff ? 0 : Volume.Idle);
        source.Pitch = Pitch.Idle;
        lastPlace = Transform.Position;
    }

    protected override void OnFrame()
    {
        var place = Transform.Position;
        var speed = Speed ?? Vector3.Distance(place, lastPlace) / Clock.FrameLength;
        lastPlace = place;
        var share = Math.Clamp(speed / TopSpeed, 0, 1);
        var step = MathF.Min(1, Quickness * Clock.Delta);
        source.Volume = float.Lerp(source.Volume, IsOff ? 0 : float.Lerp(Volume.Idle, Volume.Top, share), step);
        source.Pitch = float.Lerp(source.Pitch, float.Lerp(Pitch.Idle, Pitch.Top, share), step);
    }
}
