namespace Corvane.NPlayers.BallHit;

/// <summary>How likely the computer is to do what.</summary>
/// <param name="states">By rising range.</param>
public sealed record DifficultySetting(params StateProbability[] states)
{
    /// <summary>The stronger the computer is, the more it leans towards the later ones.</summary>
    /// <param name="strength">From 0 to 1.</param>
    public StateName Roll(float strength)
    {
        var value = Randomness.Value + strength * Randomness.Range(0.35f, 0.5f);
        if (value <= 0.01f) value = Randomness.Range(0.04f, 0.15f);
        if (value > 1) value = Randomness.Range(0.05f, 0.99f);
        return GetState(value);
    }

    public StateName GetState(float value)
    {
        foreach (var (state, range) in states)
        {
            if (range >= value) return state;
        }

        return states[^1].state;
    }
}
