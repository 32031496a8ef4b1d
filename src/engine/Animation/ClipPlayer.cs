namespace Engine;

/// <summary>Plays clips by name, one at a time.</summary>
public sealed class ClipPlayer : Component
{
    private readonly List<AnimationClip> clips = [];
    private readonly ClipPlayback playback = new();

    /// <summary>A clip that does not loop came to its end.</summary>
    public event Action<AnimationClip>? Finished;

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game stands still, as menus do.</summary>
    public bool UsesRealTime { get; set; }

    /// <summary>Plays the first clip each time the component starts to run.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>Rounds of the current clip; set it to show any moment.</summary>
    public float NormalizedTime
    {
        get => playback.NormalizedTime;
        set => playback.NormalizedTime = value;
    }

    public void Add(AnimationClip clip) => clips.Add(clip);

    public AnimationClip Get(string name) =>
        clips.Find(clip => clip.Name == name) ?? throw new ArgumentException($"{Owner.Name} has no clip {name}.");

    /// <summary>Plays the first clip from its start.</summary>
    public void Play() => playback.Start(clips[0]);

    /// <summary>Plays a clip from its start, faded in over some seconds.</summary>
    public void Play(string name, float fade = 0) => playback.Start(Get(name), fade);

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable) Play();
    }

    protected internal override void OnFrame()
    {
        var seconds = UsesRealTime ? Clock.RealDelta : Clock.Delta;
        if (playback.Advance(seconds * Speed)) Finished?.Invoke(playback.Clip!);
    }
}
