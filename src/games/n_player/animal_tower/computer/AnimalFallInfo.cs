namespace Corvane.NPlayers.AnimalTower;

/// <summary>Where and how to drop an animal.</summary>
/// <param name="hitPointLeftX">World x of the place where the animal's left end comes to lie.</param>
/// <param name="shapeLeftX">Of that left end, from the animal's position.</param>
/// <param name="rotation">Clockwise degrees, below 180.</param>
public readonly record struct AnimalFallInfo(AnimalTowerAnimalData animal, float hitPointLeftX, float shapeLeftX, int rotation);
