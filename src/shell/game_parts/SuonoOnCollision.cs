/// <summary>Sounds when its object hits something, the louder the harder.</summary>
public sealed class SuonoOnCollision : Component
{
    private const float FullVolumeSpeed = 5;

    public List<AudioClip> suoni { get; set; } = [];

    /// <summary>Slower hits are silent.</summary>
    public float sogliaRumore { get; set; }

    public float randomPitch { get; set; } = 0.28f;

    protected override void OnCollisionStarted(Contact2D contact) => Hit(contact.RelativeVelocity.Length());

    protected override void OnCollisionStarted(Contact3D contact) => Hit(contact.RelativeVelocity.Length());

    private void Hit(float speed)
    {
        if (speed > sogliaRumore) AudioManager.Instance!.Play(suoni, randomPitch: randomPitch, volume: speed / FullVolumeSpeed);
    }
}
