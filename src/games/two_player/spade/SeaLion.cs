namespace Corvane.Lumira.Spade;

/// <summary>Balances a target on its nose, now here, now there, and applauds every hit.</summary>
public sealed class SeaLion : Component
{
    /// <summary>Seconds for which a hit target is shown, and in which the next one takes its place.</summary>
    public const float ShowingTime = 1.2f;
    public const float ChangingTime = 0.2f;

    /// <summary>Seconds in which it fetches the next target.</summary>
    private const float FetchingTime = 2.4f;

    private const float Speed = 5;
    private const float StepHeight = 0.5f;
    private const float GreetingHeight = 1.2f;
    private const float GreetingTime = 0.5f;

    private const float ConfettiSize = 3;
    private const float ApplauseTime = 1;
    private const float ClapsPerSecond = 6;
    private const float OpenFlippers = 24;

    private float untilWalk;
    private float applause;

    public Side Side { get; set; }

    public ControllerSpade Game { get; set; } = null!;

    public float TargetRadius { get; set; }

    /// <summary>Itself with its target.</summary>
    public SceneObject Look { get; set; } = null!;

    public SceneObject Target { get; set; } = null!;

    public Particles Crash { get; set; } = null!;

    /// <summary>The nearer one and the farther one.</summary>
    public Transform[] Flippers { get; set; } = [];

    /// <summary>From where to where the target may be, across the ring.</summary>
    public Vector2 Range { get; set; }

    /// <summary>Seconds that it stays in its place.</summary>
    public Vector2 Pauses { get; set; }

    public AudioClip Bark { get; set; } = null!;

    /// <summary>There is one to be hit.</summary>
    public bool HasTarget { get; private set; } = true;

    /// <summary>Raises its target for everybody to see.</summary>
    public void Greet()
    {
        untilWalk = TarselFramework.Random(Pauses);
        Hop(GreetingHeight, GreetingTime);
        Bark.Play(randomPitch: 0.1f);
    }

    public void Applaud() => applause = ApplauseTime;

    /// <summary>The match is decided.</summary>
    public void Cheer(float seconds)
    {
        applause = seconds;
        Effects.Confetti(Target.Transform.Position, ConfettiSize);
        Hop(GreetingHeight, GreetingTime);
    }

    public void TakeHit()
    {
        HasTarget = false;
        TarselTween.Cancella(Owner);
        Crash.Play();
        TarselTween.Scala(Target, 0, ChangingTime).SetDelay(ShowingTime).SetOnComplete(TakeNextTarget);
    }

    protected override void OnFrame()
    {
        applause = MathF.Max(0, applause - Clock.Delta);
        var open = applause > 0 ? OpenFlippers * MathF.Abs(MathF.Sin(MathF.PI * ClapsPerSecond * applause)) : OpenFlippers;
        for (var i = 0; i < Flippers.Length; i++) Flippers[i].LocalAngle = (i == 0 ? -open : open) * Side.Forward;
        if (!HasTarget || !Game.canTap) return;
        untilWalk -= Clock.Delta;
        if (untilWalk < 0) Walk();
    }

    private void TakeNextTarget()
    {
        Walk();
        TarselTween.Scala(Target, 1, 2 * ChangingTime).SetDelay(FetchingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut).SetOnComplete(() => HasTarget = true);
    }

    private void Walk()
    {
        var goal = TarselFramework.Random(Range);
        var time = MathF.Abs(goal - Transform.Position.X) / Speed;
        untilWalk = time + TarselFramework.Random(Pauses);
        TarselTween.MuoviX(Owner, goal, time).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        Hop(StepHeight, time);
    }

    private void Hop(float height, float seconds) => TarselTween.Salta(Look, new Vector3(0, height, 0), seconds).SetLocalCoordinate();
}
