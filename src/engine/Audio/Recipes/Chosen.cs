namespace Engine;

/// <summary>A sound that is good with some seeds of its noise only: each variation takes the next of them.</summary>
internal sealed record Chosen(Recipe Source, Values<uint> Variations) : Recipe
{
    public override float Length => Source.Length;

    public override bool HasNotes => Source.HasNotes;

    internal override void AddTo(Span<float> samples, Tuning tuning) =>
        Source.AddTo(samples, tuning with { Variation = Variations[(int)(tuning.Variation % (uint)Variations.Count)] });
}
