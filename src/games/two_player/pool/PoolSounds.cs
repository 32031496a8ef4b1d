namespace Corvane.Lumira.Pool;

internal static class PoolSounds
{
    /// <summary>A ball drops into fur, and two paws pat on it.</summary>
    public static Recipe Catch() => Elements.Cork().Pitched(0.7f).With(Things.Pillow(), 0.86f).With(Things.Pillow().Pitched(1.1f), 1.05f);
}
