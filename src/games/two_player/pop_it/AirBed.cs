namespace Corvane.Lumira.PopIt;

/// <summary>
/// A cat sunbathes on the air in the bubbles. The bed sways, dips where it is touched, and lies deeper the less air it has.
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

    /// <summary>From the cat's eyes up to where it wears its glasses when it looks.</summary>
    private const float Forehead = 0.34f;
    private const float GlassesTime = 0.15f;

    private bool isCalm;
    private float lean;
    private float turning;

    /// <summary>All that sinks.</summary>
    public SceneObject bed { get; set; } = null!;

    public SpriteRenderer hull { get; set; } = null!;

    public CanvasGroup bubbles { get; set; } = null!;

    public Figure cat { get; set; } = null!;

    /// <summary>It pushes them up when it has to look.</summary>
    public SceneObject sunglasses { get; set; } = null!;

    public AudioClip hum { get; set; } = null!;

    /// <summary>What it fears: the last bubble, and a bath.</summary>
    public SceneObject worry { get; set; } = null!;

    public Particles splash { get; set; } = null!;

    /// <summary>Around the cat when it is in the water.</summary>
    public SceneObject ripple { get; set; } = null!;

    public AudioClip splashSound { get; set; } = null!;

    /// <summary>What the hull looks like under water.</summary>
    public Color water { get; set; }

    private static PopItGameController Game => PopItGameController.Instance;

    /// <summary>A bubble was popped or undone. The cat looks up when only one is left.</summary>
    public void Carry(PopItButton touched)
    {
        turning -= Kick * touched.Transform.Position2D.X;
        var up = Game.BubblesUp.ToList();
        cat.Eyes.Target = up.FirstOrDefault()?.Transform;
        if (up.Count > 1) Sunbathe();
        else LookUp(Mood.Awake);
        var air = (float)up.Count / Game.lines.Sum(line => line.buttons.Count);
        TarselTween.Colore(hull, Color.Lerp(water, Color.White, 0.6f + 0.4f * air), 0.4f).SetCancellaTweenSimili();
    }

    public void Sink()
    {
        LookUp(Mood.Ouch);
        TarselTween.Scala(bed, 0.85f, SinkTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Colore(hull, water.WithAlpha(0.25f), SinkTime).SetCancellaTweenSimili();
        TarselTween.Valore(bed, 1f, 0.2f, SinkTime).SetOnUpdate((float alpha) => bubbles.Alpha = alpha);
        var jumper = cat.Transform.Parent!.Owner;
        TarselTween.MuoviX(jumper, 0, JumpTime);
        TarselTween.MuoviY(jumper, 0, JumpTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        TarselTween.Scala(jumper, 1.6f, JumpTime);
        TarselTween.DelayedCall(Owner, Splash, JumpTime);
    }

    protected override void OnFirstFrame() => Sunbathe();

    protected override void OnFrame()
    {
        turning -= (Stiffness * lean + Damping * turning) * Clock.Delta;
        lean += turning * Clock.Delta;
        var time = MathF.Floor(Clock.Now * Sways) / Sways;
        Transform.LocalAngle = lean + 0.6f * MathF.Sin(0.9f * time);
        Transform.LocalPosition = new Vector3(0, 0.03f * MathF.Sin(1.4f * time), 0);
        if (isCalm) cat.Stretch = 0.035f * MathF.Sin(2 * Clock.Now);
    }

    private void Sunbathe()
    {
        if (isCalm) return;
        isCalm = true;
        cat.Eyes.Mood = Mood.Awake;
        MoveGlasses(0);
        hum.Play(volume: 0.4f);
        worry.Appari();
    }

    private void LookUp(Mood mood)
    {
        isCalm = false;
        cat.Eyes.Mood = mood;
        MoveGlasses(Forehead);
        worry.Scompari();
    }

    private void MoveGlasses(float height) =>
        TarselTween.Muovi(sunglasses, new Vector3(0, height, 0), GlassesTime).SetLocalCoordinate().SetCancellaTweenSimili();

    private void Splash()
    {
        splashSound.Play();
        splash.Play();
        cat.Squash();
        ripple.Appari();
    }
}
