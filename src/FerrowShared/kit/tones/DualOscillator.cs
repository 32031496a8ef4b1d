namespace Corvane.FerrowShared;

/// <summary>Two tones that sound as one.</summary>
public sealed class DualOscillator : GeneratorI
{
    /// <summary>Has no tones yet.</summary>
    public DualOscillator()
    {
    }

    public DualOscillator(double freq1, double freq2, float gain1, float gain2, float clip1, float clip2)
    {
        osc1 = new Oscillator(freq1, gain1, clip1);
        osc2 = new Oscillator(freq2, gain2, clip2);
    }

    public Oscillator? osc1 { get; set; }

    public Oscillator? osc2 { get; set; }

    /// <summary>Whoever plays it knows it again by this.</summary>
    public int id { get; set; }

    public bool IsStopped => osc1 is null or { IsStopped: true } && osc2 is null or { IsStopped: true };

    public void Start()
    {
        osc1?.Start();
        osc2?.Start();
    }

    public void Stop()
    {
        osc1?.Stop();
        osc2?.Stop();
    }

    public void OnAudioFilterRead(Span<float> data, int channels)
    {
        osc1?.OnAudioFilterRead(data, channels);
        osc2?.OnAudioFilterRead(data, channels);
    }
}
