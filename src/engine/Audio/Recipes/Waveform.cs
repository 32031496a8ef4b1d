namespace Engine;

/// <summary>The computed samples of a clip. A mono sound has the same ones on both sides.</summary>
internal sealed record Waveform(float[] Left, float[] Right)
{
    public const float EffectLoudness = 0.1f;

    private const float MostBent = 1.4f;

    private static readonly SoftEdge Edge = new(0.5f, 0.8f);

    public float Highest => MathF.Max(HighestOf(Left), HighestOf(Right));

    /// <summary>Sharp hits may reach their loudness at the cost of their highest peaks, which nobody hears.</summary>
    public static Waveform Of(Recipe recipe)
    {
        var samples = recipe.Compute();
        var waveform = new Waveform(samples, samples);
        waveform.Level(EffectLoudness, MostBent * Edge.Highest);
        foreach (ref var sample in samples.AsSpan()) sample = Edge.Bend(sample);
        return waveform;
    }

    /// <summary>Brings all sounds to a like loudness, and none over the peak.</summary>
    public void Level(float loudness, float peak = float.PositiveInfinity)
    {
        var volume = MathF.Min(loudness / MathF.Max(Loudness.Of(Left), Loudness.Of(Right)), peak / Highest);
        if (!float.IsFinite(volume)) return;
        Scale(Left, volume);
        if (Right != Left) Scale(Right, volume);
    }

    private static float HighestOf(float[] samples)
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
