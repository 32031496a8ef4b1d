namespace Corvane.Lumira.Spade;

/// <summary>What the steel sounds like.</summary>
internal static class SwordSounds
{
    /// <summary>A blade sings as long as it flies.</summary>
    public static Recipe Song() => Steel(700, contact: 1).Shape((0, 0), (0.15f, 1), (1, 0.8f));

    /// <summary>It is drawn.</summary>
    public static Recipe Draw() =>
        new Noise(0.16f).Band(3, (0, 2600), (1, 7200)).Shape((0, 0), (0.8f, 1), (1, 0))
            .With(Steel(2640, contact: 0.02f).Shape((0, 0.5f), (0.4f, 0)), 0.1f)
            .InRoom(0.12f, 0.2f);

    private static Solid Steel(float frequency, float contact) =>
        new(frequency, 2) { Modes = 5, Damping = 0.03f, Gap = 1.49f, Stretch = 1.15f, Contact = contact, Split = 0.006f, Cut = 1.2f, Number = 3 };
}
