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
}
