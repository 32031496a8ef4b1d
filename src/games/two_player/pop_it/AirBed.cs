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

    /// <summary>Its calm sway advances that often in a second, by a part of a pixel: all that lies on it is painted anew.</summary>
    private const int Sways = 20;

    private float lean;
    private float turning;

    /// <summary>All that sinks.</summary>
    public SceneObject bed { get; set; } = null!;

    public SpriteRenderer hull { get; set; } = null!;

    public CanvasGroup bubbles { get; set; } = null!;

    public Figure cat { get; set; } = null!;

    /// <summary>What it fears: the last bubble, and a bath.</summary>
    public SceneObject dream { get; set; } = null!;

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
        if (up.Count > 1) Sleep();
        else Wake(Mood.Awake);
        var air = (float)up.Count / Game.lines.Sum(line => line.buttons.Count);
        TarselTween.Colore(hull, Color.Lerp(water, Color.White, 0.6f + 0.4f * air), 0.4f).SetCancellaTweenSimili();
    }

    public void Sink()
    {
        Wake(Mood.Ouch);
        TarselTween.Scala(bed, 0.85f, SinkTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(hull, water.WithAlpha(0.25f), SinkTime).SetCancellaTweenSimili();
        TarselTween.Valore(bed, 1f, 0.2f, SinkTime).SetOnUpdate((float alpha) => bubbles.Alpha = alpha);
        var jumper = cat.Transform.Parent!.Owner;
        TarselTween.MuoviX(jumper, 0, JumpTime);
        TarselTween.MuoviY(jumper, 0, JumpTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        TarselTween.Scala(jumper, 1.6f, JumpTime);
        TarselTween.DelayedCall(Owner, Splash, JumpTime);
    }

    protected override void OnFirstFrame() => Sleep();

    protected override void OnFrame()
    {
        turning -= (Stiffness * lean + Damping * turning) * Clock.Delta;
        lean += turning * Clock.Delta;
        var time = MathF.Floor(Clock.Now * Sways) / Sways;
        Transform.LocalAngle = lean + 0.6f * MathF.Sin(0.9f * time);
        Transform.LocalPosition = new Vector3(0, 0.03f * MathF.Sin(1.4f * time), 0);
        if (cat.Eyes.Mood == Mood.Asleep) cat.Stretch = 0.035f * MathF.Sin(2 * Clock.Now);
    }

    private void Sleep()
    {
        if (cat.Eyes.Mood == Mood.Asleep) return;
        cat.Eyes.Mood = Mood.Asleep;
        dream.Appari();
    }

    private void Wake(Mood mood)
    {
        cat.Eyes.Mood = mood;
        dream.Scompari();
    }

    private void Splash()
    {
        splashSound.Play();
        splash.Play();
        cat.Squash();
        ripple.Appari();
    }
}
