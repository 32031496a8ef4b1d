namespace Engine;

/// <summary>Soft clipping: bends what is too loud instead of cutting it off.</summary>
/// <param name="From">What is lower stays as it is.</param>
/// <param name="Highest">Never reached.</param>
internal readonly record struct SoftEdge(float From, float Highest)
{
    public float Bend(float sample)
    {
        var size = MathF.Abs(sample);
        if (size <= From) return sample;
        return MathF.CopySign(From + (Highest - From) * MathF.Tanh((size - From) / (Highest - From)), sample);
    }
}
