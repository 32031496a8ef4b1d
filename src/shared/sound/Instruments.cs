/*
 * Turns a note into a Recipe by layering simple sources: struck modes, plucked strings, held tones
 * and filtered noise. Callers give a frequency in Hertz, which must be above zero for the pitched
 * instruments, and a length that only the strings and held voices use. Ukulele and Bass build on
 * String and Box, Guitar on Plucked and Box, Strings on Bowed, and the blows take their noise from
 * Hiss in Parts. Percussion ignores both arguments, so callers may pass zeros and change the pitch
 * afterwards with Pitched.
 */
using static Parts;

/// <summary>The collection's own little band: wood, strings and breath.</summary>
public static class Instruments
{
    public static Recipe Marimba(float frequency, float length)
    {
        // Higher bars ring shorter: the factor is 1 at 262 Hertz and about 0.53 an octave up,
        // which cuts the main mode from 2.2 to about 1.17.
        var ring = MathF.Pow(262 / frequency, 0.913f);
        // The mode at 1.0045 lies about 1.2 Hertz above the main one at 262, so the two beat
        // slowly against each other. The second Struck stays at 302 for every note, since it is
        // the mallet's knock and not the pitch.
        return new Struck(frequency, new(1, 1, 2.2f * ring), new(3.98f, 1, 0.239f * ring), new(9.9f, 0.023f, 0.193f * ring), new(1.0045f, 0.25f, 1.32f * ring)) { Hardness = 8886 }
            .With(new Struck(302, new(1, 0.09f, 0.05f), new(1.7f, 0.063f, 0.04f), new(2.9f, 0.045f, 0.03f), new(4.3f, 0.027f, 0.025f)))
            .With(Hiss(0.0167f, 1192, 4));
    }

    public static Recipe Xylophone(float frequency, float length)
    {
        var ring = MathF.Pow(523 / frequency, 1.02f);
        return new Struck(frequency, new(1, 1, 1.3f * ring), new(3, 1, 0.13f * ring), new(6.1f, 0.048f, 0.3f * ring), new(1.0042f, 0.25f, 0.78f * ring)) { Hardness = 10161 }
            .With(new Struck(261, new(1, 0.33f, 0.169f), new(1.7f, 0.23f, 0.135f), new(2.9f, 0.165f, 0.1f), new(4.3f, 0.1f, 0.085f)))
            .With(Hiss(0.046f, 1060, 2.95f));
    }

    public static Recipe Glockenspiel(float frequency, float length)
    {
        // The small exponent keeps high notes ringing: an octave above 1047 still has about 0.85
        // of the time.
        var ring = MathF.Pow(1047 / frequency, 0.24f);
        return new Struck(frequency, new(1, 1, 2.1f * ring), new(2.756f, 1, 0.53f * ring), new(5.404f, 0.56f, 0.28f * ring)) { Hardness = 17000 }
            .With(Hiss(0.003f, 3900, 0.035f, 2));
    }

    /// <summary>Strummed: high strings are struck a little later.</summary>
    public static Recipe Ukulele(float frequency, float length)
    {
        // An octave above 262 Hertz starts 0.035 later. Lower notes would give a negative wait,
        // hence the floor at zero.
        var strum = MathF.Max(0, 0.035f * MathF.Log2(frequency / 262));
        var sound = String(frequency, 0.252f, 1.865f, 4, 553, 6084).With(Box(237, 0.327f, 0.204f)).With(Hiss(0.008f, 7000, 0.165f, 2));
        // Damping comes before the wait is put in front, so a late string still sounds for its
        // whole length. A length of 0.5 gives 0.85 of sound, whose fade starts at 0.6, or 0.71 of
        // the whole.
        return new Silence(strum).Then(sound.Damped(length + 0.1f, 0.25f));
    }

    public static Recipe Bass(float frequency, float length) =>
        String(frequency, 0.157f, 2.2f, 3.72f, 400, 7360).With(Box(136, 0.086f, 0.208f)).With(Hiss(0.008f, 2953, 0.094f, 2)).Damped(length, 0.12f);

