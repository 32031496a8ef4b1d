namespace Engine;

/// <summary>A note that is blown or bowed: it is brighter the louder it is, swells, and is never quite still.</summary>
public sealed record Held(float Frequency, float Seconds) : Recipe
{
    private const int TableSize = 2048;
    private const int MostHarmonics = 40;
    private const float HighestHarmonic = 12000;
    private const int Step = 16;
    private const float DriftLength = 0.04f;

    private Values<HeldBody> bodies = new([]);

    public override float Length => Seconds;

    public override bool HasNotes => true;

    /// <summary>How fast harmonics grow weaker upwards when it is loud; 0.4 is brass, 3 a flute.</summary>
    public float Loud { get; init; } = 1;

    /// <summary>How much faster when it is soft.</summary>
    public float Soft { get; init; } = 0.3f;

    /// <summary>Loudness of the even harmonics; a clarinet has hardly any.</summary>
    public float Even { get; init; } = 1;

    /// <summary>Resonances that make some harmonics louder.</summary>
    public HeldBody[] Bodies
    {
        init => bodies = new Values<HeldBody>(value);
    }

    /// <summary>Seconds until it has its full volume.</summary>
    public float Attack { get; init; } = 0.06f;

    public float Release { get; init; } = 0.08f;

    /// <summary>Part of the volume that is left at its end.</summary>
    public float Sustain { get; init; } = 1;

    /// <summary>Depth in semitones.</summary>
    public float Vibrato { get; init; }

    /// <summary>How much the volume swings with the vibrato.</summary>
    public float Tremble { get; init; }

    /// <summary>Of vibrato and tremble, in hertz.</summary>
    public float Rate { get; init; } = 5;

    public float Breath { get; init; }

    /// <summary>Semitones by which it begins too low.</summary>
    public float Scoop { get; init; }

    public uint Seed { get; init; } = 1;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var frequency = tuning.Pitch * Frequency;
        var (soft, loud) = (Table(frequency, Loud + Soft), Table(frequency, Loud));
        var air = new Noise(Seconds, Seed).BandPass(1.5f * frequency, sharpness: 0.7f).Compute(tuning with { Pitch = 1 });
        var chance = Chance.Settled(Seed + tuning.Variation);
        var (lastDrift, nextDrift, driftPart) = (0f, chance.Signed(), 0f);
        var (swing, phase, step) = (0f, 0f, 0f);
        var count = Math.Min(SampleCount(Seconds), samples.Length);
        for (var i = 0; i < count; i++)
        {
            var time = (float)i / Mixer.Rate;
            if (i % Step == 0)
            {
                swing = MathF.Min(1, time / 0.35f) * MathF.Sin(MathF.Tau * Rate * time);
                var drift = float.Lerp(lastDrift, nextDrift, Ease(driftPart));
                var semitones = Vibrato * swing - Scoop * MathF.Exp(-time / (0.4f * Attack + 0.01f)) + 0.06f * drift;
                step = frequency * MathF.Pow(2, semitones / 12) / Mixer.Rate;
                driftPart += Step / (DriftLength * Mixer.Rate);
                if (driftPart >= 1) (lastDrift, nextDrift, driftPart) = (nextDrift, chance.Signed(), driftPart - 1);
            }

            var swell = Ease(MathF.Min(1, time / Attack));
            var volume = swell * MathF.Min(1, (Seconds - time) / Release) * float.Lerp(1, Sustain, time / Seconds) * (1 + Tremble * swing);
            var at = (int)(phase * TableSize);
            var part = phase * TableSize - at;
            var (ofSoft, ofLoud) = (soft[at] + part * (soft[at + 1] - soft[at]), loud[at] + part * (loud[at + 1] - loud[at]));
            samples[i] += volume * (ofSoft + volume * (ofLoud - ofSoft) + Breath * (1.6f - 0.6f * swell) * air[i]);
            phase += step;
            phase -= MathF.Floor(phase);
        }
    }

    /// <summary>A wavetable: one cycle, and its first sample once more.</summary>
    private float[] Table(float frequency, float slope)
    {
        var harmonics = Math.Max(1, Math.Min(MostHarmonics, (int)(HighestHarmonic / frequency)));
        var table = new float[TableSize + 1];
        var energy = 0f;
        for (var harmonic = 1; harmonic <= harmonics; harmonic++)
        {
            var volume = MathF.Pow(harmonic, -slope) * (0.25f + bodies.ToArray().Sum(body => body.At(harmonic * frequency)));
            if (harmonic % 2 == 0) volume *= Even;
            energy += volume * volume;
            var (y, x) = MathF.SinCos(0.7f * harmonic * harmonic);
            var (sin, cos) = MathF.SinCos(MathF.Tau * harmonic / TableSize);
            foreach (ref var sample in table.AsSpan())
            {
                sample += volume * y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
        }

        foreach (ref var sample in table.AsSpan()) sample /= MathF.Sqrt(energy);
        return table;
    }
}
