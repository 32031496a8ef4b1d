namespace Corvane.Lumira.PullTheRope;

/// <summary>It sits on the knot, and its song tells with closed eyes who is near the mud, and how near.</summary>
public sealed class Canary : Component
{
    private const float RestlessPause = 0.45f;
    private const float CalmPause = 1.4f;
    private const float PitchRise = 0.5f;
    private const float SongVolume = 0.5f;
    private const float FlightTime = 0.9f;

    private float untilSong;

    public Figure Figure { get; set; } = null!;

    /// <summary>For a knot on its way up, and down.</summary>
    public AudioClip RisingSong { get; set; } = null!;

    public AudioClip FallingSong { get; set; } = null!;

    /// <summary>The head of whoever looks out of the mud.</summary>
    public Transform Perch { get; set; } = null!;

    public void ReturnToKnot()
    {
        Transform.LocalPosition = Vector3.Zero;
        Figure.Eyes.Mood = Mood.Awake;
    }

    /// <summary>Lets a frame of the round pass.</summary>
    /// <param name="way">Where the knot is: 0 in the middle, 1 with red in the mud, -1 with blue.</param>
    public void Sing(float way)
    {
        untilSong -= Clock.Delta;
        if (untilSong > 0) return;
        var danger = MathF.Abs(way);
        untilSong = float.Lerp(CalmPause, RestlessPause, danger);
        (way > 0 ? RisingSong : FallingSong).Play(pitch: 1 + PitchRise * danger, volume: SongVolume, channel: 5);
        Figure.Squash();
    }

    /// <summary>The round is over: it finds a better seat.</summary>
    public void FlyOff() =>
        TarselTween.Muovi(Owner, StaysUpright.PlaceOf(Perch).ToVector3(), FlightTime).SetOnComplete(() => Figure.Rejoice(0.3f));
}
