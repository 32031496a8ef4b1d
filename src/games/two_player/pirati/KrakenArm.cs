namespace Corvane.Lumira.Pirati;

/// <summary>An arm that holds a cannon.</summary>
public sealed class KrakenArm : Component
{
    private const float Recoil = 0.35f;
    private const float RecoilTime = 0.3f;

    public Transform Muzzle { get; set; } = null!;

    /// <summary>Where it fires to.</summary>
    public Vector2 Way { get; set; }

    public SceneObject Look { get; set; } = null!;

    public Particles Smoke { get; set; } = null!;

    public AudioClip suonoCannone { get; set; } = null!;

    public void Fire()
    {
        suonoCannone.Play(randomPitch: 0.05f);
        Smoke.Play();
        TarselTween.Salta(Look, (-Recoil * Way).ToVector3(), RecoilTime).SetLocalCoordinate();
    }
}
