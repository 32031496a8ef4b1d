namespace Corvane.FerrowShared;

/// <summary>A sound and how loud it is among the others.</summary>
public sealed record AudioClipWithVolume(AudioClip? audioClip, float volume = 1)
{
    public static implicit operator AudioClipWithVolume(AudioClip? clip) => new(clip);

    /// <summary>Gives the source that plays it, or none when nothing does.</summary>
    public AudioSource? Play(
        float pitch = 1, float randomPitch = 0, float vol = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        if (!Enforce.NotNullEngine(audioClip) || !Utils.HasAudioManager()) return null;
        return audioClip.Play(pitch, randomPitch, volume * vol, channel, waitForComplete, playOnEmptyChannel);
    }
}
