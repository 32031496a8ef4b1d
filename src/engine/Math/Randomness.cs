namespace Engine;

/// <summary>
/// The one random source that everything draws from. A seed makes a whole match repeat itself. A <see cref="Thought{T}"/>
/// draws from one of its own.
/// </summary>
public static class Randomness
{
    private static Random shared = new();
    private static Random thoughtSeeds = new();

    [ThreadStatic]
    private static Random? own;

    internal static Random Source => own ?? shared;

    public static void Seed(int seed)
    {
        shared = new Random(seed);
        thoughtSeeds = new Random(~seed);
    }

    /// <summary>Uniform, both bounds included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Source.NextSingle();

    /// <summary>Uniform between its two numbers.</summary>
    public static float Range(Vector2 range) => Range(range.X, range.Y);

    /// <summary>Uniform, the upper bound excluded.</summary>
    public static int Range(int min, int maxExcluded) => maxExcluded <= min ? min : Source.Next(min, maxExcluded);

    /// <summary>Uniform in 0…1.</summary>
    public static float Value => Source.NextSingle();

    public static Vector2 InsideCircle(float radius = 1) =>
        Rotations.Direction(Range(0f, 360f)) * (radius * MathF.Sqrt(Value));

    /// <summary>For the next thought: it depends on how many there were, not on what was drawn for effects meanwhile.</summary>
    internal static int DrawThoughtSeed() => thoughtSeeds.Next();

    /// <summary>Gives this thread numbers of its own.</summary>
    internal static void SeedThread(int seed) => own = new Random(seed);
}
