namespace Engine;

/// <summary>Clips, texts and calls laid out in time, with markers to start from.</summary>
public sealed class Timeline : Component
{
    private readonly List<(float Start, AnimationClip Clip)> clips = [];
    private readonly List<TextTrack> texts = [];
    private readonly List<TimelineMarker> markers = [];
    private readonly TimedActions actions = new();
    private double time;
    private float regionStart;
    private float regionEnd = float.MaxValue;
    private int start;

    /// <summary>It came to its end, or to the marker to play to, and does not loop.</summary>
    public event Action? Finished;

    public bool Loops { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game stands still, as menus do.</summary>
    public bool UsesRealTime { get; set; }

    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>The end of the last thing in it, in seconds.</summary>
    public float Length { get; private set; }

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<TimelineMarker> Markers => markers;

    /// <summary>Setting it shows that moment and calls nothing.</summary>
    public float Time
    {
        get => (float)time;
        set
        {
            start++;
            time = Math.Clamp(value, 0, Length);
            Show();
        }
    }

    public Timeline Add(float at, AnimationClip clip)
    {
        clips.Add((at, clip));
        clips.Sort(static (a, b) => a.Start.CompareTo(b.Start));
        actions.Add(clip.Actions, at);
        return Reach(at + clip.Length);
    }

    public Timeline At(float at, Action action)
    {
        actions.Add(at, action);
        return Reach(at);
    }

    public Timeline Mark(string name, float at)
    {
        markers.Add(new TimelineMarker(name, at));
        markers.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        return Reach(at);
    }

    /// <summary>Lets the timeline rule a text, whose lines are added to the result.</summary>
    public TextTrack AddText(TextRenderer text)
    {
        var track = new TextTrack(this, text);
        texts.Add(track);
        return track;
    }

    /// <summary>Goes on from <see cref="Time"/> to the end, or begins anew when it stands there.</summary>
    public void Play()
    {
        regionStart = 0;
        regionEnd = float.MaxValue;
        if (time >= End) Time = 0;
        IsPlaying = true;
    }

    /// <summary>Plays from one marker to another, or to the end.</summary>
    public void Play(TimelineMarker from, TimelineMarker? to = null)
    {
        regionStart = from.Time;
        regionEnd = to?.Time ?? float.MaxValue;
        Time = regionStart;
        IsPlaying = true;
    }

    internal Timeline Reach(float end)
    {
        Length = MathF.Max(Length, end);
        return this;
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable) Play();
    }

    protected internal override void OnFrame()
    {
        if (!IsPlaying) return;
        var from = time;
        time += (UsesRealTime ? Clock.RealDelta : Clock.Delta) * Speed;
        var over = time >= End;
        if (over) time = End;
        Show();

        var ours = start;
        actions.Run(from, over && End >= Length ? double.MaxValue : time, ref start);
        if (!over || start != ours) return;
        if (Loops)
        {
            Time = regionStart;
            return;
        }

        IsPlaying = false;
        Finished?.Invoke();
    }

    private float End => MathF.Min(regionEnd, Length);

    /// <summary>Shows this moment, whatever was shown before: clips to come stand at their beginning, past ones at their end.</summary>
    private void Show()
    {
        for (var i = clips.Count - 1; i >= 0 && clips[i].Start > time; i--) clips[i].Clip.Show(0);
        foreach (var (at, clip) in clips)
        {
            if (at <= time) clip.Show(MathF.Min((float)time - at, clip.Length));
        }

        foreach (var text in texts) text.Show((float)time);
    }
}
