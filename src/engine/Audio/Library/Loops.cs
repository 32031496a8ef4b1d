namespace Engine;

/// <summary>Sounds without an end, for sources that loop. The game bends their pitch and volume as things move.</summary>
public static class Loops
{
    /// <summary>A toy's motor, idling.</summary>
    public static Recipe Motor(float size = 1)
    {
        var frequency = MathF.Round(96 / size);
        return Hum(frequency, Wave.Saw, 1)
            .With(Hum(frequency / 2, Wave.Square, 0.5f))
            .With(new Noise(1.2f).BandPass(300, sharpness: 0.8f).WithVolume(0.25f))
            .LowPass(850)
            .Looped();
    }

    /// <summary>An electric hum: a beam, a slot car, something charged.</summary>
    public static Recipe Buzz(float size = 1)
    {
        var frequency = MathF.Round(130 / size);
        return Hum(frequency, Wave.Triangle, 1)
            .With(Hum(frequency + 4, Wave.Triangle, 0.6f))
            .With(Hum(3 * frequency, Wave.Sine, 0.2f))
            .Looped();
    }

    /// <summary>A ball or a wheel rolls over wood.</summary>
    public static Recipe Roll(float pitch = 1) =>
        new Noise(1.4f, 2).BandPass(170 * pitch, sharpness: 1.5f).WithVolume(2)
            .With(new Noise(1.4f, 4).BandPass(640 * pitch, sharpness: 1.5f).WithVolume(0.35f))
            .Looped();

    public static Recipe Wind(float pitch = 1) =>
        new Noise(4.5f, 6).BandPass(420 * pitch, sharpness: 2.5f)
            .Shape((0, 0.7f), (0.25f, 1), (0.5f, 0.55f), (0.75f, 0.9f), (1, 0.7f))
            .Looped(0.5f);

    /// <summary>Something is dragged or slides over ice or gravel.</summary>
    public static Recipe Scrape(float pitch = 1) =>
        new Noise(1.2f, 8).BandPass(1300 * pitch, sharpness: 0.9f).Looped();

    public static Recipe Water(float pitch = 1) =>
        new Noise(3.5f, 10).BandPass(520 * pitch, sharpness: 1.2f)
            .With(new Noise(3.5f, 11).BandPass(1200 * pitch, sharpness: 1.5f)
                .Shape((0, 0.3f), (0.2f, 0.8f), (0.4f, 0.2f), (0.6f, 0.7f), (0.8f, 0.25f), (1, 0.3f)))
            .Looped(0.5f);

    /// <summary>A clock or a fuse: two ticks a second.</summary>
    public static Recipe Ticking(float pitch = 1) =>
        Sounds.Tap(1.3f * pitch).With(Sounds.Tap(1.05f * pitch), after: 0.5f).Lasting(1);

    /// <summary>The loop lasts a second: with a whole frequency its end meets its beginning.</summary>
    private static Tone Hum(float frequency, Wave wave, float volume) =>
        new(frequency, 1.2f) { Wave = wave, Volume = volume, Decay = 0, Attack = 0, Release = 0 };
}
