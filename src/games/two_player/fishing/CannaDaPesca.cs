namespace Corvane.Lumira.Fishing;

/// <summary>A bear's rod. A flick casts the hook, holding reels it in.</summary>
public sealed partial class CannaDaPesca : Component
{
    /// <summary>How far up the lake a flick has to go.</summary>
    private const float LeastFlick = 0.1f;

    /// <summary>The splash is heard so many seconds before the hook lands.</summary>
    private const float SplashLead = 0.02f;

    /// <summary>From the hook to a finger that draws it as fast sideways as home.</summary>
    private const float FullDrift = 10;

    /// <summary>The share of its way to the finger that the tip of the rod makes in a second.</summary>
    private const float TipPace = 5;

    /// <summary>The rod is no longer than that.</summary>
    private const float MostSwing = 1.5f;

    private const float ShockLength = 1;
    private const float ShockStrength = 0.5f;

    /// <summary>The share of the way to the tip of the rod from which the hook looks away.</summary>
    private const float LineBend = 0.3f;

    private const float ReelVolume = 0.3f;
    private const float HookVolume = 0.6f;

    private static readonly Vector3 InPlane = new(1, 1, 0);

    public Giocatore giocatore { get; set; }

    /// <summary>Units that a cast goes.</summary>
    public float potenzaLancio { get; set; }

    public Curve curvaAnimazioneLancio { get; set; } = CurvaAnimazione.Smooth();

    /// <summary>Seconds that a cast takes.</summary>
    public float velocitaLancio { get; set; }

    /// <summary>Units a second.</summary>
    public float velocitaRitiro { get; set; }

    public float velocitaLerpSuonoMulinello { get; set; } = 10;

    public Particles particellaScossa { get; set; } = null!;

    public AudioClip suonoShock { get; set; } = null!;

    public ControllerFishing controller { get; set; } = null!;

    /// <summary>The line. It starts at the tip of the rod.</summary>
    public CurvaBezier curvaFilo { get; set; } = null!;

    public LineRenderer lineRenderer { get; set; } = null!;

    /// <summary>The hook.</summary>
    public SceneObject amo { get; set; } = null!;

    /// <summary>On the player's edge of the screen.</summary>
    public Transform bordoSchermo { get; set; } = null!;

    public Particles particelleSplash { get; set; } = null!;

    public Particles particelleMulinello { get; set; } = null!;

    /// <summary>What is seen of the hook.</summary>
    public SceneObject spriteAmo { get; set; } = null!;

    /// <summary>What enters it is caught.</summary>
    public SceneObject rete { get; set; } = null!;

    public AudioSource audioMulinello { get; set; } = null!;

    public AudioClip[] suonoLancio { get; set; } = [];

    public AudioClip[] suonoSplash { get; set; } = [];

    public Figure Bear { get; set; } = null!;

    /// <summary>The hook is in the air.</summary>
    public bool isLanciando { get; private set; }

    /// <summary>A jellyfish has touched the hook: nothing works.</summary>
    public bool isShocking { get; private set; }

    public bool isRitirando { get; private set; }

    /// <summary>Where the hook rests.</summary>
    public Vector3 posizioneAmoIniziale { get; private set; }

    /// <summary>The hook is out on the lake.</summary>
    public bool IsOut => Home * (amo.Transform.Position.Y - posizioneAmoIniziale.Y) < 0;

    /// <summary>The way home, along y.</summary>
    private int Home => -giocatore.Side.Forward;

    public void OnSwipe(Tocco tocco)
    {
        var way = tocco.direzioneSwipeWorld;
        if (isLanciando || !giocatore.Side.CanAct || way == Vector3.Zero) return;
        if (giocatore.IsRosso() ? way.Y > LeastFlick : way.Y < LeastFlick) Lancia(way);
    }

    public void OnKeep(Tocco tocco)
    {
        if (!isLanciando && giocatore.Side.CanAct) Ritira(tocco.posizioneWorld);
    }

