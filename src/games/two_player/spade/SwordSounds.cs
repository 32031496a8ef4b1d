namespace Corvane.Lumira.Spade;

/// <summary>What the steel sounds like.</summary>
internal static class SwordSounds
{
    /// <summary>A blade sings as long as it flies.</summary>
    public static Recipe Song() =>
        new Solid(1900, 0.8f) { Modes = 5, Damping = 0.37f, Gap = 1.49f, Stretch = 1.15f, Contact = 0.02f, Split = 0.006f, Seed = 8 };

    /// <summary>It is drawn.</summary>
    public static Recipe Draw() =>
        new Noise(0.16f).Band(3, (0, 2600), (1, 7200)).Shape((0, 0), (0.8f, 1), (1, 0))
            .With(Song().WithVolume(0.3f), 0.1f)
            .InRoom(0.12f, 0.2f);
}
