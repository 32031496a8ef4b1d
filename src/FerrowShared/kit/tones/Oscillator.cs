namespace Corvane.FerrowShared;

/// <summary>A pure tone, which may glide and swell while it sounds.</summary>
/// <param name="gain">Its strength, before <paramref name="clip"/> cuts off what is louder.</param>
/// <param name="samplingFreq">Samples a second of what it is mixed into.</param>
public sealed class Oscillator(double freq = 440, float gain = 1, float clip = 1, double samplingFreq = 12000) : GeneratorI
{
    private const float FadeStep = 0.01f;

    private double phase;
    private volatile float volume;
    private volatile float targetVolume = 1;

    public double freq { get; set; } = freq;

    public float gain { get; set; } = gain;

    public float clip { get; set; } = clip;

    public bool IsStopped => volume == 0 && targetVolume == 0;

    public void Start() => targetVolume = 1;

    public void Stop() => targetVolume = 0;

    public void OnAudioFilterRead(Span<float> data, int channels)
    {
        var increment = freq * Math.Tau / samplingFreq;
        for (var i = 0; i < data.Length; i += channels)
        {
            volume += Math.Clamp(targetVolume - volume, -FadeStep, FadeStep);
            phase = (phase + increment) % Math.Tau;
            var sample = Math.Clamp((float)Math.Sin(phase) * gain, -clip, clip) * volume;
            data[i] += sample;
            if (channels == 2) data[i + 1] += sample;
        }
    }
}
