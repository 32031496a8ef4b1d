namespace Corvane.FerrowShared;

/// <summary>
/// Plays tones that change while they are heard, as for a finger that glides over strings. What never changes is better
/// made of a <see cref="Recipe"/>.
/// </summary>
public sealed class AudioGenerators : LiveSound
{
    private readonly Lock changing = new();
    private readonly List<GeneratorI> generators = [];

    /// <summary>Off, nothing of it is heard.</summary>
    public bool isGeneratingAudio { get; set; } = true;

    /// <summary>Sounds until it is stopped.</summary>
    public Oscillator GetOscillator(double freq = 440, float clip = 1, float gain = 1) =>
        Play(static () => new Oscillator(samplingFreq: Rate), oscillator =>
        {
            oscillator.freq = freq;
            oscillator.clip = clip;
            oscillator.gain = gain;
        });

    /// <summary>The tone with a weaker one an octave below.</summary>
    public DualOscillator GetOscillatorWithLowerHarmonic(double freq, float clip, float gain, float lowerHarmonicVolumeDivisor, int id) =>
        Play(static () => new DualOscillator(), pair =>
        {
            pair.osc1 = new Oscillator(freq, gain, clip, Rate);
            pair.osc2 = new Oscillator(freq / 2, gain / lowerHarmonicVolumeDivisor, clip / lowerHarmonicVolumeDivisor, Rate);
            pair.id = id;
        });

    /// <summary>Two tones for the caller to tune.</summary>
    public DualOscillator GetDualOscillator() => Play(static () => new DualOscillator(), static pair =>
    {
        pair.osc1 ??= new Oscillator(samplingFreq: Rate);
        pair.osc2 ??= new Oscillator(samplingFreq: Rate);
    });

    protected override void Fill(Span<float> samples, int channels)
    {
        if (!isGeneratingAudio) return;
        lock (changing)
        {
            foreach (var generator in generators)
            {
                if (!generator.IsStopped) generator.OnAudioFilterRead(samples, channels);
            }
        }
    }

    /// <summary>Takes one that has faded out before it makes another.</summary>
    private T Play<T>(Func<T> create, Action<T> tune) where T : class, GeneratorI
    {
        lock (changing)
        {
            var generator = generators.OfType<T>().FirstOrDefault(static generator => generator.IsStopped);
            if (generator is null) generators.Add(generator = create());
            tune(generator);
            generator.Start();
            return generator;
        }
    }
}
