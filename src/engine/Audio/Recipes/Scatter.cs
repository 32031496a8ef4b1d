namespace Engine;

/// <summary>Many small sounds that follow each other or fall together: dice, splinters, clapping hands.</summary>
public sealed record Scatter : Recipe
{
    private readonly int count;
    private readonly float length;
    private readonly Values<Recipe> kinds;

    /// <param name="length">Seconds in which they begin.</param>
    /// <param name="kinds">They come in turn; each is computed once.</param>
    public Scatter(int count, float length, params IEnumerable<Recipe> kinds)
    {
        (this.count, this.length) = (count, length);
        this.kinds = new Values<Recipe>([.. kinds]);
    }

    public override float Length => length + (1 + Spread) * kinds.ToArray().Max(kind => kind.Length);

    /// <summary>Above 0 they come ever slower, below 0 ever faster.</summary>
    public float Rush { get; init; }

    /// <summary>They begin at any time and come in no order, as people do.</summary>
    public bool Loose { get; init; }

    /// <summary>0 is a machine, 1 has no beat.</summary>
    public float Jitter { get; init; } = 1;

    /// <summary>How much quieter the quietest is.</summary>
    public float Uneven { get; init; } = 0.75f;

    /// <summary>Above 0 they grow quieter.</summary>
    public float Fade { get; init; }

    /// <summary>How much faster than written, and how much slower, they may be played.</summary>
    public float Spread { get; init; }

    public uint Number { get; init; } = 1;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var sounds = new float[kinds.Count][];
        for (var i = 0; i < sounds.Length; i++) sounds[i] = kinds[i].Compute(tuning);
        var chance = Chance.Settled(Number + tuning.Variation);
        for (var i = 0; i < count; i++)
        {
            var part = Paced(Loose ? chance.Part() : (i + (1 - Jitter) / 2 + Jitter * chance.Part()) / count);
            var volume = (1 - Uneven * chance.Part()) * MathF.Pow(1 - 0.97f * part, Fade);
            var speed = Spread == 0 ? 1 : MathF.Pow(1 + Spread, chance.Swing());
            var kind = Loose ? (int)(chance.Part() * sounds.Length) : i % sounds.Length;
            Add(sounds[kind], samples[Math.Min(SampleCount(part * length), samples.Length)..], volume, speed);
        }
    }

    private static void Add(float[] sound, Span<float> samples, float volume, float speed)
    {
        var count = Math.Min(samples.Length, (int)((sound.Length - 1) / speed));
        for (var i = 0; i < count; i++)
        {
            var at = (int)(i * speed);
            samples[i] += volume * (sound[at] + (i * speed - at) * (sound[at + 1] - sound[at]));
        }
    }

    private float Paced(float part) => Rush < 0 ? 1 - MathF.Pow(1 - part, 1 - Rush) : MathF.Pow(part, 1 + Rush);
}
