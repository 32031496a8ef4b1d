namespace Engine;

/// <summary>A struck thing of wood, glass or metal. Its modes follow from a few numbers that say what it is.</summary>
/// <param name="Ring">Seconds until the lowest mode has faded by 60 decibels.</param>
public sealed record Solid(float Frequency, float Ring) : Recipe
{
    private const float Highest = 16000;
    private const float FadeOut = 0.002f;

    public override float Length => MathF.Min(0.9f * Ring, Cut);

    public int Modes { get; init; } = 12;

    /// <summary>How much sooner high modes die: below 0.3 for metal and glass, 1 for wood.</summary>
    public float Damping { get; init; } = 1;

    /// <summary>How far the modes stand apart.</summary>
    public float Gap { get; init; } = 0.6f;

    /// <summary>Above 1 they stand ever further apart, as in a bar or a plate.</summary>
    public float Stretch { get; init; } = 1;

    /// <summary>Milliseconds for which the striker touches it: long for a soft one, which wakes no high modes.</summary>
    public float Contact { get; init; } = 0.2f;

    /// <summary>Two halves that differ by this part of the frequency beat against each other, as in a bell.</summary>
    public float Split { get; init; }

    /// <summary>Seconds after which the rest is not heard.</summary>
    public float Cut { get; init; } = float.PositiveInfinity;

    /// <summary>Two things of one kind differ in this.</summary>
    public uint Seed { get; init; } = 1;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var own = new float[Math.Min(SampleCount(Length), samples.Length)];
        AddModes(own, tuning.Pitch * Frequency);
        if (Split > 0) AddModes(own, tuning.Pitch * Frequency * (1 + Split));
        for (var i = 0; i < own.Length; i++) samples[i] += own[i] * MathF.Min(1, (own.Length - i) / (FadeOut * Mixer.Rate));
    }

    private void AddModes(float[] samples, float frequency)
    {
        var chance = Chance.Settled(Seed);
        for (var i = 0; i < Modes; i++)
        {
            var ratio = i == 0 ? 1 : 1 + Gap * MathF.Pow(i + 0.3f * chance.Signed(), Stretch);
            var dull = frequency * ratio * Contact / 1000;
            var volume = (0.65f + 0.35f * chance.Signed()) / (1 + 4 * dull * dull);
            if (frequency * ratio < Highest) new Mode(ratio, volume, Ring / MathF.Pow(ratio, Damping)).AddTo(samples, frequency);
        }
    }
}
