namespace Engine;

/// <summary>Filters whose frequency may move: it is a function of the share of the sound that is done, from 0 to 1.</summary>
internal static class Filter
{
    public static void LowPass(float[] samples, Func<float, float> frequency) =>
        Run(samples, frequency, 1.4f, low: 1);

    public static void HighPass(float[] samples, Func<float, float> frequency) =>
        Run(samples, frequency, 1.4f, high: 1);

    /// <summary>Filters twice, so that little hiss is left above.</summary>
    public static void BandPass(float[] samples, Func<float, float> frequency, float sharpness)
    {
        for (var pass = 0; pass < 2; pass++) Run(samples, frequency, 1 / sharpness, band: 1);
    }

    /// <summary>A frequency that moves evenly in pitch; 0 keeps it.</summary>
    public static Func<float, float> Glide(float from, float to) =>
        to > 0 ? part => from * MathF.Pow(to / from, part) : _ => from;

    /// <summary>A state-variable filter: one pass gives what lies above, around and below the frequency, each as loud as asked for.</summary>
    private static void Run(float[] samples, Func<float, float> frequency, float damping, float high = 0, float band = 0, float low = 0)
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

            var above = (samples[i] - (g + damping) * first - second) * scale;
            var around = g * above + first;
            var below = g * around + second;
            first = g * above + around;
            second = g * around + below;
            samples[i] = high * above + band * damping * around + low * below;
        }
    }
}
