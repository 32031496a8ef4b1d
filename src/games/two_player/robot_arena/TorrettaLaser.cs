using System.Collections;

namespace Corvane.Lumira.Robot;

/// <summary>A torch whose beam burns. A faint one shows where it will.</summary>
public sealed class TorrettaLaser : Component
{
    private const float Warning = 0.8f;
    private const float GrowingTime = 0.15f;
    private const float LoopVolume = 0.3f;

    private bool isAnimating;
    private bool isAcceso;

    /// <summary>Seconds that a step of switching off takes.</summary>
    public float velocitaAccensione { get; set; } = 0.2f;

    /// <summary>Hurts while it is active.</summary>
    public SceneObject raggio { get; set; } = null!;

    /// <summary>The faint one.</summary>
    public SceneObject Aim { get; set; } = null!;

    public Shaker shaker { get; set; } = null!;

    public AudioClip suonoShot { get; set; } = null!;

    public AudioClip suonoRicarica { get; set; } = null!;

    public AudioSource suonoLoop { get; set; } = null!;

    public void Accendi()
    {
        if (!isAcceso && !isAnimating) Run(CoroutineAccendi());
    }

    public void Spegni()
    {
        if (isAcceso && !isAnimating) Run(CoroutineSpegni());
    }

    private IEnumerator CoroutineAccendi()
    {
        isAnimating = true;
        Aim.Active = true;
        yield return Wait.Seconds(Warning);
        Aim.Active = false;
        raggio.Active = true;
        TarselTween.ScalaX(raggio, 1, GrowingTime).SetFrom(0);
        shaker.Enabled = true;
        suonoShot.Play();
        TarselTween.Audio(suonoLoop, LoopVolume, velocitaAccensione);
        yield return Wait.Seconds(GrowingTime);
        isAnimating = false;
        isAcceso = true;
    }

    private IEnumerator CoroutineSpegni()
    {
        isAnimating = true;
        TarselTween.ScalaX(raggio, 0, velocitaAccensione);
        TarselTween.Audio(suonoLoop, 0, velocitaAccensione);
        suonoRicarica.Play();
        yield return Wait.Seconds(velocitaAccensione);
        raggio.Active = false;
        shaker.Enabled = false;
        yield return Wait.Seconds(velocitaAccensione);
        isAnimating = isAcceso = false;
    }
}
