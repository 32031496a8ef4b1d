/// <summary>Plays a clip on the <see cref="AudioManager"/>; without one, nothing plays.</summary>
public static class AudioManagerExtensionMethod
{
    public static AudioSource? Play(
        this AudioClip? clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true) =>
        Manager?.Play(clip, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);

    public static AudioSource? Play(
        this IReadOnlyList<AudioClip> clips, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true) =>
        Manager?.Play(clips, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);

    private static AudioManager? Manager => AudioManager.IsCreato ? AudioManager.Instance : null;
}
