namespace Engine;

internal static class Seam
{
    /// <summary>Fades the beginning in over what follows the end; that part is then no longer needed.</summary>
    public static void Close(float[] samples, int overlap)
    {
        var beginning = samples.AsSpan(0, overlap);
        var beyond = samples.AsSpan(samples.Length - overlap);
        var likeness = Likeness(beginning, beyond);
        for (var i = 0; i < overlap; i++)
        {
            var (old, young) = (1 - (float)i / overlap, (float)i / overlap);
            var loudness = MathF.Sqrt(old * old + young * young + 2 * old * young * likeness);
            beginning[i] = (young * beginning[i] + old * beyond[i]) / loudness;
        }
    }

    /// <summary>1 when both swing together, 0 when they have nothing in common.</summary>
    private static float Likeness(ReadOnlySpan<float> a, ReadOnlySpan<float> b)
    {
        var (together, ofA, ofB) = (0f, 1e-9f, 1e-9f);
        for (var i = 0; i < a.Length; i++)
        {
            together += a[i] * b[i];
            ofA += a[i] * a[i];
            ofB += b[i] * b[i];
        }

        return MathF.Max(0, together / MathF.Sqrt(ofA * ofB));
    }
}
