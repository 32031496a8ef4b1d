namespace Corvane.Lumira.Tank;

/// <summary>A house or a tree of cardboard. It gives way a little to a cork.</summary>
public sealed class Cover : Component
{
    private const float Give = 1.1f;

    /// <summary>What is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    public AudioClip Sound { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        TarselTween.Punch(Look, Give);
        Sound.Play(randomPitch: 0.1f, volume: 0.3f);
    }
}
