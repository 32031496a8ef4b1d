namespace Engine;

internal sealed record Overlay(Recipe First, Recipe Second, float After) : Recipe
{
    public override float Length => MathF.Max(First.Length, After + Second.Length);

    public override bool HasNotes => First.HasNotes || Second.HasNotes;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        First.AddTo(samples, tuning);
        Second.AddTo(samples[Math.Min(SampleCount(After), samples.Length)..], tuning);
    }
}
