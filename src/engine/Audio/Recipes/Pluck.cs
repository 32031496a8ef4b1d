namespace Engine;

/// <summary>A plucked string: a burst of noise that runs round in a loop and loses its edge on the way.</summary>
public sealed class Pluck(float frequency, float length) : Recipe
{
    public override float Length => length;

    /// <summary>From 0, a soft thumb, to 1, a pick.</summary>
    public float Brightness { get; init; } = 0.3f;

    internal override void AddTo(Span<float> samples)
    {
        // The smoothing below delays by half a sample.
        var period = Mixer.Rate / frequency - 0.5f;
        var whole = (int)period;
        var part = period - whole;
        var burst = new Noise((whole + 1f) / Mixer.Rate).LowPass(600 + 5000 * Brightness).Compute();
        var mean = burst.Average();
        var highest = burst.Max(sample => MathF.Abs(sample - mean));
        var line = new float[whole + 1];
        for (var i = 0; i < line.Length; i++) line[i] = (burst[i % burst.Length] - mean) / highest;

        var loss = MathF.Pow(0.001f, 1 / (frequency * length));
        var count = Math.Min(SampleCount(length), samples.Length);
        var (at, last) = (0, 0f);
        for (var i = 0; i < count; i++)
        {
            var newer = line[(at + 1) % line.Length];
            var older = line[at];
            var now = newer + (older - newer) * part;
            line[at] = loss * (now + last) / 2;
            last = now;
            at = (at + 1) % line.Length;
            samples[i] += now * MathF.Min(1, MathF.Min(i / (0.002f * Mixer.Rate), (count - i) / (0.02f * Mixer.Rate)));
        }
    }
}
