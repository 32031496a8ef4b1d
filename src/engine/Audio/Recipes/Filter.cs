namespace Engine;

/// <summary>Filters whose frequency may move. It is asked for with the part of the samples that is done, from 0 to 1.</summary>
internal static class Filter
{
    public static void LowPass(float[] samples, Func<float, float> frequency) =>
        Run(samples, frequency, 1.4f, static (_, _, low) => low);

    public static void HighPass(float[] samples, Func<float, float> frequency) =>
        Run(samples, frequency, 1.4f, static (high, _, _) => high);

    /// <summary>Filters twice, so that little hiss is left above.</summary>
    public static void BandPass(float[] samples, Func<float, float> frequency, float sharpness)
    {
        for (var pass = 0; pass < 2; pass++) Run(samples, frequency, 1 / sharpness, static (_, band, _) => band);
    }

    /// <summary>A frequency that moves evenly in pitch; 0 keeps it.</summary>
    public static Func<float, float> Glide(float from, float to) =>
        to > 0 ? part => from * MathF.Pow(to / from, part) : _ => from;

    /// <summary>A state-variable filter: one pass gives what lies above, around and below the frequency.</summary>
    private static void Run(float[] samples, Func<float, float> frequency, float damping, Func<float, float, float, float> choose)
    {
        var (first, second) = (0f, 0f);
        var (g, scale) = (0f, 0f);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % 32 == 0)
            {
                g = MathF.Tan(MathF.PI * MathF.Min(frequency((float)i / samples.Length) / Mixer.Rate, 0.45f));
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
