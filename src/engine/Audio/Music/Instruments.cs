namespace Engine;

/// <summary>The collection's own little band: wood, strings, and a soft bell.</summary>
public static class Instruments
{
    public static Recipe Marimba(float frequency, float length) =>
        new Struck(frequency, new Mode(1, 1, 0.9f))
            .With(new Tone(4 * frequency, 0.18f) { Volume = 0.22f, Decay = 4 })
            .With(new Tone(9.2f * frequency, 0.05f) { Volume = 0.06f, Decay = 4 })
            .With(new Noise(0.012f) { Decay = 2 }.LowPass(1800).WithVolume(0.3f));

    public static Recipe Guitar(float frequency, float length) =>
        new Pluck(frequency, MathF.Max(length, 1.1f)) { Ring = MathF.Max(length, 1.1f) };

    public static Recipe Bass(float frequency, float length) =>
        new Tone(frequency, length + 0.12f) { Decay = 1, Attack = 0.008f, Release = 0.08f }
            .With(new Tone(2 * frequency, length + 0.12f) { Volume = 0.25f, Decay = 3, Attack = 0.006f });

    public static Recipe Bell(float frequency, float length) =>
        new Tone(frequency, 1.6f) { Decay = 4, Attack = 0.004f }
            .With(new Tone(2.01f * frequency, 0.9f) { Volume = 0.25f, Decay = 4 })
            .With(new Tone(3.01f * frequency, 0.4f) { Volume = 0.08f, Decay = 4 });

    public static Recipe Whistle(float frequency, float length) =>
        new Tone(frequency, length + 0.06f) { Decay = 0, Attack = 0.04f, Release = 0.09f, Vibrato = 0.15f }
            .With(new Tone(2 * frequency, length + 0.06f) { Volume = 0.08f, Decay = 0, Attack = 0.05f, Release = 0.09f })
            .With(new Noise(length).BandPass(frequency, sharpness: 6).Shape((0, 0), (0.1f, 0.15f), (1, 0)));

    public static Recipe Horn(float frequency, float length) =>
        new Tone(frequency, length + 0.05f) { Wave = Wave.Saw, Decay = 0, Attack = 0.03f, Release = 0.08f, Vibrato = 0.08f }
            .LowPass(3.5f * frequency, 2 * frequency);

    public static Recipe Strings(float frequency, float length) =>
        new Tone(0.997f * frequency, length + 0.3f) { Wave = Wave.Saw, Decay = 0, Attack = 0.25f, Release = 0.4f }
            .With(new Tone(1.003f * frequency, length + 0.3f) { Wave = Wave.Saw, Volume = 0.6f, Decay = 0, Attack = 0.25f, Release = 0.4f })
            .LowPass(900);

    /// <summary>Percussion; the frequency says nothing here.</summary>
    public static Recipe Shaker(float frequency, float length) =>
        new Noise(0.07f).BandPass(5200, sharpness: 1.2f).WithVolume(6).Shape((0, 0), (0.3f, 1), (1, 0));

    public static Recipe Kick(float frequency, float length) =>
        new Tone(130, 0.2f) { GlideTo = 48, GlideEnd = 0.4f, Decay = 2 };

    public static Recipe Brush(float frequency, float length) =>
        new Noise(0.14f) { Decay = 3 }.BandPass(2200, sharpness: 0.7f).WithVolume(6)
            .With(new Tone(190, 0.08f) { Volume = 0.3f, Decay = 3 });

    public static Recipe WoodBlock(float frequency, float length) =>
        new Tone(820, 0.07f) { Decay = 5 }.With(new Tone(1290, 0.05f) { Volume = 0.4f, Decay = 5 });
}
