namespace Corvane.Lumira.Astronavi;

/// <summary>Twinkles where the next star will come, in a ring that runs out until then.</summary>
public sealed class Glimmer : Component
{
    private const float Volume = 0.4f;

    public Gauge Ring { get; set; } = null!;

    public AudioClip Sound { get; set; } = null!;

    public void Announce(Vector3 place, float seconds)
    {
        Transform.Position = place;
        Owner.Active = true;
        Ring.RunOut(seconds);
        Sound.Play(volume: Volume);
    }
}
