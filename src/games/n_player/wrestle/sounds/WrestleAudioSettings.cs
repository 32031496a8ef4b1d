namespace Corvane.NPlayers.Wrestle;

/// <summary>A sound and how it is played.</summary>
public sealed record WrestleAudioSettings(AudioClip clip)
{
    /// <summary>The first is that of plain plays; sounds that follow a speed use all of it.</summary>
    public Vector2 volumeRange { get; init; } = Vector2.One;

    /// <summary>Seconds.</summary>
    public float soundCooldown { get; init; }

    public float pitch { get; init; } = 1;

    public void Play() => clip.Play(pitch, volume: volumeRange.X);

    /// <summary>Louder, the faster the hit was.</summary>
    /// <param name="strength">From 0 to 1.</param>
    public void Play(float strength) => clip.Play(pitch, volume: float.Lerp(volumeRange.X, volumeRange.Y, strength));
}
