namespace Corvane.Lumira.Beyblade;

/// <summary>What is seen of a top from above. It leans where it is pushed and totters after a clash: the higher a part, the farther.</summary>
public sealed class TopLook : Component
{
    private const float PushLean = 0.2f;
    private const float SpeedLean = 0.02f;
    private const float LeaningTime = 0.12f;

    /// <summary>How far it totters at rest, and what a clash adds.</summary>
    private const float Calm = 0.025f;
    private const float Shock = 0.1f;
    private const float CalmingTime = 0.8f;

    /// <summary>In degrees a second.</summary>
    private const float TotteringSpeed = 640;

    private const float FallenScale = 0.2f;
    private const float TrailWidth = 0.8f;
    private const float FallenTrailWidth = 0.1f;

    /// <summary>Seconds into the fall when it leaves no more trail, and into the return when it does again.</summary>
    private const float TrailEnd = 1.2f;
    private const float TrailStart = 0.3f;

    private Vector2 lean;
    private Vector2 leaning;
    private float tottering = Calm;
    private float phase;

    public Beyblade Top { get; set; } = null!;

    /// <summary>Its parts with their heights, of which the top one has 1.</summary>
    public (Transform Part, float Height)[] Parts { get; set; } = [];

    /// <summary>The parts that spin.</summary>
    public Transform[] spriteRotazione { get; set; } = [];

    /// <summary>Degrees a second; below 0 to the right.</summary>
    public float velocitaRotazione { get; set; }

    public TrailRenderer trailRenderer { get; set; } = null!;

    /// <summary>How it shrinks as it falls.</summary>
    public Curve curvaCaduta { get; set; } = null!;

    public SortingGroup Group { get; set; } = null!;

    /// <summary>On the drum it is seen in front of the sticks, and behind them once it has fallen.</summary>
    public int StandingOrder { get; set; }

    public int FallenOrder { get; set; }

    public Eyes Eyes { get; set; } = null!;

    public AudioClip FallSound { get; set; } = null!;

    /// <summary>Where a place on the drum is seen.</summary>
    public static Vector3 Seen(Vector3 place) => place.ToVector2(Asse.Y).ToVector3();

    public void Shake(float strength)
    {
        tottering = Calm + Shock * strength;
        if (strength > 1.5f) Eyes.Show(Mood.Ouch);
    }

    public void Fall(float seconds)
    {
        Group.SortingOrder = FallenOrder;
        TarselTween.Cancella(Owner);
        TarselTween.Scala(Owner, FallenScale, seconds).SetCurvaAnimazione(curvaCaduta);
        TarselTween.Valore(Owner, trailRenderer.StartWidth, FallenTrailWidth, seconds).SetOnUpdate((float width) => trailRenderer.StartWidth = width);
        TarselTween.DelayedCall(Owner, () => trailRenderer.Emitting = false, TrailEnd);
        FallSound.Play();
        Eyes.Show(Mood.Ouch, seconds);
    }

    public void Return()
    {
        TarselTween.Cancella(Owner);
        Group.SortingOrder = StandingOrder;
        Transform.LocalScale = Vector3.One;
        trailRenderer.StartWidth = TrailWidth;
        TarselTween.DelayedCall(Owner, () => trailRenderer.Emitting = true, TrailStart);
        TarselTween.Punch(Owner);
    }

    protected override void OnFirstFrame()
    {
        Group.SortingOrder = StandingOrder;
        Eyes.Lids = Top.giocatore.Side.Colors.Shade;
    }

    protected override void OnFrame()
    {
        foreach (var part in spriteRotazione) part.LocalAngle += velocitaRotazione * Clock.Delta;
        phase += TotteringSpeed * Clock.Delta;
        tottering = float.Lerp(tottering, Calm, MathF.Min(1, Clock.Delta / CalmingTime * 3));
        var goal = PushLean * Top.Push.ToVector2(Asse.Y) + SpeedLean * Top.Velocity.ToVector2(Asse.Y);
        lean = Approach.Step(lean, goal, ref leaning, LeaningTime, Clock.Delta);
    }

    protected override void OnLateFrame()
    {
        Transform.Position = Seen(Top.Transform.Position);
        var tilt = lean + tottering * Rotations.Direction(phase);
        foreach (var (part, height) in Parts) part.LocalPosition = (height * tilt).ToVector3();
    }
}
