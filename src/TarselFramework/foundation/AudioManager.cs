/// <summary>Plays sound effects over a fixed set of channels.</summary>
public sealed class AudioManager : Singleton<AudioManager>
{
    private const int NumeroCanali = 16;

    private readonly AudioSource[] channels = new AudioSource[NumeroCanali];

    public bool limitaSuoniSimultanei { get; set; }

    public int suoniSimultaneiMassimi { get; set; } = NumeroCanali;

    /// <summary>Plays a clip once and gives the source that plays it, or none when nothing does.</summary>
    /// <param name="randomPitch">How far the pitch may differ to both sides.</param>
    /// <param name="waitForComplete">Plays nothing while the channel is busy.</param>
    /// <param name="playOnEmptyChannel">Takes the first free channel instead of the given one, if there is one.</param>
    public AudioSource? Play(
        AudioClip? clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        var source = channels[Math.Clamp(channel, 0, NumeroCanali - 1)];
        if (waitForComplete && source.IsPlaying) return null;
        if (limitaSuoniSimultanei && channels.Count(static other => other.IsPlaying) >= suoniSimultaneiMassimi) return null;
        if (playOnEmptyChannel) source = Array.Find(channels, static other => !other.IsPlaying) ?? source;

        source.Clip = clip;
        source.Loop = false;
        source.Pitch = pitch + Randomness.Range(-randomPitch, randomPitch);
        source.Volume = volume;
        source.Play();
        return source;
    }

    /// <summary>Plays one of the clips.</summary>
    public AudioSource? Play(
        IReadOnlyList<AudioClip> clips, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true) =>
        clips.Count == 0 ? null
            : Play(TarselFramework.RandomElemento(clips), pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);

    public AudioSource? PlayWithRandomPitch(AudioClip? clip) => Play(clip, randomPitch: 0.1f);

    public bool IsChannelPlaying(int channel)
    {
        if (channel >= 0 && channel < NumeroCanali) return channels[channel].IsPlaying;
        Log.Warning($"AUDIO MANAGER: Non esiste il canale numero {channel}");
        return false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Destroyed) return;
        for (var i = 0; i < NumeroCanali; i++) channels[i] = Owner.Add<AudioSource>();
    }
}
