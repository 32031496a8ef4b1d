namespace Corvane.NPlayers.AnimalTower;

/// <summary>How much each part of <see cref="FallData"/> counts.</summary>
public sealed class AnimalTowerParameterCoefficients
{
    public float deviation { get; set; }

    public float floorDeviation { get; set; }

    public float size { get; set; }

    public float position { get; set; }
}
