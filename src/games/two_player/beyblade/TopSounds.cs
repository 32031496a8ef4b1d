namespace Corvane.Lumira.Beyblade;

/// <summary>What is heard on this drum only.</summary>
internal static class TopSounds
{
    /// <summary>From one stroke of the joke's end to the next, in seconds.</summary>
    public const float FirstPause = 0.17f;
    public const float SecondPause = 0.23f;

    /// <summary>A spinning top, to be looped.</summary>
    public static Recipe Hum() => new Noise(2.2f).BandPass(250, sharpness: 3).Flutter(12, 0.3f).Looped();

    /// <summary>Ba-dum-tss: somebody fell for it.</summary>
    public static Recipe BaDumTss() =>
        Instruments.Snare(1, 1).And(Instruments.Tomtom(1, 1), FirstPause).And(Cymbal(), FirstPause + SecondPause);

    /// <summary>A cymbal, with so many modes that none is heard alone.</summary>
    private static Recipe Cymbal()
    {
        const float length = 1.4f;
        var plate = new Noise(length, 3) { Decay = 3 }.HighPass(6000).WithVolume(4);
        for (var i = 0; i < 16; i++) plate = plate.With(Part(i), after: 0.0013f * (2 * i % 5));
        return plate.HighPass(2000).Shape((0, 1), (0.5f, 0.5f), (1, 0)).InRoom(0.1f, 0.2f);

        static Recipe Part(int i) => new Solid(330 + 67 * i, 1.6f * length)
        {
            Modes = 30, Damping = 0.4f, Gap = 0.53f + 0.031f * i, Contact = 0.01f, Cut = length, Seed = 3 + (uint)i,
        };
    }
}
