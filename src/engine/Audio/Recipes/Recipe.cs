namespace Engine;

/// <summary>
/// Describes a sound: tones, noise and strings, laid over each other or in a row, then shaped. Nothing is
/// computed until the sound is needed. A recipe serves wherever an <see cref="AudioClip"/> is asked for.
/// </summary>
public abstract class Recipe
{
    /// <summary>Seconds.</summary>
    public abstract float Length { get; }

    /// <summary>Adds the sound to samples, the first of which is its start.</summary>
    internal abstract void AddTo(Span<float> samples);

    internal float[] Compute()
    {
        var samples = new float[SampleCount(Length)];
        AddTo(samples);
        return samples;
    }

    internal static int SampleCount(float seconds) => (int)MathF.Round(seconds * Mixer.Rate);

    /// <summary>Notes that start one after the other and ring on.</summary>
    public static Recipe Run(float gap, params Recipe[] notes)
    {
        var run = notes[0];
        for (var i = 1; i < notes.Length; i++) run = run.With(notes[i], after: i * gap);
        return run;
    }

    /// <summary>Lays another sound over this one.</summary>
    public Recipe With(Recipe other, float after = 0) => new Overlay(this, other, after);

    /// <summary>Lets another sound follow when this one has ended.</summary>
    public Recipe Then(Recipe next, float pause = 0) => With(next, Length + pause);

    /// <summary>The whole sound's final loudness is levelled; this sets a part's share in it.</summary>
    public Recipe WithVolume(float volume) => Treat(samples =>
    {
        for (var i = 0; i < samples.Length; i++) samples[i] *= volume;
    });

    /// <summary>Gives the volume a course over the sound's length, from 0 to 1.</summary>
    public Recipe Shape(params (float Part, float Volume)[] points)
    {
        var curve = Curve.Smooth(points);
        return Treat(samples =>
        {
            for (var i = 0; i < samples.Length; i++) samples[i] *= curve.Evaluate((float)i / samples.Length);
        });
    }

    /// <summary>Takes away what lies above a frequency, which may glide.</summary>
    public Recipe LowPass(float frequency, float glideTo = 0) => Treat(s => Filter.LowPass(s, frequency, glideTo));

    /// <summary>Takes away what lies below a frequency.</summary>
    public Recipe HighPass(float frequency, float glideTo = 0) => Treat(s => Filter.HighPass(s, frequency, glideTo));

    /// <summary>Leaves only what lies around a frequency.</summary>
    public Recipe BandPass(float frequency, float glideTo = 0, float sharpness = 1) =>
        Treat(s => Filter.BandPass(s, frequency, glideTo, sharpness));

    /// <summary>Cuts it short or adds silence.</summary>
    public Recipe Lasting(float length) => new Treated(this, length, static _ => { });

    /// <summary>Lets it sound in a small room.</summary>
    public Recipe InRoom(float amount = 0.2f, float tail = 0.35f) =>
        new Treated(this, Length + tail, samples => new Room().Apply(samples, amount, SampleCount(tail)));

    /// <summary>Blends the last part into the beginning, so that the sound can repeat without a seam.</summary>
    public Recipe Looped(float overlap = 0.2f) =>
        new Treated(this, Length - overlap, samples => Seam.Close(samples, SampleCount(overlap)));

    private Recipe Treat(Action<float[]> treatment) => new Treated(this, Length, treatment);
}
