namespace Engine;

/// <summary>
/// Turns down what would be too loud as a whole, so that many sounds at once stay themselves. It does so at once, as
/// a hit is loudest in its first moment, and the hit covers the jump.
/// </summary>
internal sealed class Limiter(float highest)
{
    private const float Up = 1 / (0.2f * Mixer.Rate);

    private float volume = 1;

    public void Apply(Span<float> stereo)
    {
        var peak = highest;
        foreach (var sample in stereo) peak = MathF.Max(peak, MathF.Abs(sample));
        var goal = highest / peak;
        if (goal == 1 && volume == 1) return;
        for (var i = 0; i < stereo.Length; i += 2)
        {
            volume = MathF.Min(goal, volume + Up);
            stereo[i] *= volume;
            stereo[i + 1] *= volume;
        }
    }
}
