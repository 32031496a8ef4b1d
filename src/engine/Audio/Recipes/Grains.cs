namespace Engine;

/// <summary>Granular synthesis: a cloud of tiny tones that die at once, as in bubbles, crackling, crushed crystals.</summary>
public sealed record Grains(float Seconds, float Low, float High, uint Seed = 1) : Recipe
{
    private const int Steps = 64;

    /// <summary>Time constants after which a grain is silent.</summary>
    private const float Over = 6;

    private readonly Values<(float, float)> crowd = new((0, 1));

    public override float Length => Seconds;

    /// <summary>Grains a second, where they are densest.</summary>
    public float Rate { get; init; } = 500;

    /// <summary>A grain's time constant in cycles: 1 crackles, 5 is a bubble or a crystal.</summary>
    public float Ring { get; init; } = 1;

    /// <summary>The higher, the fewer grains stand out from the others.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>The higher, the quieter are grains of a high pitch.</summary>
    public float Tilt { get; init; }

    /// <summary>How much a grain's pitch rises in its time constant, as that of a bubble does.</summary>
    public float Rise { get; init; }

    /// <summary>How dense they are over the length, from 0 to 1.</summary>
    public (float Part, float Density)[] Crowd
    {
        init => crowd = new Values<(float, float)>(value);
    }

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var density = Curve.Through(crowd.ToArray());
        var chance = Chance.Settled(Seed + tuning.Variation);
        for (var time = 0f; ;)
        {
            time -= MathF.Log(1 - chance.Share()) / Rate;
            if (time >= Seconds) return;
            if (chance.Share() > density.Evaluate(time / Seconds)) continue;
            var height = MathF.Pow(High / Low, chance.Share());
            var volume = MathF.Pow(chance.Share(), Spread) * MathF.Pow(height, -Tilt);
            if (chance.Share() < 0.5f) volume = -volume;
            var frequency = tuning.Pitch * Low * height;
            var (start, count) = (SampleCount(time), SampleCount(Over * Ring / frequency));
            if (start + count < samples.Length) Add(samples.Slice(start, count), frequency, volume);
        }
    }

    private void Add(Span<float> samples, float frequency, float volume)
    {
        var decay = Ring / frequency * Mixer.Rate;
        var loss = MathF.Exp(-1 / decay);
        var (x, y) = (volume, 0f);
        for (; samples.Length > 0; samples = samples[Math.Min(Steps, samples.Length)..])
        {
            var done = Over - samples.Length / decay;
            var (sin, cos) = MathF.SinCos(MathF.Tau * frequency * (1 + Rise * done) / Mixer.Rate);
            (sin, cos) = (loss * sin, loss * cos);
            foreach (ref var sample in samples[..Math.Min(Steps, samples.Length)])
            {
                sample += y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
        }
    }
}
