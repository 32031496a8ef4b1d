namespace Corvane.NPlayers.SlingPuck;

internal static class ClockSounds
{
    /// <summary>A little hammer runs to and fro between two bells.</summary>
    public static Recipe Ring() => Recipe.Run(0.024f, [.. Enumerable.Range(0, 37).Select(Strike)]).Shape((0, 1), (0.8f, 1), (1, 0)).InRoom(0.04f, 0.15f);

    private static Recipe Strike(int number) =>
        new Solid(number % 2 == 0 ? 2465 : 3670, 0.58f) { Damping = 1.4f, Contact = 0.1f, Seed = 1 + (uint)number % 4 }.WithVolume(0.42f)
            .With(new Noise(0.006f, 1 + (uint)number) { Decay = 3 }.WithVolume(0.71f));
}
