namespace Corvane.Lumira.Duell;

/// <summary>A swordfish's nose is good cutlery.</summary>
internal static class NoseSound
{
    /// <summary>It rings like a spoon on another.</summary>
    public static Recipe Ring() => Spoon(2700, 5).With(Spoon(3050, 9).WithVolume(0.8f), 0.046f).InRoom(0.05f, 0.1f);

    /// <summary>It goes through a juicy fruit.</summary>
    public static Recipe Cut() => Elements.Squelch().And(Ring());

    private static Recipe Spoon(float frequency, uint seed) =>
        new Solid(frequency, 0.5f) { Modes = 7, Damping = 0.5f, Gap = 1.15f, Contact = 0.08f, Split = 0.004f, Seed = seed }
            .With(new Noise(0.008f, seed) { Decay = 3 }.BandPass(1.4f * frequency, sharpness: 0.7f).WithVolume(3));
}
