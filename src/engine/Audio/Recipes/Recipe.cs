namespace Engine;

/// <summary>
/// Describes a sound: tones, noise and strings, laid over each other or in a row, then shaped. Nothing is
/// computed until the sound is needed. A recipe serves wherever an <see cref="AudioClip"/> is asked for, and
/// equals any other with the same values.
/// </summary>
public abstract record Recipe
{
    /// <summary>Seconds.</summary>
    public abstract float Length { get; }

    /// <summary>It holds notes, whose pitch is not left to chance.</summary>
    public virtual bool HasNotes => false;

    /// <summary>Adds the sound to samples, the first of which is its start.</summary>
    internal abstract void AddTo(Span<float> samples, Tuning tuning);

    internal float[] Compute() => Compute(Tuning.AsWritten);

    internal float[] Compute(Tuning tuning)
    {
        var samples = new float[SampleCount(Length)];
        AddTo(samples, tuning);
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

    /// <summary>Lays another ready sound over this one, as loud as it unless told otherwise.</summary>
    public Recipe And(Recipe other, float after = 0, float volume = 1) => Levelled(1).With(other.Levelled(volume), after);

    /// <summary>Lets another sound follow when this one has ended.</summary>
    public Recipe Then(Recipe next) => With(next, Length);

    /// <summary>The sound of the same thing, smaller or larger: every frequency is multiplied, the length stays.</summary>
    public Recipe Pitched(float pitch) => new Tuned(this, pitch, 0);

    /// <summary>The sound of the same thing another time: other noise, of which there is no end.</summary>
    public Recipe Varied(uint variation) => new Tuned(this, 1, variation);

    /// <summary>Lets <see cref="Varied"/> choose among some variations only.</summary>
    public Recipe OnlyVaried(params uint[] variations) => new Chosen(this, new Values<uint>(variations));

    /// <summary>The whole sound's final loudness is levelled; this sets a part's share in it.</summary>
    public Recipe WithVolume(float volume) => Treat(volume, static (samples, volume, _) =>
    {
        foreach (ref var sample in samples.AsSpan()) sample *= volume;
    });

    /// <summary>Gives the volume an envelope over the sound's length, from 0 to 1.</summary>
    public Recipe Shape(params (float Part, float Volume)[] points) => Treat(new Values<(float, float)>(points), static (samples, points, _) =>
    {
        var curve = Curve.Smooth(points.ToArray());
        for (var i = 0; i < samples.Length; i++) samples[i] *= curve.Evaluate((float)i / samples.Length);
    });

    /// <summary>It swells for some seconds, then dies away, fast at first.</summary>
    /// <param name="decay">Seconds in which about a third is left.</param>
    public Recipe AttackDecay(float attack, float decay) => Treat((attack, decay), static (samples, values, _) =>
    {
        const float fade = 0.4f;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (float)i / Mixer.Rate;
            var rest = MathF.Min(1, (1 - (float)i / samples.Length) / fade);
            samples[i] *= MathF.Min(1, time / values.attack) * MathF.Exp((values.attack - time) / values.decay) * Ease(rest);
        }
    });

    /// <summary>Lets the volume tremble without a pattern.</summary>
    /// <param name="rate">Changes a second.</param>
    /// <param name="depth">From 0, none, to 1, down to silence.</param>
    public Recipe Flutter(float rate, float depth, uint seed = 1) => Treat((rate, depth, seed), static (samples, values, tuning) =>
    {
        var chance = Chance.Settled(values.seed + tuning.Variation);
        var (last, next) = (chance.Share(), chance.Share());
        var part = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] *= 1 - values.depth * float.Lerp(last, next, Ease(part));
            part += values.rate / Mixer.Rate;
            if (part < 1) continue;
            part--;
            (last, next) = (next, chance.Share());
        }
    });

    /// <summary>Saturates it, from denser up to a crunch: what is quiet gains most.</summary>
    public Recipe Saturate(float strength) => Treat(strength, static (samples, strength, _) =>
    {
        var highest = samples.Max(MathF.Abs);
        if (highest == 0) return;
        foreach (ref var sample in samples.AsSpan())
        {
            var pressed = strength * sample / highest;
            sample = pressed / MathF.Sqrt(1 + pressed * pressed);
        }
    });

    /// <summary>Takes away what lies above a frequency, which may glide.</summary>
    public Recipe LowPass(float frequency, float glideTo = 0) => Treat((frequency, glideTo), static (samples, values, tuning) =>
        Filter.LowPass(samples, Filter.Glide(tuning.Pitch * values.frequency, tuning.Pitch * values.glideTo)));

    /// <summary>Takes away what lies below a frequency.</summary>
    public Recipe HighPass(float frequency) => Treat(frequency, static (samples, frequency, tuning) =>
        Filter.HighPass(samples, _ => tuning.Pitch * frequency));

    /// <summary>Leaves only what lies around a frequency.</summary>
    public Recipe BandPass(float frequency, float glideTo = 0, float sharpness = 1) => Treat((frequency, glideTo, sharpness), static (samples, values, tuning) =>
        Filter.BandPass(samples, Filter.Glide(tuning.Pitch * values.frequency, tuning.Pitch * values.glideTo), values.sharpness));

    /// <summary>Leaves only what lies around a frequency that goes up and down over the sound's length, from 0 to 1.</summary>
    public Recipe Band(float sharpness, params (float Part, float Frequency)[] path) =>
        Treat((sharpness, new Values<(float, float Frequency)>(path)), static (samples, values, tuning) =>
        {
            var course = Curve.Smooth([.. values.Item2.ToArray().Select(point => (point.Item1, MathF.Log(tuning.Pitch * point.Frequency)))]);
            Filter.BandPass(samples, part => MathF.Exp(course.Evaluate(part)), values.sharpness);
        });

    /// <summary>Cuts it short or adds silence.</summary>
    public Recipe Lasting(float length) => Treat(length, length, static (_, _, _) => { });

    /// <summary>Lets it sound in a room.</summary>
    /// <param name="size">1 is a small wooden room, 2 a hall.</param>
    public Recipe InRoom(float amount = 0.2f, float tail = 0.35f, float size = 1) => Treat(Length + tail, (amount, tail, size), static (samples, values, _) =>
        new Room(values.size).Apply(samples, values.amount, SampleCount(values.tail)));

    /// <summary>Crossfades the last part into the beginning, so that the sound can repeat without a seam.</summary>
    public Recipe Looped(float overlap = 0.2f) => Treat(Length - overlap, overlap, static (samples, overlap, _) =>
        Seam.Close(samples, SampleCount(overlap)));

    /// <summary>Eases in and out on the way from 0 to 1.</summary>
    internal static float Ease(float part) => part * part * (3 - 2 * part);

    private Recipe Levelled(float volume) => Treat(volume, static (samples, volume, _) =>
        new Waveform(samples, samples).Level(volume * Waveform.EffectLoudness));

    private Recipe Treat<T>(T values, Treatment<T> treatment) => Treat(Length, values, treatment);

    private Recipe Treat<T>(float length, T values, Treatment<T> treatment) => new Treated<T>(this, length, values, treatment);
}
