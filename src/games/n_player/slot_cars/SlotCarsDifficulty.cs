namespace Corvane.NPlayers.SlotCars;

/// <summary>How well the computer drives: a little better when it is behind, and a little worse when it leads.</summary>
public sealed class SlotCarsDifficulty
{
    /// <summary>The chance that it lets go in time for a bend.</summary>
    public float keepControlInCurvePercentage { get; set; }

    /// <summary>The share of a bend's speed limit that it then aims at.</summary>
    public float speedDecreaseInCurvePercentage { get; set; }

    public float difficultySwingIncreasePercentage { get; set; } = 0.1f;

    public float difficultySwingDecreasePercentage { get; set; } = 0.1f;

    public float keepControlInCurveCalculated { get; private set; }

    public float speedDecreaseInCurveCalculated { get; private set; }

    /// <param name="difficultySwing">The person's lead in laps; one of them counts at most.</param>
    public void CalculateDifficultySwing(float difficultySwing)
    {
        var swing = Math.Clamp(difficultySwing, -1, 1);
        var factor = 1 + swing * (swing > 0 ? difficultySwingIncreasePercentage : difficultySwingDecreasePercentage);
        keepControlInCurveCalculated = factor * keepControlInCurvePercentage;
        speedDecreaseInCurveCalculated = factor * speedDecreaseInCurvePercentage;
    }
}
