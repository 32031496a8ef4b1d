namespace Engine;

/// <summary>Formant synthesis: a voice without words, of a person or an animal. A mouth that moves colours a buzz and breath.</summary>
/// <param name="Moments">
/// What the throat does and when, parted by blanks: seconds, hertz, loudness of the buzz and of the breath, and the
/// mouth's three lowest resonances, as in "0:400:0:.01:910/1480/3080". It moves smoothly from one to the next.
/// </param>
public sealed record Throat(string Moments) : Recipe
{
    private const int Step = 32;
    private const float FadeOut = 0.01f;

    public override float Length => Read()[^1].Time + (Syllables.Count - 1) * Syllables.Gap;

    /// <summary>Repeats the moments in one breath.</summary>
    public Syllables Syllables { get; init; } = new(1, 0, 1, 1);

    /// <summary>Multiplies the pitch, not the mouth.</summary>
    public float Height { get; init; } = 1;

    /// <summary>Size of the head: it lowers the mouth's resonances, not the pitch.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Part of each swing in which the throat is open: low is pressed, high is soft.</summary>
    public float Open { get; init; } = 0.5f;

    /// <summary>Hertz above which the buzz is weak.</summary>
    public float Brightness { get; init; } = 3000;

    /// <summary>How much each swing's length differs.</summary>
    public float Jitter { get; init; }

    /// <summary>How much each swing's loudness differs.</summary>
    public float Roughness { get; init; }

    /// <summary>Above 1 the mouth rings less.</summary>
    public float Softness { get; init; } = 1;

    /// <summary>How deep the voice trembles, up to 1.</summary>
    public float Tremble { get; init; }

    /// <summary>Trembles a second.</summary>
    public float TrembleRate { get; init; } = 6;

    public uint Seed { get; init; } = 1;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
        var moments = Repeat(Read());
        var chance = Chance.Settled(Seed + tuning.Variation);
        Span<Resonance> mouth = stackalloc Resonance[6];
        var count = Math.Min(SampleCount(Length), samples.Length);
        var dullness = 1 - MathF.Exp(-MathF.Tau * MathF.Min(tuning.Pitch * Brightness / Mixer.Rate, 0.4f));
        var (phase, uneven, strength, odd) = (0f, 1f, 1f, false);
        var (buzz, breath, tone) = (0f, 0f, 0f);
        var (drift, slowDrift) = (0f, 0f);
        var (now, at, pitch, tremble) = (moments[0], 0, 0f, 0f);
        for (var i = 0; i < count; i++)
        {
            if (i % Step == 0)
            {
                var time = (float)i / Mixer.Rate;
                while (at + 2 < moments.Count && moments[at + 1].Time <= time) at++;
                now = ThroatMoment.Between(moments[at], moments[at + 1], time);
                slowDrift += 0.02f * (chance.Signed() - slowDrift);
                drift += 0.1f * (slowDrift - drift);
                var swing = MathF.Sin(MathF.Tau * TrembleRate * time);
                tremble = 1 - Tremble * (0.5f + 0.5f * swing);
                pitch = tuning.Pitch * now.Pitch * (1 - 0.2f * Tremble * swing + 8 * Jitter * drift);
                Shape(mouth, now, pitch, Size / tuning.Pitch);
            }

            buzz += 0.02f * (now.Buzz - buzz);
            breath += 0.02f * (now.Breath - breath);
            var step = pitch * uneven / Mixer.Rate;
            phase += step;
            if (phase >= 1)
            {
                phase--;
                odd = !odd;
                uneven = 1 + 2 * Jitter * chance.Signed();
                strength = 1 - Roughness * ((odd ? 0.6f : 0) + 0.4f * MathF.Abs(chance.Signed()));
            }

            tone += dullness * (strength * Pulse(phase, step) - tone);
            var air = 0.5f * chance.Signed() * breath;
            if (phase >= Open && buzz > 0.05f) air *= 0.4f;
            var sample = (buzz * tone + air) * tremble;
            foreach (ref var resonance in mouth) sample = resonance.Next(sample);
            samples[i] += sample * MathF.Min(1, (count - i) * (1 / (FadeOut * Mixer.Rate)));
        }
    }

    /// <summary>The air that one swing lets through. Where it stops suddenly, the edge is rounded so that it does not whistle.</summary>
    private float Pulse(float phase, float step)
    {
        var part = phase / Open;
        var pulse = part < 1 ? 2 * part - 3 * part * part : 0;
        var away = MathF.Abs(phase - Open);
        if (away >= step) return pulse;
        var edge = (1 - away / step) * (1 - away / step) / 2;
        return part < 1 ? pulse + edge : pulse - edge;
    }

    private void Shape(Span<Resonance> mouth, ThroatMoment moment, float pitch, float size)
    {
        mouth[0].Tune(MathF.Max(moment.First / size, 1.05f * pitch), Softness * (60 + 0.04f * moment.First) / size);
        mouth[1].Tune(moment.Second / size, Softness * 100 / size);
        mouth[2].Tune(moment.Third / size, Softness * 160 / size);
        mouth[3].Tune(3800 / size, Softness * 280 / size);
        mouth[4].Tune(4800 / size, Softness * 400 / size);
        mouth[5].Tune(6300 / size, Softness * 900 / size);
    }

    private List<ThroatMoment> Read() => [.. Moments.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(ThroatMoment.Parse)];

    private List<ThroatMoment> Repeat(List<ThroatMoment> moments)
    {
        var all = new List<ThroatMoment>();
        var (pitch, loudness) = (Height, 1f);
        for (var i = 0; i < Syllables.Count; i++)
        {
            foreach (var moment in moments) all.Add(moment.Repeated(i * Syllables.Gap, pitch, loudness));
            (pitch, loudness) = (pitch * Syllables.Pitch, loudness * Syllables.Loudness);
        }

        return all;
    }

    /// <summary>A filter that rings at one frequency and lets deep tones through.</summary>
    private struct Resonance
    {
        private float ofNew;
        private float ofLast;
        private float ofOlder;
        private float last;
        private float older;

        public void Tune(float frequency, float width)
        {
            var loss = MathF.Exp(-MathF.PI * width / Mixer.Rate);
            ofLast = 2 * loss * MathF.Cos(MathF.Tau * MathF.Min(frequency / Mixer.Rate, 0.45f));
            ofOlder = -loss * loss;
            ofNew = 1 - ofLast - ofOlder;
        }

        public float Next(float sample)
        {
            (older, last) = (last, ofNew * sample + (ofLast * last + ofOlder * older));
            return last;
        }
    }
}
