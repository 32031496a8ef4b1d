namespace Corvane.NPlayers.AnimalTower;

/// <summary>How bad a placement is, and why.</summary>
/// <param name="deviation">Of the gaps where the animal would touch: it would stand on few points.</param>
/// <param name="floorDeviation">Of the heights below it.</param>
/// <param name="sizeFactor">Of its width when turned like this.</param>
/// <param name="positionFactor">Of the distance from the middle.</param>
public readonly record struct FallData(float deviation, float floorDeviation, float sizeFactor, float positionFactor)
{
    public float value => deviation + floorDeviation + sizeFactor + positionFactor;
}
