namespace Engine;

/// <summary>The one random source that everything draws from. A seed makes a whole match repeat itself.</summary>
public static class Randomness
{
    internal static Random Source { get; private set; } = new();

    public static void Seed(int seed) => Source = new Random(seed);

    /// <summary>Uniform, both bounds included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Source.NextSingle();

    /// <summary>Uniform, the upper bound excluded.</summary>
    public static int Range(int min, int maxExcluded) => maxExcluded <= min ? min : Source.Next(min, maxExcluded);

    /// <summary>Uniform in 0…1.</summary>
    public static float Value => Source.NextSingle();

    public static Vector2 InsideCircle(float radius = 1) =>
        Rotations.Direction(Range(0f, 360f)) * (radius * MathF.Sqrt(Value));
}
