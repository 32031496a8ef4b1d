namespace Engine;

internal sealed class Overlay(Recipe first, Recipe second, float after) : Recipe
{
    public override float Length { get; } = MathF.Max(first.Length, after + second.Length);

    internal override void AddTo(Span<float> samples)
    {
        first.AddTo(samples);
        second.AddTo(samples[Math.Min(SampleCount(after), samples.Length)..]);
    }
}
