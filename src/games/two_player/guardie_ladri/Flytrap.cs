namespace Corvane.Lumira.GuardieLadri;

/// <summary>Watches the chase with an open mouth, and snaps when somebody is caught.</summary>
public sealed class Flytrap : Component
{
    /// <summary>Degrees by which the upper jaw stands open.</summary>
    public const float Open = 26;

    private const int Snaps = 3;
    private const float SnapTime = 0.3f;

    public Eyes Eyes { get; set; } = null!;

    public SceneObject Jaw { get; set; } = null!;

    public AudioClip SnapSound { get; set; } = null!;

    public void Snap()
    {
        for (var i = 0; i < Snaps; i++) TarselTween.DelayedCall(Owner, Close, i * SnapTime);
    }

    private void Close()
    {
        SnapSound.Play(randomPitch: 0.1f, volume: 0.6f);
        TarselTween.Cancella(Jaw);
        Jaw.Transform.LocalAngle = 0;
        TarselTween.RuotaZ(Jaw, -Open, SnapTime).SetLocalCoordinate();
    }
}
