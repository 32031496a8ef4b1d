namespace Corvane.Lumira.Pool;

internal static class PoolSounds
{
    /// <summary>A ball drops into a pouch, and two paws pat on it.</summary>
    public static Recipe Catch() =>
        Elements.Cork().Pitched(0.7f)
            .With(Things.Pillow(), 0.86f)
            .With(Things.Pillow().Pitched(1.1f), 1.05f);

    /// <summary>Two balls of ivory meet.</summary>
    public static Recipe Click() => Things.Clack().Pitched(1.6f);

    public static Recipe Cushion() => Things.Pillow().Pitched(1.3f).With(Things.Knock().WithVolume(0.3f));

    /// <summary>Somebody whistles after somebody.</summary>
    public static Recipe Whistle() => Slide(1200, 1900, 0.4f).With(Slide(1900, 1200, 0.65f), 0.46f).InRoom(0.06f, 0.2f);

    private static Recipe Slide(float from, float to, float length) =>
        new Tone(from, length) { GlideTo = to, Decay = 0, Attack = 0.04f, Release = 0.08f, Vibrato = 0.12f }
            .With(new Noise(length).BandPass(from, to, 0.82f).WithVolume(0.7f).Shape((0, 0), (0.1f, 1), (0.9f, 1), (1, 0)));
}
