namespace Engine;

/// <summary>One of the ways in which a struck thing swings.</summary>
/// <param name="Ratio">Its frequency as a multiple of the thing's own.</param>
/// <param name="Ring">Seconds until it has faded by 60 decibels.</param>
public readonly record struct Mode(float Ratio, float Volume, float Ring)
{
    /// <summary>Adds a sine that dies away.</summary>
    internal void AddTo(Span<float> samples, float frequency)
    {
        var turn = MathF.Tau * Ratio * frequency / Mixer.Rate;
        var loss = MathF.Pow(0.001f, 1 / (Ring * Mixer.Rate));
        var wide = Vector<float>.Count;
        Span<float> start = stackalloc float[2 * wide];
        for (var i = 0; i < start.Length; i++) start[i] = Volume * MathF.Pow(loss, i) * MathF.Sin(turn * i);

        // A damped sine follows from its last two samples. So does each lane of a vector from the last two vectors.
        var (ofLast, ofOlder) = (2 * MathF.Pow(loss, wide) * MathF.Cos(turn * wide), MathF.Pow(loss, 2 * wide));
        var (older, last) = (new Vector<float>(start), new Vector<float>(start[wide..]));
        for (; samples.Length >= wide; samples = samples[wide..])
        {
            (new Vector<float>(samples) + older).CopyTo(samples);
            (older, last) = (last, ofLast * last - ofOlder * older);
        }

        for (var i = 0; i < samples.Length; i++) samples[i] += older[i];
    }
}
