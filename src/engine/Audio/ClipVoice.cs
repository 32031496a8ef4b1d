namespace Engine;

/// <summary>A clip being heard from a given time on.</summary>
internal sealed class ClipVoice(AudioClip clip, double start) : Voice
{
    private readonly Task<Recording> recording = clip.Take();
    private readonly Latest<Moment> latest = new(new Moment { Time = start });
    private double position = start * Mixer.Rate;
    private long begin = -1;

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Seconds into the clip that are heard now.</summary>
    public double Time
    {
        get
        {
            var (heard, moment) = (SoundOutput.Heard, latest.Read());
            if (heard <= moment.Begin) return start;
            var time = moment.Time + moment.Pitch * (heard - moment.Frame) / Mixer.Rate;
            return time < 0 ? time + clip.Length : time;
        }
    }

    protected override bool IsReady => recording.IsCompleted;

    protected override bool BeginsAtOnce => start == 0 && !Loop;

    protected override bool Fill(Span<float> stereo)
    {
        var (left, right, scale) = recording.Result;
        var (pitch, loop) = (Pitch, Loop);
        if (begin < 0) begin = Mixer.Frame;
        latest.Write(new Moment { Begin = begin, Frame = Mixer.Frame, Time = position / Mixer.Rate, Pitch = pitch });
        for (var i = 0; i < stereo.Length; i += 2)
        {
            if (position >= left.Length)
            {
                if (!loop)
                {
                    stereo[i..].Clear();
                    return false;
                }

                position %= left.Length;
            }

            var at = (int)position;
            var part = (float)(position - at);
            var next = at + 1 < left.Length ? at + 1 : loop ? 0 : at;
            stereo[i] = scale * float.Lerp(left[at], left[next], part);
            stereo[i + 1] = scale * float.Lerp(right[at], right[next], part);
            position += pitch;
        }

        return true;
    }

    /// <summary>Where the clip is at a frame of the mix, and since which frame it plays.</summary>
    private struct Moment
    {
        public long Begin;
        public long Frame;
        public double Time;
        public float Pitch;
    }
}
