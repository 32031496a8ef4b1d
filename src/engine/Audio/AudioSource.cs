namespace Engine;

/// <summary>
/// Plays one clip at a time, in real time whatever the time scale. Its time is that of what is heard. Without a
/// sound device it keeps time by the clock, so that it also ends.
/// </summary>
public sealed class AudioSource : Component
{
    private const float HighestPitch = 100;

    private AudioClip? clip;
    private float volume = 1;
    private float pitch = 1;
    private bool loop;
    private bool muted;
    private bool playing;
    private bool paused;
    private double time;
    private double timeReadAt;
    private ClipVoice? voice;

    /// <summary>Changing it stops the old one.</summary>
    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            Stop();
            clip = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = value > 0 ? MathF.Min(value, 1) : 0;
            ShapeVoice();
        }
    }

    /// <summary>Speed of playing: 2 is an octave higher and takes half the time.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            KeepTime();
            pitch = value > 0 ? MathF.Min(value, HighestPitch) : 0;
            ShapeVoice();
        }
    }

    /// <summary>Turned off while playing, the clip goes on to its end.</summary>
    public bool Loop
    {
        get => loop;
        set
        {
            KeepTime();
            loop = value;
            ShapeVoice();
        }
    }

    public bool Muted
    {
        get => muted;
        set
        {
            muted = value;
            ShapeVoice();
        }
    }

    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying
    {
        get
        {
            KeepTime();
            return playing;
        }
    }

    /// <summary>It waits for <see cref="Resume"/>.</summary>
    public bool IsPaused => paused;

    /// <summary>Seconds into the clip, as it is heard now.</summary>
    public float Time
    {
        get
        {
            KeepTime();
            return (float)time;
        }
        set
        {
            KeepTime();
            time = Math.Clamp(value, 0, clip?.Length ?? 0);
            if (playing) BeHeard();
        }
    }

    /// <summary>Plays the clip from its start.</summary>
    public void Play()
    {
        Stop();
        if (CanPlay) Start();
    }

    /// <summary>Plays another clip once beside the source's own, with its volume and pitch of this moment.</summary>
    public void PlayOnce(AudioClip other)
    {
        if (!CanPlay || !SoundOutput.IsOpen) return;
        Mixer.Add(new ClipVoice(other, 0) { Volume = Loudness, Pitch = pitch });
    }

    public void Pause()
    {
        KeepTime();
        if (!playing) return;
        playing = false;
        paused = true;
        Silence();
    }

    /// <summary>Goes on after <see cref="Pause"/>.</summary>
    public void Resume()
    {
        if (paused && CanPlay) Start();
    }

    public void Stop()
    {
        playing = false;
        paused = false;
        time = 0;
        Silence();
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable && !IsPlaying) Play();
    }

    protected internal override void OnDisabled() => Stop();

    /// <summary>Gives the mixer a voice that plays on from here.</summary>
    internal void BeHeard()
    {
        Silence();
        if (!SoundOutput.IsOpen) return;
        voice = new ClipVoice(clip!, time);
        ShapeVoice();
        Mixer.Add(voice);
    }

    private float Loudness => muted ? 0 : volume;

    private bool CanPlay => Enabled && !Destroyed && Owner.ActiveInHierarchy;

    private void Start()
    {
        if (clip is null) return;
        playing = true;
        paused = false;
        timeReadAt = Sound.Now;
        BeHeard();
    }

    private void KeepTime()
    {
        if (!playing) return;
        var now = Sound.Now;
        time = voice is not null && SoundOutput.IsOpen ? voice.Time : time + (now - timeReadAt) * pitch;
        timeReadAt = now;

        // A clip that lasts a whole number of frames must not take one more because of rounding.
        if (time < clip!.Length - 1e-4) return;
        if (loop)
        {
            time %= clip.Length;
        }
        else
        {
            playing = false;
            time = 0;
            voice = null;
        }
    }

    private void ShapeVoice()
    {
        if (voice is null) return;
        voice.Volume = Loudness;
        voice.Pitch = pitch;
        voice.Loop = loop;
    }

    private void Silence()
    {
        voice?.Release();
        voice = null;
    }
}
