namespace Engine;

/// <summary>The course of one clip at a time, faded in from whatever was there before.</summary>
internal sealed class ClipPlayback
{
    private float[] earlier = [];
    private float fadeLength;
    private float faded;
    private double time;
    private int start;

    public AnimationClip? Clip { get; private set; }

    /// <summary>It came to its end. A clip that loops never does.</summary>
    public bool Ended { get; private set; }

    /// <summary>Rounds played: 0.5 is the middle of the first one.</summary>
    public float NormalizedTime
    {
        get => Clip is null ? 0 : Clip.Length > 0 ? (float)(time / Clip.Length) : 1;
        set
        {
            if (Clip is null) return;
            time = value * Clip.Length;
            Ended = false;
            Show();
        }
    }

    public void Start(AnimationClip clip, float fade = 0, float normalizedTime = 0)
    {
        start++;
        Clip = clip;
        fadeLength = fade;
        faded = 0;
        if (fade > 0)
        {
            if (earlier.Length < clip.TrackCount) earlier = new float[clip.TrackCount];
            clip.Read(earlier);
        }

        NormalizedTime = normalizedTime;
    }

    public void Stop()
    {
        start++;
        Clip = null;
    }

    /// <summary>Plays on; true when the clip has come to its end just now.</summary>
    public bool Advance(float seconds)
    {
        if (Clip is null || (Ended && faded >= fadeLength)) return false;
        var (ours, from, endedBefore) = (start, time, Ended);
        faded += MathF.Abs(seconds);
        time += seconds * Clip.Speed;
        if (!Clip.Loops && time >= Clip.Length)
        {
            time = Clip.Length;
            Ended = true;
        }

        Show();
        if (!endedBefore) RunActions(Clip, from);
        return Ended && !endedBefore && start == ours;
    }

    /// <summary>Shows a moment that something else than time decides; the fade goes on.</summary>
    public void ShowAt(float normalizedTime, float seconds)
    {
        faded += MathF.Abs(seconds);
        NormalizedTime = normalizedTime;
    }

    private void Show()
    {
        // The first round includes the very end, so that it can be shown by its time.
        var local = (float)(Clip!.Loops && time > Clip.Length ? time % Clip.Length : time);
        if (faded < fadeLength) Clip.Show(local, earlier, faded / fadeLength);
        else Clip.Show(local);
    }

    private void RunActions(AnimationClip clip, double from)
    {
        var to = Ended ? double.MaxValue : time;
        if (!clip.Loops || clip.Length <= 0)
        {
            clip.Actions.Run(from, to, ref start);
            return;
        }

        var ours = start;
        for (var round = Math.Floor(from / clip.Length) * clip.Length; round < to && start == ours; round += clip.Length)
        {
            clip.Actions.Run(from - round, Math.Min(to - round, clip.Length), ref start);
        }
    }
}
