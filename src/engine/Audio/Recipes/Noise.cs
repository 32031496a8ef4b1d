namespace Engine;

/// <summary>Even noise, to be filtered and shaped. The same number gives the same noise, so that a sound is always itself.</summary>
public sealed class Noise(float length, uint number = 1) : Recipe
{
    public override float Length => length;

    /// <summary>How fast it fades; 0 keeps the volume.</summary>
    public int Decay { get; init; }

    internal override void AddTo(Span<float> samples)
    {
        var count = Math.Min(SampleCount(length), samples.Length);
        var state = number * 2654435761u | 1;
        for (var i = 0; i < count; i++)
        {
            state ^= state << 13;
            state ^= state >> 17;
            state ^= state << 5;
            var volume = 0.5f;
            for (var power = 0; power < Decay; power++) volume *= 1 - (float)i / count;
            samples[i] += volume * (int)state / int.MaxValue;
        }
    }
}
