/// <summary>Sounds when its object hits something: the harder, the louder.</summary>
public sealed class HitSound : Component
{
    public AudioClip Clip { get; set; } = null!;

    /// <summary>Faster hits are no louder.</summary>
    public float LoudestSpeed { get; set; }

    protected override void OnCollisionStarted(Contact2D contact) => Clip.PlayHit(contact.RelativeVelocity.Length(), LoudestSpeed);

    protected override void OnCollisionStarted(Contact3D contact) => Clip.PlayHit(contact.RelativeVelocity.Length(), LoudestSpeed);
}
