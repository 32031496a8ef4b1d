namespace Corvane.NPlayers.AnimalTower;

/// <summary>How bad a placement is, and why.</summary>
/// <param name="deviation">Of the gaps where the animal would touch: it would stand on few points.</param>
/// <param name="floorDeviation">Of the heights below it.</param>
/// <param name="sizeFactor">Of its width when turned like this.</param>
/// <param name="positionFactor">Of the distance from the middle.</param>
/// <param name="BalanceFactor">Of how much its weight lacks to lie well between the places that touch.</param>
/// <param name="HeightFactor">Of the height at which it comes to lie.</param>
public readonly record struct FallData(
    float deviation, float floorDeviation, float sizeFactor, float positionFactor, float BalanceFactor, float HeightFactor)
{
    public float value => deviation + floorDeviation + sizeFactor + positionFactor + BalanceFactor + HeightFactor;
}
