namespace Engine;

/// <summary>The computed samples of a clip. A mono sound has the same ones on both sides.</summary>
internal sealed record Waveform(float[] Left, float[] Right)
{
    private const float EffectLoudness = 0.16f;
    private const float Peak = 0.8f;

    public static readonly Waveform Silence = new([0], [0]);

    public static Waveform Of(Recipe recipe)
    {
        var samples = recipe.Compute();
        var waveform = new Waveform(samples, samples);
        waveform.Level(EffectLoudness);
        return waveform;
    }

    /// <summary>Brings all sounds to a like loudness, measured where each is loudest, and none over the peak.</summary>
    public void Level(float loudness)
    {
        var volume = MathF.Min(loudness / MathF.Max(Loudest(Left), Loudest(Right)), Peak / MathF.Max(Highest(Left), Highest(Right)));
        if (!float.IsFinite(volume)) return;
        Scale(Left, volume);
        if (Right != Left) Scale(Right, volume);
    }

    /// <summary>The highest effective value of any twentieth of a second. Low notes count less, as they do to the ear.</summary>
    private static float Loudest(float[] samples)
    {
        const int window = Mixer.Rate / 20;
        const float bassFollows = 0.018f;
        var (loudest, sum, bass) = (0f, 0f, 0f);
        for (var i = 0; i < samples.Length; i++)
        {
            bass += bassFollows * (samples[i] - bass);
            sum += (samples[i] - bass) * (samples[i] - bass);
            if (i % window != window - 1 && i != samples.Length - 1) continue;
            loudest = MathF.Max(loudest, sum / window);
            sum = 0;
        }

        return MathF.Sqrt(loudest);
    }

    private static float Highest(float[] samples)
    {
        var highest = 0f;
        foreach (var sample in samples) highest = MathF.Max(highest, MathF.Abs(sample));
        return highest;
    }

    private static void Scale(float[] samples, float volume)
    {
        foreach (ref var sample in samples.AsSpan()) sample *= volume;
    }
}
