namespace Engine;

/// <summary>A volume that reaches its goal within milliseconds but never jumps, which would click.</summary>
internal sealed class Fader
{
    private const float Step = 1 / (0.004f * Mixer.Rate);

    private float volume;

    public bool IsSilent => volume == 0;

    public void Apply(Span<float> stereo, float goal)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            volume += Math.Clamp(goal - volume, -Step, Step);
            stereo[i] *= volume;
            stereo[i + 1] *= volume;
        }
    }
}
