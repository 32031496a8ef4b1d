namespace Corvane.Lumira.Macchinina;

/// <summary>Stands on the brim and gives way a little to whoever drives into it.</summary>
public sealed class Obstacle : Component
{
    private const float SoftestHit = 0.6f;
    private const float Give = 1.15f;

    /// <summary>What is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    public AudioClip Sound { get; set; } = null!;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.RelativeVelocity.Length() < SoftestHit) return;
        TarselTween.Punch(Look, Give);
        Sound.Play(randomPitch: 0.1f, volume: 0.5f);
    }
}
