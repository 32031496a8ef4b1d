namespace Corvane.Lumira.GuardieLadri;

/// <summary>A plant's leaves, which stir when somebody brushes past them.</summary>
public sealed class Leaves : Component
{
    public Pendolo Sway { get; set; } = null!;

    public AudioClip RustleSound { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (Sway.isSwinging || !other.Owner.TryGet<Runner>(out _)) return;
        Sway.PlayOneShot();
        RustleSound.Play(randomPitch: 0.1f, volume: 0.35f);
    }
}
