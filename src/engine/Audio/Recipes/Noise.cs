namespace Engine;

/// <summary>White noise, to be filtered and shaped. The same seed gives the same noise, so that a sound is always itself.</summary>
public sealed record Noise(float Seconds, uint Seed = 1) : Recipe
{
    public override float Length => Seconds;

    /// <summary>How fast it fades; 0 keeps the volume.</summary>
    public int Decay { get; init; }

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var count = Math.Min(SampleCount(Seconds), samples.Length);
        var chance = new Chance(Seed + tuning.Variation);
        for (var i = 0; i < count; i++)
        {
            var volume = 0.5f;
            for (var power = 0; power < Decay; power++) volume *= 1 - (float)i / count;
            samples[i] += volume * chance.Signed();
        }
    }
}
