namespace Engine;

/// <summary>A plucked string (Karplus-Strong): a burst of noise that runs round in a loop and loses its edge on the way.</summary>
public sealed record Pluck(float Frequency, float Seconds) : Recipe
{
    private const float FadeIn = 0.0005f;
    private const float FadeOut = 0.02f;

    public override float Length => Seconds;

    /// <summary>Hertz above which the burst is weak: 500 is a soft thumb, 5000 a pick.</summary>
    public float Brightness { get; init; } = 2000;

    /// <summary>Part of the string at which it is plucked; 0 is everywhere at once.</summary>
    public float Place { get; init; }

    /// <summary>How fast it loses its edge, up to 0.5.</summary>
    public float Dullness { get; init; } = 0.5f;

    /// <summary>Seconds until it has faded by 60 decibels.</summary>
    public float Ring { get; init; } = 1;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var frequency = tuning.Pitch * Frequency;
        var period = Mixer.Rate / frequency - Dullness;
        var line = Burst((int)period, (int)(Place * Mixer.Rate / frequency));
        var part = period - line.Length;
        var delay = (1 - part) / (1 + part);
        var loss = MathF.Pow(0.001f, 1 / (frequency * Ring));
        var count = Math.Min(SampleCount(Seconds), samples.Length);
        var (lastHeard, lastDulled, lastDelayed) = (0f, 0f, 0f);
        for (var (i, at) = (0, 0); i < count; i++)
        {
            var heard = line[at];
            samples[i] += heard * MathF.Min(1, MathF.Min(i / (FadeIn * Mixer.Rate), (count - i) / (FadeOut * Mixer.Rate)));
            var dulled = loss * ((1 - Dullness) * heard + Dullness * lastHeard);
            lastDelayed = delay * (dulled - lastDelayed) + lastDulled;
            (lastHeard, lastDulled) = (heard, dulled);
            line[at] = lastDelayed;
            at = at + 1 == line.Length ? 0 : at + 1;
        }
    }

    private float[] Burst(int length, int place)
    {
        var noise = new Noise((length + 1f) / Mixer.Rate).LowPass(Brightness).Compute();
        var burst = new float[length];
        for (var i = 0; i < length; i++) burst[i] = place == 0 ? noise[i] : noise[i] - noise[(i + place) % length];
        var mean = burst.Average();
        var highest = burst.Max(sample => MathF.Abs(sample - mean));
        foreach (ref var sample in burst.AsSpan()) sample = (sample - mean) / highest;
        return burst;
    }
}
