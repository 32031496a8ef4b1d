namespace Corvane.NPlayers.AnimalTower;

/// <summary>How far the computer player misses its own plan.</summary>
public sealed class AnimalTowerBotSettings
{
    /// <summary>How far it turns an animal wrongly at most, in taps.</summary>
    public int rotationIndexRange { get; set; }

    /// <summary>How far beside its place it drops an animal at most, in units to each side.</summary>
    public float positionOffsetRange { get; set; }
}
