namespace Corvane.Lumira.PullTheRope;

/// <summary>It sits on the knot, and its song tells with closed eyes how near somebody is to the mud.</summary>
public sealed class Canary : Component
{
    private const float RestlessPause = 0.35f;
    private const float CalmPause = 1.4f;
    private const float PitchRise = 0.8f;
    private const float SongVolume = 0.6f;

    private float untilSong;

    public Figure Figure { get; set; } = null!;

    public AudioClip Song { get; set; } = null!;

    /// <param name="danger">From 0 with the knot in the middle to 1 with somebody in the mud.</param>
    public void Sing(float danger)
    {
        untilSong -= Clock.Delta;
        if (untilSong > 0) return;
        untilSong = float.Lerp(CalmPause, RestlessPause, danger);
        Song.Play(pitch: 1 + PitchRise * danger, volume: SongVolume, channel: 5);
        Figure.Squash();
    }
}
