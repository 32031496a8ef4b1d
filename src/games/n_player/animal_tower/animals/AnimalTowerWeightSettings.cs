namespace Corvane.NPlayers.AnimalTower;

/// <summary>How often animals come in a match of one difficulty.</summary>
public sealed class AnimalTowerWeightSettings
{
    /// <summary>By their size: small, middle, big.</summary>
    public ValueByDifficulty<float> defaultWeight { get; set; } = new(1, 1, 1);
}
