namespace Corvane.FerrowShared;

/// <summary>A sound, how loud it is among the others, and how high.</summary>
public sealed record AudioClipWithVolumeAndPitch(AudioClip? audioClip, float volume = 1, float pitch = 1)
{
    public static implicit operator AudioClipWithVolumeAndPitch(AudioClip? clip) => new(clip);

    public static implicit operator AudioClipWithVolumeAndPitch(AudioClipWithVolume clip) => new(clip.audioClip, clip.volume);

    /// <summary>Gives the source that plays it, or none when nothing does.</summary>
    public AudioSource? Play(
        float pitch = 1, float randomPitch = 0, float vol = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true) =>
        new AudioClipWithVolume(audioClip, volume).Play(this.pitch * pitch, randomPitch, vol, channel, waitForComplete, playOnEmptyChannel);
}
