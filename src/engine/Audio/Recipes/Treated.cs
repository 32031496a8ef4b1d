namespace Engine;

/// <summary>Works samples over.</summary>
internal delegate void Treatment<in T>(float[] samples, T values, Tuning tuning);

/// <summary>A sound that is computed by itself and then worked over.</summary>
/// <param name="Treatment">Holds no values of its own, so that the same treatment with the same values is equal.</param>
internal sealed record Treated<T>(Recipe Source, float Seconds, T Values, Treatment<T> Treatment) : Recipe
{
    public override float Length => Seconds;

    public override bool HasNotes => Source.HasNotes;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var own = new float[SampleCount(MathF.Max(Seconds, Source.Length))];
        Source.AddTo(own, tuning);
        Treatment(own, Values, tuning);
        var count = Math.Min(samples.Length, SampleCount(Seconds));
        for (var i = 0; i < count; i++) samples[i] += own[i];
    }
}
