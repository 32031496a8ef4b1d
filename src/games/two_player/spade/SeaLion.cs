namespace Corvane.Lumira.Spade;

/// <summary>Balances a target on its nose, and applauds every hit.</summary>
public sealed class SeaLion : Component
{
    private const float GreetingHeight = 1.2f;
    private const float GreetingTime = 0.5f;
    private const float ApplauseTime = 1;
    private const float ClapsPerSecond = 6;
    private const float OpenFlippers = 24;

    private float applause;

    public Side Side { get; set; }

    public float TargetRadius { get; set; }

    /// <summary>Itself with its target.</summary>
    public SceneObject Look { get; set; } = null!;

    public SceneObject Target { get; set; } = null!;

    public Particles Crash { get; set; } = null!;

    /// <summary>The nearer one and the farther one.</summary>
    public Transform[] Flippers { get; set; } = [];

    public AudioClip Bark { get; set; } = null!;

    /// <summary>Raises its target for everybody to see.</summary>
    public void Greet()
    {
        TarselTween.Salta(Look, new Vector3(0, GreetingHeight, 0), GreetingTime).SetLocalCoordinate();
        Bark.Play(randomPitch: 0.1f);
    }

    public void Applaud() => applause = ApplauseTime;

    public void TakeHit()
    {
        Crash.Play();
        TarselTween.Punch(Target, 1.2f);
    }

    protected override void OnFrame()
    {
        applause = MathF.Max(0, applause - Clock.Delta);
        var open = applause > 0 ? OpenFlippers * MathF.Abs(MathF.Sin(MathF.PI * ClapsPerSecond * applause)) : OpenFlippers;
        for (var i = 0; i < Flippers.Length; i++) Flippers[i].LocalAngle = (i == 0 ? -open : open) * Side.Forward;
    }
}
