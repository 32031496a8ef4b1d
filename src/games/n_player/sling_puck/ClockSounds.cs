namespace Corvane.NPlayers.SlingPuck;

internal static class ClockSounds
{
    /// <summary>A little hammer runs to and fro between two bells.</summary>
    public static Recipe Ring() => Recipe.Run(0.042f, [.. Enumerable.Range(0, 16).Select(Strike)]).Shape((0, 1), (0.7f, 1), (1, 0));

    private static Recipe Strike(int number) =>
        new Solid(number % 2 == 0 ? 2350 : 2790, 0.5f) { Number = 1 + (uint)number % 4 }.WithVolume(0.35f)
            .With(new Noise(0.008f, 1 + (uint)number) { Decay = 3 }.WithVolume(0.25f));
}
