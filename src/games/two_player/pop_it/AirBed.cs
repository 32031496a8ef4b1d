namespace Corvane.Lumira.PopIt;

/// <summary>
/// A cat naps on the air in the bubbles. The bed sways, dips where it is touched, and lies deeper the less air it has.
/// </summary>
public sealed class AirBed : Component
{
    private const float Stiffness = 60;
    private const float Damping = 5;
    private const float Kick = 9;
    private const float SinkTime = 0.6f;
    private const float JumpTime = 0.45f;

    private float lean;
    private float turning;

    /// <summary>All that sinks.</summary>
    public SceneObject bed { get; set; } = null!;

    public SpriteRenderer hull { get; set; } = null!;

    public CanvasGroup bubbles { get; set; } = null!;

    public Figure cat { get; set; } = null!;

    public Particles dreams { get; set; } = null!;

    public Particles splash { get; set; } = null!;

    /// <summary>Around the cat when it is in the water.</summary>
    public SceneObject ripple { get; set; } = null!;

    public AudioClip splashSound { get; set; } = null!;

    /// <summary>What the hull looks like under water.</summary>
    public Color water { get; set; }

    private static PopItGameController Game => PopItGameController.Instance;

    /// <summary>A bubble was popped or undone. The cat wakes when only one is left.</summary>
    public void Carry(PopItButton touched)
    {
        turning -= Kick * touched.Transform.Position2D.X;
        var up = Game.BubblesUp.ToList();
        cat.Eyes.Target = up.FirstOrDefault()?.Transform;
        cat.Eyes.Mood = up.Count > 1 ? Mood.Asleep : Mood.Awake;
        dreams.Emitting = up.Count > 1;
        var air = (float)up.Count / Game.lines.Sum(line => line.buttons.Count);
        TarselTween.Colore(hull, Color.Lerp(water, Color.White, 0.6f + 0.4f * air), 0.4f).SetCancellaTweenSimili();
    }

    public void Sink()
    {
        cat.Eyes.Mood = Mood.Ouch;
        dreams.Emitting = false;
        TarselTween.Scala(bed, 0.85f, SinkTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(hull, water.WithAlpha(0.25f), SinkTime).SetCancellaTweenSimili();
        TarselTween.Valore(bed, 1f, 0.2f, SinkTime).SetOnUpdate((float alpha) => bubbles.Alpha = alpha);
        TarselTween.Salta(cat.Owner, new Vector3(0, 0.8f, 0), JumpTime);
        TarselTween.DelayedCall(Owner, Splash, JumpTime);
    }

    protected override void OnFrame()
    {
        turning -= (Stiffness * lean + Damping * turning) * Clock.Delta;
        lean += turning * Clock.Delta;
        Transform.LocalAngle = lean + 0.6f * MathF.Sin(0.9f * Clock.Now);
        Transform.LocalPosition = new Vector3(0, 0.03f * MathF.Sin(1.4f * Clock.Now), 0);
        if (cat.Eyes.Mood == Mood.Asleep) cat.Stretch = 0.035f * MathF.Sin(2 * Clock.Now);
    }

    private void Splash()
    {
        splashSound.Play();
        splash.Play();
        cat.Squash();
        ripple.Appari();
    }
}