    public void OnRelease() => isRitirando = false;

    /// <summary>Casts the hook.</summary>
    public void Lancia(Vector3 direzione)
    {
        if (isShocking) return;
        isLanciando = true;
        TarselFramework.RandomElemento(suonoLancio)!.Play(randomPitch: 0.1f, volume: HookVolume);
        TarselTween.DelayedCall(Owner, LancioQuasiCompletato, velocitaLancio - SplashLead);
        TarselTween.Punch(spriteAmo, 4 / 3f, tempo: velocitaLancio);
        var goal = amo.Transform.Position + potenzaLancio * Vector3.Normalize(direzione);
        TarselTween.Muovi(amo, TarselFramework.ClampBox(goal, controller.limitiCampo), velocitaLancio)
            .SetCurvaAnimazione(curvaAnimazioneLancio)
            .SetOnComplete(LancioCompletato);
    }

    public void LancioQuasiCompletato()
    {
        particelleSplash.Play();
        TarselFramework.RandomElemento(suonoSplash)!.Play(randomPitch: 0.1f, volume: HookVolume);
    }

    public void LancioCompletato() => isLanciando = false;

    /// <summary>Reels for a frame: the hook comes home, and towards the finger's x.</summary>
    public void Ritira(Vector3 posizioneRitiro)
    {
        if (isShocking) return;
        isRitirando = true;
        var drift = (posizioneRitiro.X - amo.Transform.Position.X) / FullDrift;
        amo.Transform.Position += velocitaRitiro * Clock.Delta * new Vector3(drift, Home, 0);
        var aside = Math.Clamp(posizioneRitiro.X, -MostSwing, MostSwing);
        Swing(curvaFilo.puntoInizialeTransform!, aside);
        Swing(curvaFilo.manigliaInizialeTransform!, aside);
    }

    public void Scossa()
    {
        if (isLanciando) return;
        isShocking = true;
        particellaScossa.Play();
        suonoShock.Play();
        Bear.Eyes.Show(Mood.Ouch, ShockLength);
        TarselTween.Shake(amo, ShockLength, ShockStrength, modificatoreAssi: InPlane);
        TarselTween.DelayedCall(Owner, () => isShocking = false, ShockLength + 0.01f);
    }

    public void Punto(float place) => controller.Punto(giocatore, place);

    /// <summary>The painted lady bats her lashes.</summary>
    public void Wink() => amo.Get<AmoCannaDaPesca>()!.Wink();

    protected override void OnCreated() => posizioneAmoIniziale = amo.Transform.Position;

    protected override void OnFrame()
    {
        if (CPU && controller.canTap) Think();
        if (controller.inizializzato) amo.Transform.Position = TarselFramework.ClampBox(amo.Transform.Position, controller.limitiCampo);
        curvaFilo.Disegna(lineRenderer);
        TurnHook();
        SoundReel();
    }

    private static void Swing(Transform part, float x)
    {
        var place = part.Position;
        part.Position = place with { X = float.Lerp(place.X, x, Math.Clamp(TipPace * Clock.Delta, 0, 1)) };
    }

    private void TurnHook()
    {
        var hook = amo.Transform.Position;
        var middle = Vector3.Lerp(hook with { X = 0 }, curvaFilo.puntoInizialeTransform!.Position, LineBend);
        if (hook != middle) amo.Transform.Rotation = Rotations.Look(Vector3.UnitZ, Vector3.Normalize(hook - middle));
    }

    private void SoundReel()
    {
        var far = MathF.Min(MathF.Abs(amo.Transform.Position.Y - posizioneAmoIniziale.Y), 1);
        var fade = Math.Clamp(velocitaLerpSuonoMulinello * Clock.Delta, 0, 1);
        audioMulinello.Volume = far * float.Lerp(audioMulinello.Volume, isRitirando ? ReelVolume : 0, fade);
        particelleMulinello.Emitting = isRitirando;
    }
}
