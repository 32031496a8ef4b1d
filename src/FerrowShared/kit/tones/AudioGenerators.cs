namespace Corvane.FerrowShared;

/// <summary>
/// Plays tones that change while they are heard, as for a finger that glides over strings. What never changes is better
/// made of a <see cref="Recipe"/>.
/// </summary>
public sealed class AudioGenerators : LiveSound
{
    private readonly Lock changing = new();
    private readonly List<GeneratorI> generators = [];

    /// <summary>Sounds until it is stopped.</summary>
    public Oscillator GetOscillator(double freq = 440, float clip = 1, float gain = 1) =>
        Play(NewOscillator, oscillator => Tune(oscillator, freq, clip, gain));

    /// <summary>The tone with a weaker one an octave below.</summary>
    public DualOscillator GetOscillatorWithLowerHarmonic(double freq, float clip, float gain, float lowerHarmonicVolumeDivisor, int id) =>
        Play(static () => new DualOscillator(NewOscillator(), NewOscillator()), pair =>
        {
            Tune(pair.osc1, freq, clip, gain);
            Tune(pair.osc2, freq / 2, clip / lowerHarmonicVolumeDivisor, gain / lowerHarmonicVolumeDivisor);
            pair.id = id;
        });

    protected override void Fill(Span<float> samples, int channels)
    {
        lock (changing)
        {
            foreach (var generator in generators)
            {
                if (!generator.IsStopped) generator.OnAudioFilterRead(samples, channels);
            }
        }
    }

    private static Oscillator NewOscillator() => new(samplingFreq: Rate);

    private static void Tune(Oscillator oscillator, double freq, float clip, float gain)
    {
        oscillator.freq = freq;
        oscillator.clip = clip;
        oscillator.gain = gain;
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