    /// <summary>Close seventh chords above C4 sound like a horn: leave those to the ukulele.</summary>
    public static Recipe Guitar(float frequency, float length)
    {
        var strum = MathF.Max(0, 0.035f * MathF.Log2(frequency / 165));
        // The second string is only a trace sharper and keeps mostly what lies around 305 Hertz,
        // which adds warmth. The low-pass comes last so that it covers both strings and the body.
        var sound = Plucked(frequency).With(Plucked(1.0006f * frequency).BandPass(305, sharpness: 0.81f).WithVolume(0.876f))
            .With(Box(90, 0.554f, 0.3f))
            .LowPass(4511);
        return new Silence(strum).Then(sound.Damped(length + 0.1f, 0.25f));
    }

    public static Recipe Whistle(float frequency, float length) =>
        new Held(frequency, length + 0.06f)
        {
            Loud = 3.19f, Soft = 0.98f, Attack = 0.061f, Vibrato = 0.19f, Breath = 0.317f, Scoop = 0.115f,
            Bodies = [new(1455, 181, 3.1f)], Tremble = 0.21f, Sustain = 0.97f, Rate = 4.77f,
        };

    public static Recipe Clarinet(float frequency, float length) =>
        new Held(frequency, length + 0.06f)
        {
            Loud = 1.96f, Soft = 0.244f, Even = 0.1f, Attack = 0.079f, Vibrato = 0.18f, Breath = 0.067f, Scoop = 0.11f,
            Bodies = [new(2500, 674, 8)], Tremble = 0.025f, Sustain = 0.5f, Rate = 4,
        };

    /// <summary>
    /// The added 0.06 counts in melodies: the fanfare's notes of 0.12 last 0.18, just the step at
    /// which the next one starts.
    /// </summary>
    public static Recipe Horn(float frequency, float length) =>
        new Held(frequency, length + 0.06f)
        {
            Loud = 0.44f, Soft = 0.2f, Attack = 0.06f, Vibrato = 0.185f, Breath = 0.012f, Scoop = 0.36f,
            Bodies = [new(1353, 431, 8)], Tremble = 0.2f, Sustain = 0.58f, Rate = 5.2f,
        };

    public static Recipe MutedHorn(float frequency, float length) =>
        new Held(frequency, length + 0.06f)
        {
            Loud = 0.4f, Soft = 0.24f, Attack = 0.09f, Vibrato = 0.3f, Breath = 0.0345f, Scoop = 0.015f,
            Bodies = [new(980, 465, 8)], Sustain = 0.8f, Rate = 5.5f,
        };

    /// <summary>
    /// Three players, at 440 for example 438.4, 440 and 441.6 Hertz. Each has its own rate and
    /// seed, so that they don't merge into one louder player.
    /// </summary>
    public static Recipe Strings(float frequency, float length) =>
        Bowed(frequency, length, 5.4f, 6).With(Bowed(1.0036f * frequency, length, 5.8f, 7)).With(Bowed(0.9964f * frequency, length, 6.2f, 8));

    /// <summary>Percussion; the frequency says nothing from here on.</summary>
    public static Recipe WoodBlock(float frequency, float length) =>
        new Struck(806, new(1, 1, 0.115f), new(1.55f, 0.57f, 0.068f), new(3.34f, 0.62f, 0.105f)).With(Hiss(0.032f, 3600, 1.85f));

    /// <summary>
    /// The tone glides down to 120, and the struck modes are multiples of that final pitch. They
    /// have none at 1, because the tone already fills that place. Kick is built alike on 99.
    /// </summary>
    public static Recipe Tomtom(float frequency, float length) =>
        new Tone(193, 0.24f) { GlideTo = 120, GlideEnd = 0.25f }
            .With(new Struck(120, new(1.59f, 0.74f, 0.059f), new(2.14f, 0.59f, 0.047f), new(2.65f, 0.37f, 0.035f)))
            .With(new Noise(0.034f) { Decay = 3 }.LowPass(8700).WithVolume(0.139f));

    public static Recipe Kick(float frequency, float length) =>
        new Tone(175, 0.288f) { GlideTo = 99, GlideEnd = 0.25f }
            .With(new Struck(99, new(1.59f, 0.087f, 0.2f), new(2.14f, 0.07f, 0.16f), new(2.65f, 0.044f, 0.12f)))
            .With(new Noise(0.0585f) { Decay = 3 }.LowPass(3834).WithVolume(0.226f));

    public static Recipe Snare(float frequency, float length) =>
        new Struck(229, new(1, 0.655f, 0.132f), new(1.59f, 0.46f, 0.106f), new(2.3f, 0.26f, 0.079f))
            .With(new Noise(0.21f, 3) { Decay = 3 }.HighPass(645).LowPass(4412).WithVolume(0.256f))
            .With(new Noise(0.006f, 5) { Decay = 1 }.LowPass(6000).WithVolume(0.324f));

