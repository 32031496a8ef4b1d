namespace Engine;

/// <summary>Many small sounds that follow each other or fall together: dice, splinters, clapping hands.</summary>
public sealed record Scatter : Recipe
{
    private static readonly float[] Speeds = [-0.9f, -0.4f, 0, 0.4f, 0.9f];

    private readonly int count;
    private readonly float length;
    private readonly Values<Recipe> kinds;

    /// <param name="length">Seconds in which they begin.</param>
    /// <param name="kinds">They come in turn; each is computed once.</param>
    public Scatter(int count, float length, params IEnumerable<Recipe> kinds)
    {
        this.count = count;
        this.length = length;
        this.kinds = new Values<Recipe>([.. kinds]);
    }

    public override float Length => length + (1 + Spread) * kinds.ToArray().Max(kind => kind.Length);

    /// <summary>Above 0 they come ever slower, below 0 ever faster.</summary>
    public float Rush { get; init; }

    /// <summary>Whether the sounds begin at any time and come in no order, as people do.</summary>
    public bool Loose { get; init; }

    /// <summary>0 is a machine, 1 has no beat.</summary>
    public float Jitter { get; init; } = 1;

    /// <summary>How much quieter the quietest is.</summary>
    public float Uneven { get; init; } = 0.75f;

    /// <summary>Above 0 they grow quieter.</summary>
    public float Fade { get; init; }

    /// <summary>How much faster than written, and how much slower, they may be played.</summary>
    public float Spread { get; init; }

    public uint Seed { get; init; } = 1;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var speeds = Spread > 0 ? Speeds.Length : 1;
        var played = new float[Spread > 0 ? SampleCount(Length - length) : 0];
        foreach (var ofKind in Draw(kinds.Count * speeds, tuning).ToLookup(hit => hit.Sound / speeds))
        {
            var sound = kinds[ofKind.Key].Compute(tuning);
            foreach (var alike in ofKind.ToLookup(hit => hit.Sound % speeds))
            {
                var heard = Spread > 0 ? Play(sound, MathF.Pow(1 + Spread, Speeds[alike.Key]), played) : sound;
                foreach (var hit in alike) Add(heard, samples[Math.Min(SampleCount(hit.Part * length), samples.Length)..], hit.Volume);
            }
        }
    }

    private static ReadOnlySpan<float> Play(float[] sound, float speed, float[] played)
    {
        var count = (int)((sound.Length - 1) / speed);
        for (var i = 0; i < count; i++)
        {
            var position = i * speed;
            var at = (int)position;
            played[i] = sound[at] + (position - at) * (sound[at + 1] - sound[at]);
        }

        return played.AsSpan(0, count);
    }

    private static void Add(ReadOnlySpan<float> sound, Span<float> samples, float volume)
    {
        var count = Math.Min(sound.Length, samples.Length);
        var whole = count - count % Vector<float>.Count;
        for (var i = 0; i < whole; i += Vector<float>.Count)
        {
            (new Vector<float>(samples[i..]) + volume * new Vector<float>(sound[i..])).CopyTo(samples[i..]);
        }

        for (var i = whole; i < count; i++) samples[i] += volume * sound[i];
    }

    private IEnumerable<(float Part, float Volume, int Sound)> Draw(int sounds, Tuning tuning)
    {
        var chance = Chance.Settled(Seed + tuning.Variation);
        for (var i = 0; i < count; i++)
        {
            var part = Paced(Loose ? chance.Share() : (i + (1 - Jitter) / 2 + Jitter * chance.Share()) / count);
            var volume = (1 - Uneven * chance.Share()) * MathF.Pow(1 - 0.97f * part, Fade);
            yield return (part, volume, Loose ? (int)(chance.Share() * sounds) : i % sounds);
        }
    }

    private float Paced(float part) => Rush < 0 ? 1 - MathF.Pow(1 - part, 1 - Rush) : MathF.Pow(part, 1 + Rush);
}
