namespace Corvane.NPlayers.ShootingGallery;

/// <summary>A fir tree. It shakes when a shot that hits nothing else goes through it.</summary>
public sealed class ShootingGalleryTree : Component
{
    private const float ShakeTime = 1;
    private const float ShakeAngle = 9;

    private static readonly Curve Shakes = Curve.Smooth((0, 0), (0.1f, 1), (0.25f, -0.8f), (0.45f, 0.5f), (0.65f, -0.3f), (0.85f, 0.1f), (1, 0));

    public SpriteRenderer Picture { get; set; } = null!;

    public Particles Needles { get; set; } = null!;

    public AudioClip Rustle { get; set; } = null!;

    public void ShakeAt(Vector2 shot)
    {
        if (!Picture.Bounds.Contains(shot)) return;
        TarselTween.Cancella(Owner);
        TarselTween.Valore(Owner, 0f, ShakeAngle, ShakeTime).SetCurvaAnimazione(Shakes).SetOnUpdate((float angle) => Transform.LocalAngle = angle);
        Needles.Play();
        Rustle.Play(volume: 0.6f, randomPitch: 0.05f);
    }
}
