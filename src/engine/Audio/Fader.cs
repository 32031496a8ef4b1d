namespace Engine;

/// <summary>A volume that reaches its goal within milliseconds but never jumps, which would click.</summary>
internal sealed class Fader
{
    private const float Step = 1 / (0.004f * Mixer.Rate);

    /// <summary>Where it is now. A sound whose beginning doesn't click sets it, so as not to be faded in.</summary>
    public float Volume { get; set; }

    public void Apply(Span<float> stereo, float goal)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            Volume += Math.Clamp(goal - Volume, -Step, Step);
            stereo[i] *= Volume;
            stereo[i + 1] *= Volume;
        }
    }
}
