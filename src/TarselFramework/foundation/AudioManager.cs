/// <summary>
/// Plays sound effects over a fixed set of channels. What repeats differs a little in pitch, unless it holds notes, and
/// what is asked for twice at a time is heard once, but louder.
/// </summary>
public sealed class AudioManager : Singleton<AudioManager>
{
    private const int ChannelCount = 16;
    private const float RepeatPitch = 0.04f;

    /// <summary>Closer sounds are heard as one.</summary>
    private const double AtOnce = 0.03;

    /// <summary>Numbers of their own: what is heard never changes how a match goes on.</summary>
    private static readonly Random Pitches = new(1);

    private readonly Channel[] channels = new Channel[ChannelCount];

    public bool limitsSoundsAtOnce { get; set; }

    public int mostSoundsAtOnce { get; set; } = ChannelCount;

    /// <summary>The one that has played longest, but for loops.</summary>
    private Channel Oldest => channels.MaxBy(static channel => channel.Source.Loop ? 0 : channel.Age)!;

    /// <summary>Plays a clip once and gives the source that plays it, or none when nothing does.</summary>
    /// <param name="pitch">Any but 1 is kept exactly.</param>
    /// <param name="randomPitch">How far the pitch may differ to both sides.</param>
    /// <param name="waitForComplete">Plays nothing while the channel is busy.</param>
    /// <param name="playOnEmptyChannel">Takes a free channel instead of the given one, or the one that has played longest.</param>
    public AudioSource? Play(
        AudioClip? clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0,
        bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        var chosen = channels[Math.Clamp(channel, 0, ChannelCount - 1)];
        if (waitForComplete && chosen.Source.IsPlaying) return null;
        var last = clip is null ? null : LastOf(clip);
        var repeats = last?.Pitch == pitch;
        if (repeats && playOnEmptyChannel && last!.Age < AtOnce && last.Source.IsPlaying)
        {
            last.Source.Volume = new Vector2(last.Source.Volume, volume).Length();
            return last.Source;
        }

        if (limitsSoundsAtOnce && channels.Count(static other => other.Source.IsPlaying) >= mostSoundsAtOnce) return null;
        if (playOnEmptyChannel) chosen = Array.Find(channels, static other => !other.Source.IsPlaying) ?? Oldest;
        if (repeats && pitch == 1 && randomPitch == 0 && !clip!.HasNotes) randomPitch = RepeatPitch;
        return chosen.Play(clip, pitch, randomPitch, volume);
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
        if (channel >= 0 && channel < ChannelCount) return channels[channel].Source.IsPlaying;
        Log.Warning($"AUDIO MANAGER: Non esiste il canale numero {channel}");
        return false;
    }

    public void StopAll()
    {
        foreach (var channel in channels) channel.Source.Stop();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Destroyed) return;
        for (var i = 0; i < ChannelCount; i++) channels[i] = new Channel(Owner.Add<AudioSource>());
    }

    /// <summary>The channel that played the clip last.</summary>
    private Channel? LastOf(AudioClip clip)
    {
        Channel? last = null;
        foreach (var channel in channels)
        {
            if (channel.Source.Clip == clip && (last is null || channel.Age < last.Age)) last = channel;
        }

        return last;
    }

    private sealed class Channel(AudioSource source)
    {
        private double start;

        public AudioSource Source => source;

        /// <summary>As it was asked for.</summary>
        public float Pitch { get; private set; }

        /// <summary>Seconds since its sound began.</summary>
        public double Age => Clock.RealNowExact - start;

        public AudioSource Play(AudioClip? clip, float pitch, float randomPitch, float volume)
        {
            start = Clock.RealNowExact;
            Pitch = pitch;
            source.Clip = clip;
            source.Loop = false;
            source.Pitch = pitch + randomPitch * (2 * Pitches.NextSingle() - 1);
            source.Volume = volume;
            source.Play();
            return source;
        }
    }
}
