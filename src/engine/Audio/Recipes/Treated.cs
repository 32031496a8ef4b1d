namespace Engine;

/// <summary>A sound that is computed by itself and then worked over.</summary>
internal sealed class Treated(Recipe source, float length, Action<float[]> treatment) : Recipe
{
    public override float Length => length;

    internal override void AddTo(Span<float> samples)
    {
        var own = new float[SampleCount(MathF.Max(length, source.Length))];
        source.AddTo(own);
        treatment(own);
        var count = Math.Min(samples.Length, SampleCount(length));
        for (var i = 0; i < count; i++) samples[i] += own[i];
    }
}
