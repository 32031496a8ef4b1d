using System.Runtime.CompilerServices;

namespace Corvane.FerrowShared;

/// <content>Sounds that say in the log why they cannot be heard.</content>
public static partial class Utils
{
    public static AudioSource? PlayAudio(
        AudioClipWithVolume? clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true, [CallerMemberName] string memberName = "")
    {
        if (clip?.audioClip is not null) return clip.Play(pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
        Log.Error($"AudioClip null - no sound for you! - caller: {memberName}");
        return null;
    }

    /// <summary>Plays one of the clips.</summary>
    public static void PlayAudio(
        IReadOnlyList<AudioClip> clips, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        if (HasAudioManager()) clips.Play(pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
    }

    internal static bool HasAudioManager() => Enforce.True(AudioManager.IsCreato, "No AudioManager instance - no sound for you!");
}
