namespace Engine;

internal sealed record Tuned(Recipe Source, float Pitch, uint Variation) : Recipe
{
    public override float Length => Source.Length;

    public override bool HasNotes => Source.HasNotes;

    internal override void AddTo(Span<float> samples, Tuning tuning) =>
        Source.AddTo(samples, new Tuning(tuning.Pitch * Pitch, tuning.Variation + Variation));
}
