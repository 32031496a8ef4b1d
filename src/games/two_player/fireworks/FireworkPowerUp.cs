namespace Corvane.Lumira.Fireworks;

/// <summary>A paper lantern. Whose rocket touches it calls a dragon.</summary>
public sealed class FireworkPowerUp : Component
{
    private const float AppearingTime = 0.3f;
    private const float VanishingTime = 0.15f;

    public float Radius { get; set; }

    public AudioClip suonoPreso { get; set; } = null!;

    public AudioClip suonoComparsa { get; set; } = null!;

    /// <summary>There is one, to be touched.</summary>
    public bool isAttivo { get; private set; }

    public void Attiva()
    {
        Owner.Active = true;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, Color.Black, 1, 100);
        suonoComparsa.Play();
        TarselTween.Scala(Owner, 1, AppearingTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut).SetOnComplete(() => isAttivo = true);
    }

    public bool Touches(Vector2 place) => isAttivo && Vector2.Distance(place, Transform.Position2D) < Radius;

    public void Preso()
    {
        isAttivo = false;
        suonoPreso.Play();
        Effects.Sparkles(Transform.Position, Palette.Sun.Base);
        TarselTween.Scala(Owner, 0, VanishingTime).SetOnComplete(() => Owner.Active = false);
    }
}
