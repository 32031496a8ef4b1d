namespace Corvane.NPlayers.AnimalTower;

/// <summary>How far the computer player misses its own plan.</summary>
public sealed class AnimalTowerBotSettings
{
    /// <summary>In taps.</summary>
    public int rotationIndexRange { get; set; }

    /// <summary>In units, to each side.</summary>
    public float positionOffsetRange { get; set; }
}
