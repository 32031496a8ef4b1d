namespace Corvane.Lumira.Rubasoldi;

/// <summary>The table: whoever grabs where no money lies slaps it.</summary>
public sealed class TavoloRubasoldi : Component
{
    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    public AudioClip SlapSound { get; set; } = null!;

    /// <summary>The money hears of the same finger within this frame.</summary>
    public void AggiungiTocco(Tocco tocco) => TarselFramework.InvokeNextFrame(this, () =>
    {
        if (!controllerLivello.canTap || controllerLivello.listaTocchiPresenti.Exists(presa => presa.fingerId == tocco.fingerId)) return;
        Effects.Dust(tocco.posizioneInizialeWorld, Color.White.WithAlpha(0.7f), 1.6f);
        SlapSound.Play(randomPitch: 0.1f, volume: 0.3f);
    });
}
