namespace Corvane.Lumira.Traffico;

/// <summary>One of the three that a vehicle of the traffic can be: each is an instrument, and whoever bumps it plays it.</summary>
public sealed class VeicoloTraffico : Component
{
    public float Length { get; set; }

    public AudioClip Note { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>What flies out of it.</summary>
    public Particles Music { get; set; } = null!;

    public void Play()
    {
        Note.Play(randomPitch: 0.15f);
        Music.Play();
        Eyes.Show(Mood.Ouch);
    }
}
