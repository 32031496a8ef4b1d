namespace Engine;

/// <summary>One note of an oscillator, which fades like something struck unless told otherwise.</summary>
public sealed record Tone(float Frequency, float Seconds) : Recipe
{
    public override float Length => Seconds;

    public Wave Wave { get; init; }

    public float Volume { get; init; } = 1;

    /// <summary>Seconds until it has its full volume.</summary>
    public float Attack { get; init; } = 0.002f;

    /// <summary>How fast it fades: 0 keeps the volume, 3 is a drop of water, 8 a knock.</summary>
    public int Decay { get; init; } = 3;

    /// <summary>Seconds in which it is let go at its end.</summary>
    public float Release { get; init; } = 0.005f;

    /// <summary>The frequency that it glides to; 0 keeps it.</summary>
    public float GlideTo { get; init; }

    /// <summary>Part of the length after which the glide is over.</summary>
    public float GlideEnd { get; init; } = 1;

    /// <summary>Depth in semitones.</summary>
    public float Vibrato { get; init; }

    /// <summary>In hertz.</summary>
    public float VibratoRate { get; init; } = 5.5f;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var count = Math.Min(SampleCount(Seconds), samples.Length);
        var (pitch, glide) = (tuning.Pitch * Frequency, GlideTo > 0 ? MathF.Pow(GlideTo / Frequency, 1 / (GlideEnd * Seconds * Mixer.Rate)) : 1);
        var phase = 0f;
        for (var i = 0; i < count; i++)
        {
            var time = (float)i / Mixer.Rate;
            samples[i] += Volume * VolumeAt(time) * Shape(phase);
            if (time < GlideEnd * Seconds) pitch *= glide;
            var swing = Vibrato == 0 ? 1 : 1 + Vibrato * 0.0595f * MathF.Sin(MathF.Tau * VibratoRate * time);
            phase += pitch * swing / Mixer.Rate;
            phase -= MathF.Floor(phase);
        }
    }

    private float VolumeAt(float time)
    {
        var volume = 1f;
        for (var i = 0; i < Decay; i++) volume *= 1 - time / Seconds;
        if (time < Attack) volume *= time / Attack;
        if (Seconds - time < Release) volume *= (Seconds - time) / Release;
        return volume;
    }

    private float Shape(float phase)
    {
        var sine = MathF.Sin(MathF.Tau * phase);
        return Wave switch
        {
            Wave.Triangle => MathF.Asin(0.98f * sine) * 0.7f,
            Wave.Square => sine / MathF.Sqrt(sine * sine + 0.04f) * 0.6f,
            Wave.Saw => (sine + MathF.Sin(2 * MathF.Tau * phase) / 2 + MathF.Sin(3 * MathF.Tau * phase) / 3
                + MathF.Sin(4 * MathF.Tau * phase) / 4) * 0.5f,
            _ => sine,
        };
    }
}
