namespace Engine;

/// <summary>Filters whose frequency may glide evenly in pitch from the first sample to the last.</summary>
internal static class Filter
{
    public static void LowPass(float[] samples, float frequency, float glideTo) =>
        Run(samples, frequency, glideTo, 1.4f, static (_, _, low) => low);

    public static void HighPass(float[] samples, float frequency, float glideTo) =>
        Run(samples, frequency, glideTo, 1.4f, static (high, _, _) => high);

    /// <summary>Filters twice, so that little hiss is left above.</summary>
    public static void BandPass(float[] samples, float frequency, float glideTo, float sharpness)
    {
        for (var pass = 0; pass < 2; pass++) Run(samples, frequency, glideTo, 1 / sharpness, static (_, band, _) => band);
    }

    /// <summary>A state-variable filter: one pass gives what lies above, around and below the frequency.</summary>
    private static void Run(float[] samples, float frequency, float glideTo, float damping, Func<float, float, float, float> choose)
    {
        if (glideTo <= 0) glideTo = frequency;
        var (first, second) = (0f, 0f);
        var (g, scale) = (0f, 0f);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % 32 == 0)
            {
                var now = frequency * MathF.Pow(glideTo / frequency, (float)i / samples.Length);
                g = MathF.Tan(MathF.PI * MathF.Min(now / Mixer.Rate, 0.45f));
                scale = 1 / (1 + g * (g + damping));
            }

            var high = (samples[i] - (g + damping) * first - second) * scale;
            var band = g * high + first;
            var low = g * band + second;
            first = g * high + band;
            second = g * band + low;
            samples[i] = choose(high, damping * band, low);
        }
    }
}
