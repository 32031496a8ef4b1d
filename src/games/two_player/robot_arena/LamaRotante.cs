using System.Collections;

namespace Corvane.Lumira.Robot;

/// <summary>A blender in the bench. Its lid opens, and the blades come up and turn.</summary>
public sealed class LamaRotante : Component
{
    /// <summary>Seconds in which everybody sees the lid move.</summary>
    private const float Warning = 0.3f;

    /// <summary>Up to five blenders turn at once.</summary>
    private const float LoopVolume = 0.2f;

    private bool isAnimating;

    /// <summary>In degrees a second.</summary>
    public float velocitaMassima { get; set; }

    /// <summary>Seconds that the blades take to come up or go down.</summary>
    public float velocitaUscitaLame { get; set; }

    /// <summary>Seconds that they take to reach their speed, or to lose it.</summary>
    public float velocitaInizioRotazione { get; set; }

    /// <summary>How fast they turn.</summary>
    public float velocita { get; private set; }

    public SceneObject lame { get; set; } = null!;

    public SceneObject Lid { get; set; } = null!;

    public AudioClip suonoEstrazione { get; set; } = null!;

    public AudioSource suonoGirata { get; set; } = null!;

    private bool IsOut => lame.Active;

    public void Compari()
    {
        if (!isAnimating && !IsOut) Run(CoroutineCompari());
    }

    public void Scompari()
    {
        if (!isAnimating && IsOut) Run(CoroutineScompari());
    }

    protected override void OnFrame()
    {
        lame.Transform.LocalAngle += velocita * Clock.Delta;
        var share = velocita / velocitaMassima;
        suonoGirata.Volume = LoopVolume * share;
        suonoGirata.Pitch = 0.6f + 0.4f * share;
    }

    private IEnumerator CoroutineCompari()
    {
        isAnimating = true;
        TarselTween.Scala(Lid, 0.85f, Warning);
        yield return Wait.Seconds(Warning);
        suonoEstrazione.Play();
        TarselTween.Scala(Lid, 0, velocitaUscitaLame);
        lame.Active = true;
        TarselTween.Scala(lame, 1, velocitaUscitaLame).SetFrom(0);
        yield return Wait.Seconds(velocitaUscitaLame);
        ChangeSpeed(0, velocitaMassima, TipoCurvaAnimazione.Esponenziale);
        yield return Wait.Seconds(velocitaInizioRotazione);
        isAnimating = false;
    }

    private IEnumerator CoroutineScompari()
    {
        isAnimating = true;
        ChangeSpeed(velocitaMassima, 0, TipoCurvaAnimazione.Logaritmica);
        yield return Wait.Seconds(velocitaInizioRotazione);
        suonoEstrazione.Play(pitch: 0.95f);
        TarselTween.Scala(lame, 0, velocitaUscitaLame);
        TarselTween.Scala(Lid, 1, velocitaUscitaLame);
        yield return Wait.Seconds(velocitaUscitaLame);
        lame.Active = false;
        isAnimating = false;
    }

    private void ChangeSpeed(float from, float to, TipoCurvaAnimazione curve) =>
        TarselTween.Valore(Owner, from, to, velocitaInizioRotazione).SetCurvaAnimazione(curve).SetOnUpdate((float value) => velocita = value);
}
