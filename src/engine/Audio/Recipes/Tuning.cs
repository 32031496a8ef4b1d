namespace Engine;

/// <summary>How a recipe is computed this time.</summary>
/// <param name="Pitch">Multiplies every frequency.</param>
/// <param name="Variation">Added to the seed of all noise.</param>
internal readonly record struct Tuning(float Pitch, uint Variation)
{
    public static readonly Tuning AsWritten = new(1, 0);
}
