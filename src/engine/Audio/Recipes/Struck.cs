namespace Engine;

/// <summary>Modal synthesis of a struck bar, string or skin: modes that ring and die.</summary>
public sealed record Struck : Recipe
{
    private const float Highest = 21600;

    private readonly float frequency;
    private readonly Values<Mode> modes;

    public Struck(float frequency, params Mode[] modes)
    {
        this.frequency = frequency;
        this.modes = new Values<Mode>(modes);
        Length = modes.Max(mode => mode.Ring);
    }

    public override float Length { get; }

    public override bool HasNotes => true;

    /// <summary>Hertz above which a mode is weak: low for felt, high for steel.</summary>
    public float Hardness { get; init; } = 20000;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var pitch = tuning.Pitch * frequency;
        foreach (var mode in modes.ToArray())
        {
            if (mode.Ratio * pitch > Highest) continue;
            var dull = mode.Ratio * pitch / Hardness;
            var count = Math.Min(SampleCount(mode.Ring), samples.Length);
            (mode with { Volume = mode.Volume / (1 + dull * dull) }).AddTo(samples[..count], pitch);
        }
    }
}
