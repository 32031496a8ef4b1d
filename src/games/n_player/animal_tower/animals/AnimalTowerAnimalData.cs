namespace Corvane.NPlayers.AnimalTower;

/// <summary>What the computer player knows of an animal's form.</summary>
public sealed class AnimalTowerAnimalData : Component
{
    /// <summary>Its underside after no tap, after one, and so on.</summary>
    public IReadOnlyList<AnimalTowerShapeDescription> shapes { get; set; } = [];
}
