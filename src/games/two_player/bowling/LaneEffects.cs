namespace Corvane.Lumira.Bowling;

/// <summary>Shows and sounds what happens on the lane. The pictures lie flat over the view, wherever that looks from.</summary>
public sealed class LaneEffects : Component
{
    private const float WeakHit = 2;
    private const float StrongHit = 8;

    public Camera telecamera { get; set; } = null!;

    /// <summary>Shows the flat pictures.</summary>
    public Camera telecameraEffetti { get; set; } = null!;

    public StringaTradotta testoStrike { get; set; } = null!;
    public StringaTradotta testoSpare { get; set; } = null!;
    public AudioClip suonoStrike { get; set; } = null!;
    public AudioClip suonoSpare { get; set; } = null!;
    public AudioClip suonoPunti { get; set; } = null!;
    public AudioClip suonoNiente { get; set; } = null!;
    public AudioClip suonoBirilliPosati { get; set; } = null!;

    /// <summary>The ball meets a pin.</summary>
    public void UrtoPalla(Vector3 punto, float velocita)
    {
        if (velocita <= WeakHit) return;
        var size = 0.45f * MathF.Min(velocita / StrongHit, 1);
        Singleton<VFXManager>.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, SulloSchermo(punto), Color.White, size, 50);
    }

    public void BirilliPosati() => suonoBirilliPosati.Play(volume: 0.7f);

    public void Strike(Vector3 punto, int punti, ColorRamp colori) => Festeggia(punto, testoStrike, punti, colori, suonoStrike);

    public void Spare(Vector3 punto, int punti, ColorRamp colori) => Festeggia(punto, testoSpare, punti, colori, suonoSpare);

    public void Punti(int punti, ColorRamp colori)
    {
        (punti > 0 ? suonoPunti : suonoNiente).Play();
        Scrivi(punti > 0 ? $"+{punti}" : "0", colori, 1.4f);
    }

    private void Festeggia(Vector3 punto, StringaTradotta testo, int punti, ColorRamp colori, AudioClip suono)
    {
        suono.Play();
        Effects.Confetti(SulloSchermo(punto), 1.2f);
        Scrivi($"{testo.GetStringaTradotta()}\n+{punti}", colori, 1.2f);
    }

    /// <summary>Rises between the lane's marks and the pins.</summary>
    private void Scrivi(string testo, ColorRamp colori, float size) =>
        Effects.FloatingText(SulloSchermo(new Vector3(0, 0, 0.65f)) - new Vector3(0, 0.6f, 0), testo, colori, size);

    private Vector3 SulloSchermo(Vector3 punto) => telecameraEffetti.ScreenToWorld(telecamera.WorldToScreen(punto));
}
