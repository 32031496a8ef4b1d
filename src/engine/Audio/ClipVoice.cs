namespace Engine;

/// <summary>A clip being heard from a given time on.</summary>
internal sealed class ClipVoice : Voice
{
    private readonly AudioClip clip;
    private double position;

    public ClipVoice(AudioClip clip, double time)
    {
        this.clip = clip;
        position = time * Mixer.Rate;
        clip.Prepare();
    }

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    protected override bool IsReady => clip.Waveform is not null;

    protected override bool Fill(Span<float> stereo)
    {
        var (left, right) = (clip.Waveform!.Left, clip.Waveform.Right);
        var (pitch, loop) = (Pitch, Loop);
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
            stereo[i] = left[at] + (left[next] - left[at]) * part;
            stereo[i + 1] = right[at] + (right[next] - right[at]) * part;
            position += pitch;
        }

        return true;
    }
}
