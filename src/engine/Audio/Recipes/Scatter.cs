using System.Numerics;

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
        var sounds = kinds.ToArray().Select(kind => kind.Compute(tuning)).ToArray();
        if (Spread > 0) sounds = [.. sounds.SelectMany(sound => Speeds.Select(speed => Play(sound, MathF.Pow(1 + Spread, speed))))];
        var chance = Chance.Settled(Number + tuning.Variation);
        for (var i = 0; i < count; i++)
        {
            var part = Paced(Loose ? chance.Part() : (i + (1 - Jitter) / 2 + Jitter * chance.Part()) / count);
            var volume = (1 - Uneven * chance.Part()) * MathF.Pow(1 - 0.97f * part, Fade);
            var sound = sounds[Loose ? (int)(chance.Part() * sounds.Length) : i % sounds.Length];
            Add(sound, samples[Math.Min(SampleCount(part * length), samples.Length)..], volume);
        }
    }

    private static float[] Play(float[] sound, float speed)
    {
        var played = new float[(int)((sound.Length - 1) / speed)];
        for (var i = 0; i < played.Length; i++)
        {
            var position = i * speed;
            var at = (int)position;
            played[i] = sound[at] + (position - at) * (sound[at + 1] - sound[at]);
        }

        return played;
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

    private float Paced(float part) => Rush < 0 ? 1 - MathF.Pow(1 - part, 1 - Rush) : MathF.Pow(part, 1 + Rush);
}