    /// <summary>
    /// Hum has no rise or fall of its own, so Shape makes both. The loudest moment comes about 0.05
    /// after the start, not on it.
    /// </summary>
    public static Recipe Shaker(float frequency, float length) =>
        Hum(0.089f, 8000, 1, 1.05f, 11).With(Hum(0.089f, 6000, 0.476f, 1.27f, 12)).Shape((0, 0), (0.587f, 1), (1, 0)).WithVolume(4);

    public static Recipe Clap(float frequency, float length)
    {
        var hands = Hiss(0.2f, 2133, 4, 5, 1.56f, 21);
        for (var i = 1; i <= 4; i++)
        {
            // Each further hand differs in length, frequency and seed: the first has 0.18 and 1962
            // Hertz, the last 0.24 and 2730. With the same seed they would share one row of noise.
            var other = Hiss(0.2f * (0.8f + 0.1f * i), 2133 * (0.8f + 0.12f * i), 3.6f, 5, 1.56f, 21 + (uint)i);
            // The sine makes the gaps uneven but the same every time: the hands come at about
            // 0.0086, 0.0165, 0.0234 and 0.0294. Its swing of 0.3 is too small to change their
            // order.
            hands = hands.With(other, 0.0072f * (i + 0.3f * MathF.Sin(7 * i)));
        }

        return hands;
    }

    public static Recipe Brush(float frequency, float length) => Hiss(0.16f, 3500, 4, 2, 0.6f, 4);

    /// <param name="place">Where the string is plucked, as a part of it.</param>
    /// <param name="slope">How fast harmonics grow weaker.</param>
    /// <param name="dull">Hertz above which they die soon.</param>
    private static Struck String(float frequency, float place, float slope, float ring, float dull, float hardness)
    {
        const int mostHarmonics = 24;
        const float highest = 9000;
        // High notes get fewer harmonics: 196 Hertz keeps all 24, while 1000 keeps 8, since the
        // ninth is not below the limit. From 9000 up no mode is left.
        return new Struck(frequency, [.. Enumerable.Range(1, mostHarmonics).Where(harmonic => harmonic * frequency < highest).Select(Harmonic)]) { Hardness = hardness };

        // Stiffness stretches the upper harmonics, so the tenth lies at about 10.04. The sine
        // weakens those with a node near the plucked place: at 0.252 the fourth almost vanishes.
        // Ringing is halved where a harmonic reaches the dull frequency, and never falls below
        // 0.03.
        Mode Harmonic(int harmonic) => new(
            harmonic * MathF.Sqrt(1 + 0.00008f * harmonic * harmonic),
            MathF.Sin(MathF.PI * harmonic * place) / MathF.Pow(harmonic, slope),
            MathF.Max(0.03f, ring * MathF.Pow(196 / frequency, 0.35f) / (1 + MathF.Pow(harmonic * frequency / dull, 1.2f))));
    }

    /// <summary>The body of an instrument with strings.</summary>
    private static Struck Box(float frequency, float volume, float ring) =>
        new(frequency, new(1, volume, ring), new(1.93f, 0.8f * volume, 0.8f * ring), new(3.7f, 0.5f * volume, 0.5f * ring));

    /// <summary>
    /// The string's own length is fixed; Guitar shortens it to the note through Damped.
    /// </summary>
    private static Pluck Plucked(float frequency) => new(frequency, 2.5f) { Place = 0.109f, Brightness = 500, Dullness = 0.03f, Ring = 6 };

    /// <summary>
    /// The bodies stay at the same Hertz for every note, as a real instrument's wood does; only
    /// rate and seed tell the players apart.
    /// </summary>
    private static Held Bowed(float frequency, float length, float rate, uint seed) =>
        new(frequency, length + 0.15f)
        {
            Loud = 1.01f, Soft = 0.2f, Attack = 0.064f, Release = 0.2f, Vibrato = 0.05f, Breath = 0.124f, Scoop = 0.47f,
            Bodies = [new(471, 169, 1.14f), new(2600, 700, 4)], Rate = rate, Seed = seed,
        };

    /// <summary>A hand lies down on the strings after some seconds.</summary>
    private static Recipe Damped(this Recipe sound, float after, float fade) =>
        sound.Lasting(after + fade).Shape((0, 1), (after / (after + fade), 1), (1, 0));
}
