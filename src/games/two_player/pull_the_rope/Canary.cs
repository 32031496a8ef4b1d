namespace Corvane.Lumira.PullTheRope;

/// <summary>
/// It sits on the knot, and its song tells with closed eyes who is near the mud, and how near. Now and then it holds its
/// breath. Then it cries, and the first to pull gives the rope a heave.
/// </summary>
public sealed class Canary : Component
{
    private const float RestlessPause = 0.45f;
    private const float CalmPause = 1.4f;
    private const float PitchRise = 0.5f;
    private const float SongVolume = 0.5f;
    private const float FullBreath = 1.5f;
    private const float FlightTime = 0.9f;

    private static readonly StringaTradotta HushText = new("Shh!");
    private static readonly StringaTradotta PullText = new("Pull!");

    /// <summary>Seconds from one cry to the next, and those before it in which it holds its breath.</summary>
    private static readonly Vector2 CryPauses = new(4.5f, 6.5f);
    private static readonly Vector2 BreathTimes = new(1, 1.5f);

    /// <summary>Seconds in which everybody may still notice that it has fallen silent.</summary>
    private const float Mercy = 0.5f;

    /// <summary>Seconds for which a cry waits for an answer.</summary>
    private const float Patience = 1;

    private float untilSong;
    private float untilCry;
    private float breathTime;
    private float lastCry = float.NegativeInfinity;
    private float answeredAt;

    public Figure Figure { get; set; } = null!;

    /// <summary>For a knot on its way up, and down.</summary>
    public AudioClip RisingSong { get; set; } = null!;

    public AudioClip FallingSong { get; set; } = null!;

    public AudioClip Gasp { get; set; } = null!;

    public AudioClip Cry { get; set; } = null!;

    /// <summary>Says in large letters what counts now.</summary>
    public CanarySign Sign { get; set; } = null!;

    /// <summary>The head of whoever looks out of the mud.</summary>
    public Transform Perch { get; set; } = null!;

    public bool HoldsBreath => untilCry < breathTime;

    /// <summary>Now nobody may pull.</summary>
    public bool IsSilent => untilCry < breathTime - Mercy;

    /// <summary>It has cried, and nobody answered before this frame.</summary>
    public bool Calls => Clock.Now < lastCry + Patience && Clock.Now <= answeredAt;

    public void Answer() => answeredAt = Clock.Now;

    public void ReturnToKnot()
    {
        Transform.LocalPosition = Vector3.Zero;
        Figure.Eyes.Mood = Mood.Awake;
    }

    /// <summary>Sings again, for some seconds.</summary>
    public void Settle()
    {
        lastCry = float.NegativeInfinity;
        untilCry = TarselFramework.Random(CryPauses);
        breathTime = TarselFramework.Random(BreathTimes);
    }

    /// <summary>Lets a frame of the round pass.</summary>
    /// <param name="way">Where the knot is: 0 in the middle, 1 with red in the mud, -1 with blue.</param>
    public void Sing(float way)
    {
        var hasSung = !HoldsBreath;
        untilCry -= Clock.Delta;
        if (hasSung && HoldsBreath) Gasp.Play();
        if (untilCry <= 0) Call();
        Sign.Say(HoldsBreath ? HushText : Calls ? PullText : null);
        Figure.Eyes.Mood = HoldsBreath ? Mood.Asleep : Mood.Awake;
        Transform.LocalScale = new Vector3(HoldsBreath ? float.Lerp(FullBreath, 1, untilCry / breathTime) : 1);

        untilSong -= Clock.Delta;
        if (untilSong > 0 || HoldsBreath || Calls) return;
        var danger = MathF.Abs(way);
        untilSong = float.Lerp(CalmPause, RestlessPause, danger);
        (way > 0 ? RisingSong : FallingSong).Play(pitch: 1 + PitchRise * danger, volume: SongVolume, channel: 5);
        Figure.Squash();
    }

    /// <summary>The round is over: it finds a better seat.</summary>
    public void FlyOff()
    {
        Transform.LocalScale = Vector3.One;
        Figure.Eyes.Mood = Mood.Awake;
        Sign.Say(null);
        TarselTween.Muovi(Owner, StaysUpright.PlaceOf(Perch).ToVector3(), FlightTime).SetOnComplete(() => Figure.Rejoice(0.3f));
    }

    private void Call()
    {
        Settle();
        lastCry = Clock.Now;
        answeredAt = float.PositiveInfinity;
        Cry.Play();
        Figure.Eyes.Show(Mood.Hooray);
        Figure.Squash();
    }
}
