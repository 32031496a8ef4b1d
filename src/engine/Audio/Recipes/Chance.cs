namespace Engine;

/// <summary>Pseudorandom numbers (xorshift). The same seed always gives the same ones, so that a sound is always itself.</summary>
internal struct Chance(uint seed)
{
    private uint state = seed * 2654435761u | 1;

    /// <summary>Skips the first numbers, which are alike for neighbouring seeds.</summary>
    public static Chance Settled(uint seed)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < 4; i++) chance.Step();
        return chance;
    }

    /// <summary>From 0 to 1.</summary>
    public float Share()
    {
        Step();
        return (state >> 8) / 16777216f;
    }

    /// <summary>From -1 to 1.</summary>
    public float Signed()
    {
        Step();
        return (int)state / (float)int.MaxValue;
    }

    private void Step()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
    }
}
