namespace Corvane.NPlayers.AnimalTower;

/// <summary>Somebody who can be woken up, and then scolds.</summary>
public sealed record AnimalTowerSleeper(Figure Figure, AudioClip Cry, Color Lids);
