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
        var (ofLast, ofOlder) = (2 * loss * MathF.Cos(turn), loss * loss);
        var (older, last) = (0f, Volume * loss * MathF.Sin(turn));
        for (var i = 1; i < samples.Length; i++)
        {
            samples[i] += last;
            (older, last) = (last, ofLast * last - ofOlder * older);
        }
    }
}
