namespace Corvane.FerrowShared;

/// <summary>Two tones that sound as one.</summary>
public sealed class DualOscillator(Oscillator osc1, Oscillator osc2) : GeneratorI
{
    public Oscillator osc1 { get; } = osc1;

    public Oscillator osc2 { get; } = osc2;

    /// <summary>Whoever plays it knows it again by this.</summary>
    public int id { get; set; }

    public bool IsStopped => osc1.IsStopped && osc2.IsStopped;

    public void Start()
    {
        osc1.Start();
        osc2.Start();
    }

    public void Stop()
    {
        osc1.Stop();
        osc2.Stop();
    }

    public void OnAudioFilterRead(Span<float> data, int channels)
    {
        osc1.OnAudioFilterRead(data, channels);
        osc2.OnAudioFilterRead(data, channels);
    }
}
